using Brivo.Services;

namespace Brivo.Editor;

/// <summary>Lets an advert come now and then, right after something was chosen and never in the middle of a stroke.</summary>
public sealed class AdvertPause(MapEditor editor) : Component
{
    private const float SecondsPerTick = 10;

    /// <summary>From one advert to the next. Those of a test count half.</summary>
    private const int TicksOfPeace = 60;

    private int ticks;

    /// <summary>A good moment.</summary>
    public void Check() => Later(ShowAdvert, 0.5f);

    protected override void OnStart() => Repeat(CountTick, SecondsPerTick, SecondsPerTick);

    private void CountTick() => ticks += editor.TestPlay.IsRunning && World.EffectRandom.Chance(0.5f) ? 0 : 1;

    private void ShowAdvert()
    {
        if (ticks < TicksOfPeace || editor.Surface.IsBusy)
            return;
        ticks = 0;
        GameServices.Instance.Adverts.ShowUnasked(static () => { });
    }
}
