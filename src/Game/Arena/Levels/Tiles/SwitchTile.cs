using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>A switch: whoever or whatever hits it changes all switchable blocks of the level.</summary>
public sealed class SwitchTile : Component
{
    private const int StepsBusy = 50;

    private const float Pressed = 0.8f;

    private static readonly TileLook Off = new("tile-switch-off");
    private static readonly Clip Click = new(
        "level switch",
        s => s.Triangle(0.05f, 520).And.Triangle(0.12f, 780).At(0.05f).And.Noise(0.03f).High(2000).Volume(0.5f)
    );

    private TileVisual visual = null!;
    private int busySteps;

    public bool IsOn { get; private set; } = true;

    public static SceneObject Build(TileData data)
    {
        var block = PlainTiles.Still(data);
        block.Add(new SwitchTile());
        return block;
    }

    protected override void OnCreate() => visual = Object.Need<TileVisual>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (busySteps > 0)
            return;
        busySteps = StepsBusy;
        PlayClick(Guests.Of(contact.Other.Object) != null);
        var on = !IsOn;
        foreach (var other in World.FindAll<SwitchTile>())
            other.SetState(on);
        foreach (var block in World.FindAll<SwitchableTile>())
            block.SetState(on);
    }

    protected override void OnStep()
    {
        if (busySteps > 0)
            busySteps--;
        visual.Swell = 1 - (1 - Pressed) * MathF.Sin(MathF.PI * busySteps / StepsBusy);
    }

    private void SetState(bool on)
    {
        IsOn = on;
        visual.Look = on ? null : Off;
    }

    /// <summary>Fighters hear what they have done themselves, wherever that is.</summary>
    private void PlayClick(bool byFighter)
    {
        if (byFighter)
            SoundEffects.Play(Click, 0.5f);
        else
            Object.PlaySound(Click, 0.5f);
    }
}
