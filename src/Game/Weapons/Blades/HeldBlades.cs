namespace Brivo.Weapons;

/// <summary>Holds a blade in each hand, draws back the ones that fly, and lets lightning leap between the two when it has gathered and one of them is away.</summary>
public sealed class HeldBlades : HeldWeapon
{
    private const int GatheringSteps = 200,
        OutwardSteps = 30;

    private const float CatchDistance = 1.6f;

    private const float HomewardPull = 3.2f,
        HighestSpeed = 32;

    private readonly int[] flownSteps = new int[2];
    private Joint[] blades = [];
    private SceneObject lightning = null!,
        sign = null!;

    /// <summary>One on each blade, and one over the head of their owner.</summary>
    private Sprite[] gems = [];

    private int gathered;

    /// <summary>The joint of a blade that can be thrown; none while both fly.</summary>
    public Joint? InHand => Array.Find(blades, blade => blade.Enabled);

    protected override void Attach()
    {
        base.Attach();
        blades = GripJoints;
        lightning = Make(Blades.Lightning(), Body!);
        SceneObject[] ends = [.. blades.Select(blade => blade.Object.Find("Gem")!)];
        lightning.Need<BladesLightning>().Ends = ends;
        sign = Make(Floating.Sign("blades-gem", Vector2.One), Body!, Object);
        gems = [.. from part in (SceneObject[])[.. ends, sign] select part.Need<Sprite>()];
    }

    protected override void OnStep()
    {
        base.OnStep();
        for (var i = 0; i < blades.Length; i++)
            if (!blades[i].Enabled)
                Return(i);
        gathered = lightning.Active ? 0 : Math.Min(gathered + 1, GatheringSteps);
        if (gathered == GatheringSteps && Array.Exists(blades, blade => !blade.Enabled))
            Send(lightning, gems[0].Object.Position);
        if (gathered == 1)
            sign.Active = true;
    }

    /// <summary>The gems swell and light up as the lightning gathers, tremble when it waits for a throw, and go out after it.</summary>
    protected override void OnFrame()
    {
        var charge = IsShown || lightning.Active ? 1 : (float)gathered / GatheringSteps;
        var full = gathered == GatheringSteps ? 0.12f * MathF.Sin((float)World.Time.Now * 45) : 0;
        foreach (var gem in gems)
            (gem.Size, gem.Tint) = (new(0.35f + 0.4f * charge + full), Colours.Blend(Color.Black, Blades.Spark, charge * charge));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        for (var i = 0; i < blades.Length; i++)
            if (!blades[i].Enabled)
                Catch(i);
    }

    private void Return(int blade)
    {
        var body = blades[blade].Object.Need<Body>();
        var (way, steps) = (blades[blade].Other!.Position - body.Position, ++flownSteps[blade]);
        // Whoever stands between would keep it for long: the later it is, the farther the hand reaches.
        var near = CatchDistance * Math.Max(1, (float)steps / (2 * OutwardSteps));
        if (steps > OutwardSteps && way.Length() < near)
        {
            Catch(blade);
            return;
        }
        var pull = HomewardPull * World.Time.Step * Math.Max(1, steps / 10f);
        body.Velocity = (body.Velocity + way * pull).AtMost(HighestSpeed);
    }

    private void Catch(int blade)
    {
        flownSteps[blade] = 0;
        Grip(blades[blade]);
    }
}
