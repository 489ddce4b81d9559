using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class FrameTests : IDisposable
{
    private readonly World world = BrivoGame.Create();
    private readonly Fighter owner = new(new Ragdoll(0)) { Enabled = false };
    private readonly Body hand = new();

    public FrameTests() =>
        world.Spawn(
            new SceneObject("fighter")
            {
                owner,
                new SceneObject("hand", Layer.Body0) { hand, new Box(0.3f, 1) },
            }
        );

    public void Dispose() => world.Dispose();

    [Fact]
    public void Held_from_the_start_it_arms_in_the_100th_step_and_fires_when_the_stick_is_let_go()
    {
        var weapon = Give();
        Push(Vector2.UnitX, 99);
        Push(Vector2.Zero, 1);
        Assert.Equal(0, weapon.Shots);
        Push(Vector2.UnitX, 1);
        Push(new Vector2(0.1f, 0), 1);
        Push(Vector2.Zero, 1, touched: true);
        Assert.Equal(0, weapon.Shots);
        Push(Vector2.Zero, 1);
        Assert.Equal(1, weapon.Shots);
    }

    [Fact]
    public void A_push_while_it_rests_does_not_arm()
    {
        var weapon = Give();
        Push(Vector2.UnitX, 100);
        Push(Vector2.Zero, 1);
        Push(Vector2.UnitX, Probe.Cooldown - 1);
        Push(Vector2.Zero, 1);
        Assert.Equal(1, weapon.Shots);
        Push(Vector2.UnitX, 1);
        Push(Vector2.Zero, 1);
        Assert.Equal(2, weapon.Shots);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void With_two_hands_a_person_fires_by_the_button_and_a_bot_by_letting_go(bool bot, int shotsWhilePushed)
    {
        owner.HasButtons = !bot;
        owner.Press(FighterButton.Attack);
        var weapon = Give();
        Push(Vector2.UnitX, 100);
        Assert.Equal(shotsWhilePushed, weapon.Shots);
        Push(Vector2.Zero, 1);
        Assert.Equal(1, weapon.Shots);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_button_fires_whenever_the_weapon_is_ready_and_nothing_fires_after_it(bool byStick)
    {
        owner.HasButtons = true;
        var weapon = Give(byStick: byStick);
        Push(Vector2.Zero, 101);
        Push(Vector2.UnitX, 1);
        Assert.Equal(0, weapon.Shots);
        owner.Press(FighterButton.Attack);
        Push(Vector2.UnitX, 1);
        Assert.Equal(1, weapon.Shots);
        owner.Press(FighterButton.Attack, down: false);
        Push(Vector2.Zero, 2 * Probe.Cooldown);
        Assert.Equal(1, weapon.Shots);
        owner.Press(FighterButton.Attack);
        Push(Vector2.Zero, 1);
        Assert.Equal(2, weapon.Shots);
    }

    [Fact]
    public void A_weapon_for_a_taken_limb_goes_away_and_every_other_limb_stays_free()
    {
        var (second, foot, first, late) = (Give(1), Give(2), Give(0), Give(0));
        world.Frame(0.02f);
        Assert.Equal([true, true, true, false], new[] { second, foot, first, late }.Select(weapon => weapon.IsAlive()));
    }

    [Fact]
    public void A_run_lasts_its_steps_and_ends_once_however_it_ends()
    {
        var weapon = Give();
        Push(Vector2.UnitX, 100);
        Push(Vector2.Zero, 1);
        Push(Vector2.Zero, 20);
        Assert.Equal((Probe.Duration, 1), (weapon.Power.Steps, weapon.Power.Ends));
        Push(Vector2.UnitX, Probe.Cooldown);
        Push(Vector2.Zero, 2);
        weapon.Object.Destroy();
        Push(Vector2.Zero, 1);
        Assert.Equal((Probe.Duration + 3, 2), (weapon.Power.Steps, weapon.Power.Ends));
    }

    [Fact]
    public void What_a_step_does_after_it_has_ended_its_run_is_put_back()
    {
        var weapon = Give();
        var gravity = hand.Gravity;
        weapon.Power.EndsInStep = 2;
        Push(Vector2.UnitX, 100);
        Push(Vector2.Zero, 2);
        Assert.Equal(7, hand.Gravity);
        Push(Vector2.Zero, 1);
        Assert.Equal((2, 1, gravity), (weapon.Power.Steps, weapon.Power.Ends, hand.Gravity));
    }

    [Theory]
    [InlineData(0, 9, 18)]
    [InlineData(2, 24, 26)]
    public void A_template_made_for_team_0_turns_to_the_team_that_gets_it(int team, int weaponLayer, int abilityLayer)
    {
        var effect = new Effect();
        var push = new PointEffector { Mask = Layer.Mask(11, 22, 23) };
        var area = new AreaDamage();
        var part = new SceneObject("field", Layer.Ability0) { push, area };
        var root = world.Spawn(new SceneObject("effect", Layer.Weapon0) { effect, part });
        foreach (var next in (int[])[3, team])
        {
            owner.JoinTeam(next, 0);
            effect.Init(hand, owner);
        }
        Assert.Equal((weaponLayer, abilityLayer), (root.Layer, part.Layer));
        Assert.Equal(Layer.MaskForTeam(Layer.Mask(11, 22, 23), team), push.Mask);
        Assert.Same(owner, area.Owner);
    }

    private Probe Give(int limb = 0, bool byStick = false)
    {
        var weapon = new Probe
        {
            Data = new WeaponData { RunSteps = [Probe.Duration], CooldownSteps = [Probe.Cooldown] },
            FiresByStick = byStick,
        };
        world.Spawn(
            new SceneObject("weapon", Layer.Weapon0) { new Body(), new Box(0.2f, 1), new Hinge(), weapon, weapon.Power },
            owner.Object
        );
        using var visit = world.Enter();
        weapon.Equip(hand, owner, limb);
        return weapon;
    }

    private void Push(Vector2 stick, int steps, bool touched = false)
    {
        owner.CopyStick(stick, stick, touched);
        for (var i = 0; i < steps; i++)
            world.Frame(0.02f);
    }

    private sealed class Probe : HeldWeapon
    {
        public const int Duration = 5;
        public const int Cooldown = 30;

        public readonly Counter Power = new();

        public int Shots => Power.Begins;
    }

    private sealed class Counter : Ability
    {
        public int Begins,
            Steps,
            Ends;

        protected override void Begin() => Begins++;

        public int EndsInStep;

        protected override void Step()
        {
            if (++Steps == EndsInStep)
                Finish();
            Changes.Set(Trait.Gravity, Weapon.HoldingLimb, 7);
        }

        protected override void End() => Ends++;
    }
}
