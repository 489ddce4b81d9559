using Brivo.Services;

namespace Brivo.Editor;

/// <summary>Lets an advert come now and then, right after something was chosen and never in the middle of a stroke.</summary>
public sealed class AdvertPause(MapEditor editor) : Component
{
    /// <summary>Seconds from tick to tick, and the ticks without an advert. Those of a test count half.</summary>
    private const float Tick = 10;

    private const int Peace = 60;

    private int ticks;

    /// <summary>A good moment.</summary>
    public void Check() => Later(ShowAdvert, 0.5f);

    protected override void OnStart() => Repeat(CountTick, Tick, Tick);

    private void CountTick() => ticks += editor.TestPlay.IsRunning && World.EffectRandom.Chance(0.5f) ? 0 : 1;

    private void ShowAdvert()
    {
        if (ticks < Peace)
            return;
        ticks = 0;
        GameServices.Instance.Adverts.ShowUnasked(static () => { });
    }
}
