using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>What a run can do with its owner and the weapon, and what is left of it.</summary>
public sealed class MoveTests : IDisposable
{
    private readonly Fight fight = new(0, 1);
    private readonly Moves moves = new();

    public MoveTests()
    {
        var weapon = Weapon.Find("sword")!.GiveTo(Owner);
        weapon.Object.Add(moves);
        fight.World.Play(0.5f);
    }

    private Fighter Owner => fight.Fighters[0].Fighter;

    public void Dispose() => fight.Dispose();

    [Fact]
    public void Whoever_rides_goes_where_his_mount_goes_and_stands_on_his_own_feet_afterwards()
    {
        var board = new Body { Mass = 2, Gravity = 0 };
        fight.World.Spawn(
            new SceneObject("board", Layer.Passing) { board, new Box(2.4f, 0.2f) },
            Owner.Feet[0].Position - new Vector2(0, 0.5f)
        );
        var start = Owner.Chest.Position;
        moves.Run(
            100,
            step: () =>
            {
                moves.Mount(board);
                board.Velocity = moves.Elapses < 40 ? new(0, 4) : new(6, 0);
                board.TurnTo(0);
            }
        );
        Owner.Push(new(0.2f, -0.95f));
        fight.World.Play(1.9f);
        var ridden = Owner.Chest.Position - start;
        Assert.InRange(ridden.X, 4, 9);
        Assert.InRange(ridden.Y, 1.5f, 4.5f);
        Assert.InRange(MathF.IEEERemainder(Owner.Chest.Rotation, 360), -35, 35);
        Assert.False(Owner.IsDiving);
        board.Object.Destroy();
        Owner.Push(Vector2.Zero);
        fight.World.Play(2.5f);
        AssertStands();
    }

    /// <summary>Of somebody who flies, and of one who rides up on a board.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_is_taken_up_out_of_the_picture(bool rides)
    {
        var board = new Body { Mass = 2, Gravity = 0 };
        fight.World.Spawn(new SceneObject("board", Layer.Passing) { board, new Box(2.4f, 0.2f) }, Owner.AtFeet);
        var start = Owner.Chest.Position.Y;
        moves.Run(
            100,
            step: () =>
            {
                board.Velocity = new(0, 25);
                if (rides)
                    moves.Mount(board);
                else
                    moves.Carry(board.Velocity);
            }
        );
        var highest = Owner.Chest.HighestIn(3) - start;
        Assert.InRange(highest, 10, 13);
    }

    /// <summary>The paws carry him forwards, and not up.</summary>
    [Fact]
    public void Whoever_strikes_with_claws_jumps_no_higher()
    {
        using var duel = new Fight(0);
        var jumper = duel.Fighters[0];
        var held = Weapon.Find("claws")!.GiveTo(jumper.Fighter)!;
        duel.World.Play(2.5f);
        var ground = jumper.Chest.Position.Y;
        duel.Fire(jumper, Vector2.UnitX);
        Assert.False(held.Ready);
        jumper.Fighter.Push(Vector2.UnitY);
        var top = jumper.Chest.HighestIn(2.4f) - ground;
        Assert.InRange(top, 4, 9);
    }

    /// <summary>As whoever jumps over a pit.</summary>
    [Fact]
    public void Whoever_is_high_over_the_ground_is_taken_up_all_the_same()
    {
        Owner.Object.Carry(new(0, 11));
        var start = Owner.Chest.Position.Y;
        moves.Run(20, step: () => moves.Carry(new(0, 25)));
        fight.World.Play(0.4f);
        Assert.InRange(Owner.Chest.Position.Y - start, 6, 8);
    }

    [Fact]
    public void A_pose_is_held_to_either_side_and_let_go_of()
    {
        foreach (var side in (int[])[1, -1])
        {
            Owner.Push(new(side, 0));
            Owner.Push(Vector2.Zero);
            moves.Run(
                40,
                step: () =>
                    moves.Take(
                        new Pose
                        {
                            Arm = (90, 90),
                            OtherArm = (180, 180),
                            Leg = (60, 0),
                            OtherLeg = (-30, -60),
                        }
                    )
            );
            fight.World.Play(0.3f);
            Assert.InRange((Owner.Hands[0].Position - Owner.Chest.Position).X * side, 0.7f, 2);
            Assert.InRange(Owner.Hands[1].Position.Y - Owner.Chest.Position.Y, 0.7f, 2);
            fight.World.Play(2);
            AssertStands();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_thrown_weapon_is_back_in_the_hand_when_the_run_ends_also_out_of_whoever_it_stuck_in(bool sticks)
    {
        var weapon = moves.Weapon;
        moves.Run(
            30,
            begin: () => moves.Launch(new(20, 4)),
            step: () =>
            {
                if (sticks && moves.Elapses == 10)
                    weapon.Object.With(new Hinge { Other = fight.Fighters[1].Chest });
            }
        );
        fight.World.Play(0.5f);
        Assert.True(weapon.Away);
        Assert.True(weapon.Object.Need<Teleportable>().Enabled);
        Assert.True(Vector2.Distance(weapon.Body!.Position, Owner.Hands[0].Position) > 3);
        fight.World.Play(0.3f);
        Assert.False(weapon.Away);
        Assert.False(weapon.Object.Need<Teleportable>().Enabled);
        Assert.InRange(Vector2.Distance(weapon.Body.Position, Owner.Hands[0].Object.ToWorld(HeldWeapon.Palm)), 0, 0.3f);
    }

    private void AssertStands()
    {
        Assert.All(Owner.Footings, foot => Assert.True(foot.Enabled));
        Assert.InRange(Owner.Chest.Position.Y, 2.7f, 3.9f);
        Assert.InRange(MathF.IEEERemainder(Owner.Chest.Rotation, 360), -10, 10);
        Assert.InRange(Owner.Chest.Velocity.Length(), 0, 0.5f);
    }

    private sealed class Moves : Ability
    {
        private Action? begin,
            step;

        public int Elapses => Elapsed;

        public void Run(int steps, Action? begin = null, Action? step = null)
        {
            (this.begin, this.step) = (begin, step);
            StartRun(steps);
        }

        public void Mount(Body body) => Ride(body, new(0, 0.1f));

        public void Carry(Vector2 velocity) => Fly(velocity);

        public void Take(Pose pose) => Strike(pose);

        public void Launch(Vector2 velocity) => Release(velocity);

        protected override void Begin() => begin?.Invoke();

        protected override void Step() => step?.Invoke();
    }
}
