using Brivo.Services;

namespace Brivo.Editor;

/// <summary>Lets an advert come now and then, right after something was chosen and never in the middle of a stroke.</summary>
public sealed class AdvertPause(EditorManag editor) : Component
{
    /// <summary>Seconds from tick to tick, and the ticks without an advert. Those of a test count half.</summary>
    private const float Tick = 10;

    private const int Peace = 60;

    private int ad;

    /// <summary>A good moment.</summary>
    public void Check() => Later(show, 0.5f);

    protected override void OnStart() => Repeat(adT, Tick, Tick);

    private void adT() => ad += editor.Test.test && World.Random.Chance(0.5f) ? 0 : 1;

    private void show()
    {
        if (ad < Peace)
            return;
        ad = 0;
        GameServices.Instance.Adverts.ShowVideo(static () => { });
    }
}
