using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>One of two holes that lead into each other. While only one is open nothing passes, and it harms nobody.</summary>
public sealed class Portal : Component
{
    /// <summary>More than two cooldowns, or there would be no pair.</summary>
    private const int LifeSteps = 600;

    private const int PauseAfterFighter = 40,
        PauseAfterThing = 15;

    /// <summary>How far somebody who came out has to go away before it takes him again.</summary>
    private const float Gone = 3.6f;

    private Portal? twin;
    private Collider shape = null!;
    private bool isPaired;

    /// <summary>Came out of it last, and has not gone away since.</summary>
    private Fighter? arrived;

    /// <summary>The one that it leads to.</summary>
    public Portal Twin =>
        twin ??= Object.Weapon().Things.Select(thing => thing.Get<Portal>()).First(portal => portal != null && portal != this)!;

    /// <summary>Both are there.</summary>
    public bool Leads => Twin.Object.ActiveInTree;

    /// <summary>Steps until somebody can enter again.</summary>
    public int PauseLeft { get; private set; }

    /// <summary>Steps that it is there.</summary>
    public int Age { get; private set; }

    /// <summary>Hurts enemies who enter.</summary>
    public required AreaDamage AreaDamage { get; init; }

    /// <summary>Shows that it leads somewhere.</summary>
    public required SceneObject OpenLook { get; init; }

    /// <summary>Shows that it doesn't.</summary>
    public required SceneObject ClosedLook { get; init; }

    public required SceneObject Look { get; init; }

    /// <summary>Shown when somebody passes; it hides itself when it is done.</summary>
    public required SceneObject Burst { get; init; }

    /// <summary>The figure of whoever is drawn in, which shrinks into the portal and hides itself.</summary>
    public required SceneObject Gulp { get; init; }

    protected override void OnCreate() => shape = Object.Need<Collider>();

    protected override void OnEnable()
    {
        (PauseLeft, Age, arrived, isPaired) = (0, 0, null, false);
        Show();
        // From this moment on the other one hurts, too; whom it meets on another device may be told at once.
        if (Leads)
            Twin.Show();
        Look.LocalScale = new Vector2(0.1f);
        Look.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
    }

    protected override void OnStep()
    {
        if (PauseLeft > 0)
            PauseLeft--;
        // Until then he may still be on his way here: whoever lives on another device is seen to arrive later.
        if (
            PauseLeft == 0
            && arrived != null
            && (!arrived.Fights() || Vector2.Distance(arrived.Chest.Position, Object.Position) > Gone * arrived.Object.Scale.Y)
        )
            arrived = null;
        if (Leads != isPaired)
            Show();
        // Whoever goes through at the last moment still comes out of an open one.
        if (++Age >= LifeSteps && PauseLeft == 0)
            Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Leads)
            return;
        var fighter = Health.Of(other.Object)?.Fighter;
        if (PauseLeft > 0 || fighter != null && fighter == arrived)
        {
            // Whoever lives on another device may have been let through there.
            if (other.Object.Elsewhere && (fighter?.Chest ?? other.Body) is { } gone)
                Brawl.Here.Teleported.Tell((gone, Twin.Object.Position));
        }
        else if (fighter != null)
            Take(fighter);
        else if (other.Body is { } thing && Takes(thing))
            Take(thing);
    }

    /// <summary>All that flies, but no new portal: that opens where its owner aims, also beyond this one.</summary>
    private static bool Takes(Body thing) =>
        thing.Object.Get<Teleportable>() is { Enabled: true } && thing.Object.Get<PortalSeed>() == null;

    private void Take(Fighter fighter)
    {
        DrawIn(fighter);
        Teleport.Move(fighter, Twin.Object.Position);
        Twin.arrived = fighter;
        PauseLeft = Twin.PauseLeft = PauseAfterFighter;
        ShowPassage();
    }

    /// <summary>Stretches his figure from where he was.</summary>
    private void DrawIn(Fighter fighter)
    {
        var (figure, way) = (Gulp.Need<Sprite>(), fighter.Head.Position - Object.Position);
        (figure.Size, figure.At, figure.Tint) = (
            new(1.8f * fighter.Object.Scale.X, way.Length()),
            new(0, way.Length() / 2),
            TeamColour.Bright[fighter.Team]
        );
        Gulp.Rotation = way.Angle() - 90;
        Gulp.Flash();
    }

    private void Take(Body thing)
    {
        Teleport.Move(thing, Twin.Object.Position);
        Twin.PauseLeft = PauseAfterThing;
        ShowPassage();
    }

    private void ShowPassage()
    {
        SoundEffects.Play(PortalGun.Travel);
        Burst.Flash();
        Twin.Burst.Flash();
    }

    /// <summary>Whoever stands in it when the other one opens enters by that.</summary>
    private void Show()
    {
        if (Leads && !isPaired)
            SoundEffects.Play(PortalGun.Paired, 0.6f);
        isPaired = shape.Enabled = OpenLook.Active = Leads;
        ClosedLook.Active = !Leads;
        AreaDamage.Damage = Leads ? 0.039f : 0;
    }
}
