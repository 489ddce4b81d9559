namespace Brivo.Runtime;

/// <summary>Turns what sounds in a world into samples, left and right in turn, 44100 of each in a second.</summary>
/// <param name="patient">Waits for clips that are still being rendered, as a recording must. Live, a short sound that comes too late is left out, unless it is a tune.</param>
public sealed class Mixer(bool patient = false)
{
    private readonly Lock access = new();
    private readonly List<Channel> channels = [];
    private float limit = 1;

    internal void Add(Voice voice)
    {
        lock (access)
            channels.Add(new Channel(voice));
    }

    /// <summary>Fills a buffer with what comes next. May be called on any thread.</summary>
    public void Fill(Span<float> output)
    {
        output.Clear();
        lock (access)
            for (var i = 0; i < channels.Count; i++)
                if (!channels[i].Add(output, patient))
                    channels.RemoveAt(i--);
        Limit(output);
    }

    private void Limit(Span<float> output)
    {
        for (var i = 0; i < output.Length; i++)
        {
            var size = Math.Abs(output[i]);
            limit = size * limit > 0.98f ? 0.98f / size : limit + (1 - limit) * 0.0001f;
            output[i] *= limit;
        }
    }

    private sealed class Channel(Voice voice)
    {
        private const int LongestDelay = Samples.Rate / 5;

        /// <summary>From one sample to the next. Music does all of it softly.</summary>
        private readonly (float Rise, float Fall, float Follow) pace = voice.Source.IsMusic
            ? (0.9f / Samples.Rate, 2f / Samples.Rate, 0.0003f)
            : (1, 50f / Samples.Rate, 0.002f);

        private readonly TunePlayback? tune = voice.Clip.Tune is { } tune ? new(tune, voice.Loop) : null;

        /// <summary>Its own as long as it plays, whatever the clip forgets. Of a tune, the present second.</summary>
        private Samples? samples;

        private double place;
        private int ringing = int.MaxValue;
        private int late;
        private float gain = voice.Gain;
        private float risen;

        /// <summary>What is left of its strength once it is stopped.</summary>
        private float strengthLeft = 1;

        /// <summary>False once it is over.</summary>
        public bool Add(Span<float> output, bool patient)
        {
            var frames = output.Length / 2;
            samples ??=
                tune != null ? tune.Next(patient)
                : patient ? voice.Clip.Finished
                : voice.Clip.Ready;
            if (samples == null)
                return !voice.Stopped && (tune != null || voice.Source.IsMusic || (late += frames) < LongestDelay);
            for (var i = 0; i < frames; i++)
            {
                if (voice.Stopped && (strengthLeft -= pace.Fall) <= 0)
                    return false;
                if (tune != null && place == samples.Frames)
                {
                    place = 0;
                    samples = tune.Next(patient);
                    if (tune.Over)
                        return false;
                    if (samples == null)
                    {
                        // A machine that has no time for it: it comes back softly.
                        risen = 0;
                        return !voice.Stopped;
                    }
                }
                else if (tune == null && place >= (voice.Loop ? samples.LoopEnd : samples.Frames - 1))
                {
                    if (!voice.Loop)
                        return false;
                    ringing = samples.LoopEnd;
                    place -= samples.LoopEnd;
                }
                gain += (voice.Gain - gain) * pace.Follow;
                risen = Math.Min(1, risen + pace.Rise);
                var volume = gain * risen * strengthLeft / short.MaxValue;
                output[2 * i] += Read(samples, 0) * volume;
                output[2 * i + 1] += Read(samples, 1) * volume;
                place += voice.Speed;
                ringing = ringing < samples.Frames ? ringing + 1 : int.MaxValue;
            }
            return true;
        }

        private float Read(Samples samples, int side)
        {
            var frame = (int)place;
            var (near, far) = (samples.Data[2 * frame + side], frame + 1 < samples.Frames ? samples.Data[2 * frame + 2 + side] : (short)0);
            var tail = ringing < samples.Frames ? samples.Data[2 * ringing + side] : 0;
            return near + (far - near) * (float)(place - frame) + tail;
        }
    }
}
