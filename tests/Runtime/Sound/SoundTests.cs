namespace Brivo.Tests.Runtime;

public class SoundTests
{
    private static readonly Clip Thud = new("thud", s => s.Sine(0.5f, 160, 50));
    private static readonly Clip Tick = new("tick", s => s.Sine(0.05f, 900));
    private static readonly Clip Hiss = new("hiss", s => s.Noise(0.3f).High(3000));
    private static readonly Clip Tone = new("tone", s => s.Sine(3, 440).Hold(3));
    private static readonly Clip Beat = new(
        "beat",
        m =>
        {
            m.Tempo = 240;
            m.Bars(1, (Click, "x . x ."));
            m.LoopFromHere();
            m.Bars(1, (Click, "x . . ."));
        }
    );

    private readonly World world = new();
    private readonly SoundSource source = new();

    public SoundTests()
    {
        world.Sounds.Output = new Mixer(patient: true);
        world.Spawn(new SceneObject("speaker") { source });
    }

    [Fact]
    public void The_same_sound_asked_for_ten_times_in_a_frame_plays_once_a_little_louder()
    {
        var single = Loudest(() => source.PlayOnce(Thud, 0.3f));
        var tenfold = Loudest(() =>
        {
            for (var i = 0; i < 10; i++)
                world.Spawn(new SceneObject("shot") { new SoundSource() }).Need<SoundSource>().PlayOnce(Thud, 0.3f - 0.01f * i);
        });
        Assert.Equal([1, 10], world.Sounds.Record.Select(played => played.Times));
        Assert.InRange(tenfold, 1.2f * single, 2 * single);
    }

    [Fact]
    public void A_clip_rests_for_a_tenth_of_a_second_however_short_it_is()
    {
        for (var frame = 0; frame < 50; frame++)
        {
            source.PlayOnce(Tick);
            source.PlayOnce(Thud);
            world.Frame(0.02f);
        }
        Assert.All([Tick, Thud], clip => Assert.InRange(world.Sounds.Record.Count(played => played.Clip == clip), 9, 10));
    }

    [Fact]
    public void Short_sounds_overlap_and_a_loop_goes_on_until_it_is_stopped()
    {
        source.PlayOnce(Thud);
        source.PlayOnce(Hiss, 0.5f);
        source.Clip = Thud;
        source.Loop = true;
        source.Play();
        world.Play(3);
        Assert.Equal([Thud, Hiss, Thud], world.Sounds.Record.Select(played => played.Clip));
        Assert.True(source.Playing);
        source.Loop = false;
        source.Play();
        world.Play(0.4f);
        Assert.True(source.Playing);
        world.Play(0.2f);
        Assert.False(source.Playing);
    }

    [Fact]
    public void Mute_and_both_volumes_reach_what_already_plays()
    {
        var music = Band();
        Assert.True(Loudest(music.Play) > 0.1f);
        world.Sounds.MusicVolume = 0;
        Listen(0.6f);
        Assert.True(Loudest(() => { }) < 0.001f);
        Assert.True(Loudest(() => source.PlayOnce(Thud)) > 0.1f);
        world.Sounds.Muted = true;
        Assert.True(Loudest(() => source.PlayOnce(Hiss)) < 0.001f);
    }

    [Fact]
    public void Music_fades_in_and_out()
    {
        var music = Band();
        music.Play();
        float[] begins = [.. Enumerable.Range(0, 8).Select(_ => Listen(0.2f).Max(Math.Abs))];
        // Its full strength comes after 1.1 seconds, and it grows evenly until then.
        Assert.InRange(begins[0] / begins[7], 0.1f, 0.25f);
        Assert.InRange(begins[2] / begins[7], 0.45f, 0.65f);
        Assert.InRange(begins[6] / begins[7], 0.99f, 1.01f);
        music.Stop();
        Assert.InRange(Listen(0.2f)[^1000..].Max(Math.Abs) / begins[7], 0.5f, 0.7f);
        Assert.True(Loudest(() => { }) > 0);
        Assert.Equal(0, Loudest(() => { }));
    }

    [Fact]
    public void What_was_muted_when_it_stopped_is_not_heard_once_more()
    {
        var music = Band();
        music.Play();
        Listen(1.2f);
        world.Sounds.Muted = true;
        Listen(1);
        music.Stop();
        world.Sounds.Muted = false;
        Assert.True(Loudest(() => { }) < 0.001f);
    }

    [Fact]
    public void Music_plays_its_intro_once_and_keeps_the_beat_while_it_loops()
    {
        source.Loop = true;
        source.Clip = Beat;
        source.Play();
        var heard = Listen(4.2f);
        var beats = new List<double>();
        for (var frame = 0; frame < heard.Length / 2; frame++)
            if (Math.Abs(heard[2 * frame]) > 0.02f && (beats.Count == 0 || frame / 44100.0 > beats[^1] + 0.2))
                beats.Add(frame / 44100.0);
        Assert.Equal([0, 0.5, 1, 2, 3, 4], beats.Select(beat => Math.Round(beat, 3)));
    }

    [Fact]
    public void A_tune_has_no_seam_where_one_second_of_it_meets_the_next()
    {
        source.Clip = new("held", m => m.Bars(2, (Hum, "a3 - - - | - - - -")));
        source.Play();
        var heard = Listen(3.5f);
        Assert.True(heard[^2000..].Max(Math.Abs) > 0.02f);
        // A sine of 220 hertz goes by a thirtieth of its height from one sample to the next at most.
        Assert.True(Enumerable.Range(2000, heard.Length - 4000).Max(i => Math.Abs(heard[i + 2] - heard[i])) < heard.Max() / 30);
    }

    [Fact]
    public void A_score_gives_notes_their_time_pitch_and_length()
    {
        var notes = MusicScore.Read("a4 . [c4 c#4] x! | - a3+e5? . .").Notes;
        Assert.Equal([0, 0.5f, 0.625f, 0.75f, 1.25f, 1.25f], notes.Select(note => note.Start));
        Assert.Equal([440, 261.6f, 277.2f, 0, 220, 659.3f], notes.Select(note => MathF.Round(note.Pitch, 1)));
        Assert.Equal([0.25f, 0.125f, 0.125f, 0.5f, 0.25f, 0.25f], notes.Select(note => note.Length));
        Assert.True(notes[3].Volume > notes[0].Volume && notes[0].Volume > notes[4].Volume);
    }

    [Theory]
    [InlineData("h4")]
    [InlineData("c")]
    [InlineData("c&4")]
    [InlineData("[c4 d4")]
    [InlineData("c4 ] d4")]
    public void A_score_with_a_mistake_says_so(string score) => Assert.Throws<FormatException>(() => MusicScore.Read(score));

    private static void Hum(Mix mix, float pitch, float seconds) => mix.Sine(seconds, pitch).Hold(seconds);

    private static void Click(Mix mix, float pitch, float seconds) => mix.Square(0.05f, 1000);

    /// <summary>Holds one tone.</summary>
    private SoundSource Band() =>
        world
            .Spawn(
                new SceneObject("band")
                {
                    new SoundSource
                    {
                        IsMusic = true,
                        Clip = Tone,
                        Loop = true,
                    },
                }
            )
            .Need<SoundSource>();

    private float Loudest(Action play)
    {
        play();
        return Listen(0.6f).Max(Math.Abs);
    }

    private float[] Listen(float seconds)
    {
        world.Frame(0.02f);
        var heard = new float[(int)(seconds * 44100) * 2];
        world.Sounds.Output!.Fill(heard);
        world.Play(seconds);
        return heard;
    }
}
