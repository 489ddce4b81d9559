namespace Brivo.Runtime;

/// <summary>Turns what sounds in a world into samples, left and right in turn, 44100 of each in a second.</summary>
/// <param name="patient">Waits for clips that are still being rendered, as a recording must. Live, a short sound that comes too late is left out.</param>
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
                if (!channels[i].Add(output, patient, IsHeldUp(channels[i])))
                    channels.RemoveAt(i--);
        Limit(output);
    }

    /// <summary>What follows an intro waits as long as the intro itself is late.</summary>
    private bool IsHeldUp(Channel channel)
    {
        if (channel.Wait > 0 && !patient)
            foreach (var other in channels)
                if (other.Voice.Source == channel.Voice.Source && other.Wait == 0 && other.Voice.Clip.Ready == null)
                    return true;
        return false;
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

        private readonly float fading = 1f / (voice.Source.IsMusic ? Samples.Rate / 2 : Samples.Rate / 50);
        private double place;
        private int ringing = int.MaxValue;
        private int late;
        private float gain = voice.Gain;
        private float fade = 1;

        public Voice Voice { get; } = voice;

        public int Wait { get; private set; } = (int)(voice.Delay * Samples.Rate);

        /// <summary>False once it is over.</summary>
        public bool Add(Span<float> output, bool patient, bool heldUp)
        {
            if (heldUp)
                return !Voice.Stopped;
            var frames = output.Length / 2;
            var skipped = Math.Min(Wait, frames);
            Wait -= skipped;
            if (skipped == frames)
                return !Voice.Stopped;
            if ((patient ? Voice.Clip.Finished : Voice.Clip.Ready) is not { } samples)
                return !Voice.Stopped && (Voice.Source.IsMusic || (late += frames) < LongestDelay);
            for (var i = skipped; i < frames; i++)
            {
                if (Voice.Stopped && (fade -= fading) <= 0)
                    return false;
                if (place >= (Voice.Loop ? samples.LoopEnd : samples.Frames - 1))
                {
                    if (!Voice.Loop || samples.LoopEnd <= samples.LoopStart)
                        return false;
                    ringing = samples.LoopEnd;
                    place += samples.LoopStart - samples.LoopEnd;
                }
                gain += (Voice.Gain - gain) * 0.002f;
                var volume = gain * fade / short.MaxValue;
                output[2 * i] += Read(samples, 0) * volume;
                output[2 * i + 1] += Read(samples, 1) * volume;
                place += Voice.Speed;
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
