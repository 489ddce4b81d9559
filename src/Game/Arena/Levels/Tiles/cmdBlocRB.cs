using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>A switch: whoever or whatever hits it changes all switchable blocks of the level.</summary>
public sealed class cmdBlocRB : Component
{
    /// <summary>Steps for which it is busy after a press.</summary>
    private const int Busy = 50;

    private const float Pressed = 0.8f;

    private static readonly TileLook Off = new("tile-switch-off");
    private static readonly Clip clip = new("level switch", s => s.Triangle(0.05f, 520).And.Triangle(0.12f, 780).At(0.05f).And.Noise(0.03f).High(2000).Volume(0.5f));

    private Tile sp = null!;
    private int time;

    public bool OnOff { get; private set; } = true;

    public static SceneObject Build(TileData data)
    {
        var block = Piece.Still(data);
        block.Add(new cmdBlocRB());
        return block;
    }

    protected override void OnCreate() => sp = Object.Need<Tile>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (time > 0)
            return;
        time = Busy;
        playHitSound(CharHP.Of(contact.Other.Object) != null);
        var on = !OnOff;
        foreach (var other in World.FindAll<cmdBlocRB>())
            other.setCMD(on);
        foreach (var block in World.FindAll<BlocRB>())
            block.setCMD(on);
    }

    protected override void OnStep()
    {
        if (time > 0)
            time--;
        sp.Swell = 1 - (1 - Pressed) * MathF.Sin(MathF.PI * time / Busy);
    }

    private void setCMD(bool on)
    {
        OnOff = on;
        sp.Look = on ? null : Off;
    }

    /// <summary>Fighters hear what they have done themselves, wherever that is.</summary>
    private void playHitSound(bool byFighter)
    {
        if (byFighter)
            soundEffectManag.Play(clip, 0.5f);
        else
            Object.Say(clip, 0.5f);
    }
}
