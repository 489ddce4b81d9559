using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Editor;

/// <summary>Tries the level with a fighter. What plays is made anew from the drawing, so nothing that happens to it leaves a trace there.</summary>
public sealed class TestPlay(MapEditor editor) : Component
{
    /// <summary>Seconds for which the fighter waits until everything stands.</summary>
    private const float Wait = 0.2f;

    private readonly HashSet<SceneObject> before = [];
    private (Vector2 Middle, float Size) viewBefore;
    private Weapon? weapon;
    private TestPlayCamera? follower;

    private static LocalProfile Own => LocalProfile.Instance;

    public bool IsRunning { get; private set; }

    public Fighter? Fighter { get; private set; }

    public void SetRunning(bool on)
    {
        if (IsRunning == on)
            return;
        if (on && editor.Draft.Level.IsCrowded)
        {
            editor.Refuse(Texts.Crowded);
            return;
        }
        IsRunning = on;
        editor.Draft.Select();
        editor.Play(EditorSounds.Test);
        if (on)
            Begin();
        else
            End();
        editor.Page.Show(IsRunning);
    }

    private void Begin()
    {
        before.UnionWith(World.Roots());
        World.Random.Restart(1);
        viewBefore = (editor.View.Object.Position, editor.View.Lens.Size);
        World.Physics.Gravity = Own.Choices.Rules.HasGravity ? Physics.UsualGravity : Vector2.Zero;
        World.Spawn(new SceneObject("Brawl") { new Brawl { Rules = Own.Choices.Rules with { BlowsHurt = true, ShowsHealth = true } } });
        var level = editor.Draft.Level;
        World.Spawn(new SceneObject("Level") { LevelAssembler.Build(level) });
        World.Spawn(Sticks.Build());
        Fighter = World.Spawn(FighterTemplate.Build(0), level.Starts[0] + new Vector2(0, FighterTemplate.HipHeight)).Need<Fighter>();
        Fighter.Health.Immortal = true;
        Fighter.Chest.Object.Need<PullBack>().MiddleGround = level.MiddleGround;
        Fighter.JoinTeam(team: 0, kind: 0);
        Dresser.Dress(Fighter, Own.Choices.Players[0].Outfit, byTeam: false);
        Fighter.HasButtons = Own.HasButtonsAlone;
        Fighter.Drive(new Person { Alone = true, LeftHanded = Own.LeftHanded.Value });
        weapon ??= Weapon.Find(Own.Choices.Players[0].Weapon) ?? World.EffectRandom.Pick(Weapon.All);
        weapon.GiveTo(Fighter);
        foreach (var part in Fighter.Object.GetAllBelow<Body>())
        {
            part.Hold(this, Holds.All);
            Later(() => part.LetGo(this), Wait);
        }
        follower = editor.View.Object.With(new TestPlayCamera { Followed = Fighter.Belly.Object });
    }

    private void End()
    {
        foreach (var thing in World.Roots().Except(before).ToArray())
            thing.Destroy();
        before.Clear();
        Fighter = null;
        follower?.Enabled = false;
        follower?.Destroy();
        editor.View.Show(viewBefore.Middle, viewBefore.Size);
    }
}
