using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Editor;

/// <summary>Tries the level with a fighter. What plays is made anew from the drawing, so nothing that happens to it leaves a trace there.</summary>
public sealed class TestPlay(EditorManag editor) : Component
{
    /// <summary>Seconds for which the fighter waits until everything stands.</summary>
    private const float Wait = 0.2f;

    private readonly HashSet<SceneObject> before = [];
    private (Vector2 Middle, float Size) memo;
    private Weapon? weapon;
    private camMapEdi? follower;

    private static GameManager Own => GameManager.instance;

    /// <summary>It runs.</summary>
    public bool test { get; private set; }

    public PlayerDirection? Fighter { get; private set; }

    public void testing(bool on)
    {
        if (test == on)
            return;
        test = on;
        editor.Draft.Select();
        editor.Play(EditorSounds.Test);
        if (on)
            Begin();
        else
            End();
        editor.Page.Show(test);
    }

    private void Begin()
    {
        before.UnionWith(World.Roots());
        World.Random.Restart(1);
        memo = (editor.View.Object.Position, editor.View.Lens.Size);
        World.Spawn(new SceneObject("Brawl") { new Brawl { Rules = Own.Rules with { BlowsHurt = true, ShowsHealth = true } } });
        World.Spawn(new SceneObject("Level") { Assembly.Build(editor.Draft.Level) });
        World.Spawn(Sticks.Build());
        var start = spawnPoint.Starts(editor.Draft.Level.Spawn)[0];
        var fighter = World.Spawn(Stickman.Build(0), start + new Vector2(0, Stickman.HipHeight));
        var health = fighter.Need<CharHP>();
        health.Immortal = true;
        health.InitPlayer(team: 0, type: 0);
        Fighter = health.Fighter;
        SetColour.Paint(Fighter, Own.OutfitOf(0), byTeam: false);
        Fighter.Drive(new humCont { Alone = true, LeftHanded = Own.LeftUser });
        weapon ??= Weapon.Find(Own.Weapons[0]) ?? World.EffectRandom.Pick(Weapon.All);
        weapon.GiveTo(Fighter);
        foreach (var part in fighter.GetAllBelow<Body>())
        {
            part.Hold(this, Holds.All);
            Later(() => part.Release(this), Wait);
        }
        follower = editor.View.Object.With(new camMapEdi { player = Fighter.Belly.Object });
    }

    private void End()
    {
        foreach (var thing in World.Roots().Except(before).ToArray())
            thing.Destroy();
        before.Clear();
        Fighter = null;
        follower?.Enabled = false;
        follower?.Destroy();
        editor.View.Show(memo.Middle, memo.Size);
    }
}
