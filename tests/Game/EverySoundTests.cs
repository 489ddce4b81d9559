using Brivo.Tools;

namespace Brivo.Tests.Game;

public class EverySoundTests
{
    [Fact]
    public void Every_sound_of_the_game_is_audible_clean_and_has_a_name_of_its_own()
    {
        var clips = Catalogue.Of(typeof(BrivoGame).Assembly);
        Assert.NotEmpty(clips);
        Assert.Empty(clips.GroupBy(clip => clip.Name).Where(same => same.Count() > 1).Select(same => same.Key));
        Assert.Empty(clips.AsParallel().Select(Fault).Where(fault => fault != null));
    }

    private static string? Fault(Clip clip)
    {
        var heard = Recording.Of(clip);
        return heard switch
        {
            { Loudness: < -24 } => $"'{clip.Name}' is too soft: {heard.Loudness} dB.",
            { Peak: > 0.98f } => $"'{clip.Name}' clips.",
            { Offset: > 0.005f } => $"'{clip.Name}' has an offset of {heard.Offset}.",
            _ when clip.Length > 30 && Math.Abs(heard.Loudness + 17) > 2 =>
                $"'{clip.Name}' isn't as loud as other music: {heard.Loudness} dB.",
            _ when Math.Abs(heard.Samples[0]) > 0.05f || Math.Abs(heard.Samples[^1]) > 0.05f => $"'{clip.Name}' clicks at an end.",
            _ => null,
        };
    }
}
