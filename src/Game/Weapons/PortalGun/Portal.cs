using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>One of two holes that lead into each other. While only one is open nothing passes, and it harms nobody.</summary>
public sealed class Portal : Component
{
    /// <summary>Steps in which nobody enters after a fighter has passed, and after a thing has.</summary>
    private const int Pause = 40, ShortPause = 15;

    /// <summary>How far somebody who came out has to go away before it takes him again.</summary>
    private const float Gone = 3.6f;

    private Portal? twin;
    private Collider shape = null!;
    private bool poralState;

    /// <summary>Came out of it last, and has not gone away since.</summary>
    private PlayerDirection? arrived;

    /// <summary>The one that it leads to.</summary>
    public Portal AutrePortal => twin ??= Object.Weapon().Things.Select(thing => thing.Get<Portal>()).First(portal => portal != null && portal != this)!;

    /// <summary>Both are there.</summary>
    public bool Leads => AutrePortal.Object.ActiveInTree;

    /// <summary>Steps until somebody can enter again.</summary>
    public int TimeRecup { get; private set; }

    /// <summary>Steps that it is there.</summary>
    public int time { get; private set; }

    /// <summary>Its life, in steps: more than two cooldowns, or there would be no pair.</summary>
    public int timeToDesactive { get; init; } = 600;

    /// <summary>Hurts enemies who enter.</summary>
    public required ColisionAera DegatZone { get; init; }

    /// <summary>Shows that it leads somewhere.</summary>
    public required SceneObject attractionField { get; init; }

    /// <summary>Shows that it doesn't.</summary>
    public required SceneObject PortalFermer { get; init; }

    public required SceneObject Look { get; init; }

    /// <summary>Shown when somebody passes; it hides itself when it is done.</summary>
    public required SceneObject Burst { get; init; }

    /// <summary>The figure of whoever is drawn in, which shrinks into the portal and hides itself.</summary>
    public required SceneObject Gulp { get; init; }

    protected override void OnCreate() => shape = Object.Need<Collider>();

    protected override void OnEnable()
    {
        (TimeRecup, time, arrived, poralState) = (0, 0, null, false);
        Show();
        Look.LocalScale = new Vector2(0.1f);
        Look.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
    }

    protected override void OnStep()
    {
        if (TimeRecup > 0)
            TimeRecup--;
        if (arrived != null && (!arrived.Fights() || Vector2.Distance(arrived.Chest.Position, Object.Position) > Gone * arrived.Object.Scale.Y))
            arrived = null;
        if (Leads != poralState)
            Show();
        if (++time >= timeToDesactive)
            Object.Active = false;
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (TimeRecup > 0 || !Leads)
            return;
        if (CharHP.Of(other.Object) is { } fighter)
            Take(fighter.Fighter);
        else if (other.Body is { } thing && thing.Object.Get<teleportable>() is { Enabled: true })
            Take(thing);
    }

    private void Take(PlayerDirection fighter)
    {
        if (fighter == arrived)
            return;
        DrawIn(fighter);
        Journey.Move(fighter, AutrePortal.Object.Position);
        AutrePortal.arrived = fighter;
        TimeRecup = AutrePortal.TimeRecup = Pause;
        Tell();
    }

    /// <summary>Stretches his figure from where he was.</summary>
    private void DrawIn(PlayerDirection fighter)
    {
        var (figure, way) = (Gulp.Need<Sprite>(), fighter.Head.Position - Object.Position);
        (figure.Size, figure.At, figure.Tint) = (new(1.8f * fighter.Object.Scale.X, way.Length()), new(0, way.Length() / 2), TeamColour.Bright[fighter.Team]);
        Gulp.Rotation = way.Angle() - 90;
        Gulp.Flash();
    }

    private void Take(Body thing)
    {
        thing.Position = AutrePortal.Object.Position;
        foreach (var trail in thing.Object.GetAllBelow<Trail>())
            trail.Clear();
        AutrePortal.TimeRecup = ShortPause;
        Tell();
    }

    private void Tell()
    {
        soundEffectManag.Play(PortalGun.Travel);
        Burst.Flash();
        AutrePortal.Burst.Flash();
    }

    /// <summary>Whoever stands in it when the other one opens enters by that.</summary>
    private void Show()
    {
        if (Leads && !poralState)
            soundEffectManag.Play(PortalGun.Paired, 0.6f);
        poralState = shape.Enabled = attractionField.Active = Leads;
        PortalFermer.Active = !Leads;
        DegatZone.DAMAGE = Leads ? 0.063f : 0;
    }
}
