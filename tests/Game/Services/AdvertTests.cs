using Brivo.Services;

namespace Brivo.Tests.Game.Services;

public sealed class AdvertTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    [Theory]
    [InlineData(AdvertEnd.Watched, 1)]
    [InlineData(AdvertEnd.Closed, 0)]
    [InlineData(AdvertEnd.Failed, 0)]
    public void A_reward_is_paid_once_and_only_for_watching(AdvertEnd end, int paid)
    {
        using var world = Begin(out var adverts, out var provider);
        using var visit = world.Enter();
        (world.Time.Scale, world.Sounds.Muted) = (0.5f, true);
        var rewards = 0;

        adverts.ShowForReward(() => rewards++);
        adverts.ShowForReward(() => rewards += 100);
        Assert.Equal(0, world.Time.Scale);
        provider.Shown[0](end);
        provider.Shown[0](end);

        Assert.Equal((paid, 1, 0.5f, true), (rewards, provider.Shown.Count, world.Time.Scale, world.Sounds.Muted));
        Assert.True(adverts.Available);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(5, "5 10 15")]
    [InlineData(4, "4 8 12")]
    [InlineData(1, "1 2 3 4 5 6 7 8 9 10 11 12 13 14 15")]
    [InlineData(5, "", -1)]
    [InlineData(1, "1 2 3 4 5 6 7 8 9 10 11 12 13 14 15", -1)]
    public void Unasked_adverts_come_now_and_then(int every, string matches, int seconds = 0)
    {
        using var world = Begin(out var adverts, out _, $$"""{ "adverts.unasked": true, "adverts.seconds": {{seconds}} }""");
        using var visit = world.Enter();
        Assert.Equal(matches, string.Join(' ', Enumerable.Range(1, 15).Where(_ => adverts.CountMatch(every))));
    }

    [Fact]
    public void Whoever_waits_for_an_advert_goes_on_without_one()
    {
        using var world = Begin(out var adverts, out var provider);
        using var visit = world.Enter();
        var wentOn = 0;
        adverts.ShowUnasked(() => wentOn++);
        Assert.Equal((1, 0), (wentOn, provider.Shown.Count));
        Assert.DoesNotContain(Enumerable.Range(0, 20), _ => adverts.CountMatch(5));
    }

    [Fact]
    public void Whoever_has_just_watched_one_for_a_reward_is_spared()
    {
        using var world = Begin(out var adverts, out var provider, """{ "adverts.unasked": true }""");
        using var visit = world.Enter();
        world.Play(1);
        var wentOn = 0;
        adverts.ShowForReward(() => adverts.ShowUnasked(() => wentOn++));
        provider.Shown[0](AdvertEnd.Watched);
        Assert.Equal((1, 1), (wentOn, provider.Shown.Count));
        world.Play(11);
        adverts.ShowUnasked(() => wentOn++);
        Assert.Equal((1, 2), (wentOn, provider.Shown.Count));
    }

    [Fact]
    public void Whoever_wants_one_that_is_not_there_is_told()
    {
        using var world = Begin(out var adverts, out var provider);
        using var visit = world.Enter();
        provider.Fails = true;
        adverts.ShowForReward(static () => { });
        provider.Shown[0](AdvertEnd.Closed);
        var (told, unpaid) = (0, 0);
        adverts.Failed.Add(() => told++);
        adverts.ShowForReward(static () => { }, unpaid: () => unpaid++);
        Assert.Equal((1, 1, 1), (told, unpaid, provider.Shown.Count));
    }

    [Fact]
    public void What_fails_to_load_is_tried_again_ever_more_seldom()
    {
        using var world = Begin(out _, out var provider);
        provider.Fails = true;
        using var visit = world.Enter();
        world.Find<Adverts>()!.ShowForReward(() => { });
        provider.Shown[0](AdvertEnd.Closed);
        List<int> seconds = [];
        for (var (second, loads) = (0, provider.Loads); second < 200; second++)
        {
            world.Play(1);
            if (provider.Loads > loads)
                seconds.Add(second);
            loads = provider.Loads;
        }
        Assert.Equal([2, 4, 8, 16, 32, 64, 64], seconds.Prepend(0).Zip(seconds, static (before, next) => next - before + 1 & ~1));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private World Begin(out Adverts adverts, out FakeAdverts provider, string? settings = null)
    {
        if (settings != null)
            File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), settings);
        var world = new World(1, folder);
        using var visit = world.Enter();
        provider = new();
        var services = new GameServices { Adverts = { Provider = provider } };
        world.Spawn(new SceneObject("Services") { services });
        adverts = services.Adverts;
        adverts.Start(agreed: false);
        Assert.Equal(0, provider.Loads);
        adverts.Start(agreed: true);
        adverts.Start(agreed: true);
        Assert.Equal(1, provider.Loads);
        return world;
    }

    /// <summary>Adverts of somebody outside, ended by hand.</summary>
    private sealed class FakeAdverts : IAdvertProvider
    {
        public bool TellsOthers => true;

        public bool Fails { get; set; }

        public int Loads { get; private set; }

        public List<Action<AdvertEnd>> Shown { get; } = [];

        public void Load(Action<bool> done)
        {
            Loads++;
            done(!Fails);
        }

        public void Show(int weapon, Action<AdvertEnd> done) => Shown.Add(done);
    }
}
