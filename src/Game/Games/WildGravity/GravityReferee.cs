using Brivo.Fighters;
using Brivo.Match;
using Brivo.Sound;

namespace Brivo.Games;

/// <summary>Changes the gravity every now and then, and shows where it pulls.</summary>
public sealed class GravityReferee : Referee
{
    private static readonly Clip Turn = new(
        "gravity turns",
        s => s.Sine(0.5f, 90, 240).Drive(2).Room(0.2f).And.Noise(0.4f).Band(300, 1400, 2).Rise(0.2f).Volume(0.5f)
    );

    private SceneObject arrow = null!;

    protected override void OnStart()
    {
        base.OnStart();
        arrow = Spawn(new SceneObject("Gravity") { new Sprite("gravity-arrow") { Order = FighterTemplate.Behind } }.Hidden(), Vector2.Zero);
        Later(Change, World.Random.Range(3f, 5f));
    }

    protected override void OnLateFrame()
    {
        if (World.Stage.Camera is not { } camera)
            return;
        // Over the fighters, who are mostly in the middle.
        arrow.Position = camera.Object.Position + new Vector2(0, 0.5f * camera.Size);
        arrow.LocalScale = new Vector2(camera.Size / 12);
    }

    private void Change()
    {
        if (IsOver)
            return;
        var pull = new Vector2(World.Random.Range(-5f, 5f), World.Random.Range(-25f, 5f));
        World.Physics.Gravity = pull;
        Later(Change, World.Random.Range(1f, 4f));

        arrow.Active = true;
        arrow.Rotation = pull.Angle() + 90;
        var sprite = arrow.Need<Sprite>();
        sprite.Alpha = 0.8f;
        sprite.FadeTo(0, 1.4f);
        SoundEffects.Play(Turn, 0.5f);
    }
}
