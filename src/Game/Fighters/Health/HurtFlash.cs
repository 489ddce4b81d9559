namespace Brivo.Fighters;

/// <summary>Lights up the rim of a fighter who is hurt.</summary>
public sealed class HurtFlash : Component
{
    private const float Length = 0.2f;

    private Visual[] rims = [];
    private Color colour;
    private float left;

    public void Show()
    {
        if (left <= 0)
        {
            // Clothes cover the fighter's own rim, and change.
            rims =
            [
                .. Object.GetAllBelow<FighterRim>(withInactive: true).Select(static rim => rim.Object.Need<Sprite>()),
                .. Object.GetAllBelow<Worn>(withInactive: true).Select(static worn => worn.Object.Get<Rim>()).OfType<Rim>(),
            ];
            colour = rims[0].Tint;
        }
        left = Length;
    }

    protected override void OnFrame()
    {
        if (left <= 0)
            return;
        left = Math.Max(0, left - World.Time.Delta);
        var shine = Colours.Blend(colour, Color.White, left / Length);
        // Whoever is hidden stays so.
        foreach (var rim in rims)
            rim.Tint = new Color(shine.R, shine.G, shine.B, rim.Tint.A);
    }
}
