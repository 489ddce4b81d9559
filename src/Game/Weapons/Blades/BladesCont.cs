namespace Brivo.Weapons;

/// <summary>Holds a blade in each hand, draws back the ones that fly, and lets lightning leap between the two when it has gathered and one of them is away.</summary>
public sealed class BladesCont : WEAPON_CLASS
{
    /// <summary>Steps in which the lightning gathers.</summary>
    private const int DelayUlt = 200;

    /// <summary>Steps that a blade flies before it can be caught, and how near that happens.</summary>
    private const int Out = 20;

    private const float Near = 1.6f;

    /// <summary>How hard a blade is drawn back, and the speed that it gets at most.</summary>
    private const float Pull = 3.2f, Fastest = 32;

    private readonly int[] Count = new int[2];
    private Joint[] blades = [];
    private Sprite[] gems = [];
    private SceneObject bolt = null!;
    private int tempo;

    /// <summary>The joint of a blade that can be thrown; none while both fly.</summary>
    public Joint? InHand => Array.Find(blades, blade => blade.Enabled);

    protected override void Attach()
    {
        base.Attach();
        blades = [hj!, Second!];
        gems = [.. blades.Select(blade => blade.Object.Find("Gem")!.Need<Sprite>())];
        bolt = Make(Blades.Bolt(), Rb!);
        bolt.Need<BladesBolt>().Ends = [.. gems.Select(gem => gem.Object)];
    }

    protected override void OnStep()
    {
        base.OnStep();
        for (var i = 0; i < blades.Length; i++)
            if (!blades[i].Enabled)
                Return(i);
        tempo = bolt.Active ? 0 : Math.Min(tempo + 1, DelayUlt);
        if (tempo == DelayUlt && Array.Exists(blades, blade => !blade.Enabled))
            Send(bolt, gems[0].Object.Position);
    }

    /// <summary>The gems swell as the lightning gathers, and tremble when it waits for a throw.</summary>
    protected override void OnFrame()
    {
        var full = tempo == DelayUlt ? 0.12f * MathF.Sin((float)World.Time.Now * 45) : 0;
        foreach (var gem in gems)
            gem.Size = new(0.35f + 0.4f * tempo / DelayUlt + full);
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
        var way = blades[blade].Other!.Position - body.Position;
        if (++Count[blade] > Out && way.Length() < Near)
        {
            Catch(blade);
            return;
        }
        body.Velocity += way * (Pull * World.Time.Step * Math.Max(1, Count[blade] / 10f));
        if (body.Velocity.Length() > Fastest)
            body.Velocity = body.Velocity.Unit() * Fastest;
    }

    private void Catch(int blade)
    {
        Count[blade] = 0;
        Grip(blades[blade]);
    }
}
