namespace Brivo.Fighters;

/// <summary>Lights up the rim of a fighter who is hurt.</summary>
public sealed class HurtFlash : Component
{
    private const float SecondsToFade = 0.2f;

    /// <summary>With the colours that they have otherwise.</summary>
    private (Visual Rim, Color Colour)[] rims = [];
    private float left;

    public void Show()
    {
        if (left <= 0)
            // Clothes cover the fighter's own rim, and change.
            rims =
            [
                .. Object
                    .GetAllBelow<FighterRim>(withInactive: true)
                    .Select(static Visual (rim) => rim.Object.Need<Sprite>())
                    .Concat(Object.GetAllBelow<Worn>(withInactive: true).Select(static worn => worn.Object.Get<Rim>()).OfType<Rim>())
                    .Select(static rim => (rim, rim.Tint)),
            ];
        left = SecondsToFade;
    }

    /// <summary>The rims get other colours now.</summary>
    public void Forget() => left = 0;

    protected override void OnFrame()
    {
        if (left <= 0)
            return;
        left = Math.Max(0, left - World.Time.Delta);
        foreach (var (rim, colour) in rims)
        {
            var shine = Colours.Blend(colour, Color.White, left / SecondsToFade);
            // Whoever is hidden stays so.
            rim.Tint = new Color(shine.R, shine.G, shine.B, rim.Tint.A);
        }
    }
}
