using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Runtime.Physics;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

/// <summary>What every weapon must pass, by itself and in all that it can fire. The variable WEAPON names one to test it alone.</summary>
public class EveryWeaponTests
{
    /// <summary>Steps by which a copy may hear of something too late.</summary>
    private const int Late = 4;

    /// <summary>Behind the name of one that goes by the rules of the duel on two devices, where some have other tricks.</summary>
    public const string Networked = " networked";

    /// <summary>Those that can be chosen on two devices come twice.</summary>
    public static TheoryData<string> Names =>
        [
            .. Weapon
                .AllWithHidden.Where(weapon =>
                    Environment.GetEnvironmentVariable("WEAPON") is not { Length: > 0 } one || one == weapon.Name
                )
                .SelectMany(static weapon => weapon.IsForTwoDevices ? (string[])[weapon.Name, weapon.Name + Networked] : [weapon.Name]),
        ];

    [Fact]
    public void No_two_weapons_share_a_number_or_a_name()
    {
        Assert.Distinct(Weapon.AllWithHidden.Select(weapon => weapon.Number));
        Assert.Distinct(Weapon.AllWithHidden.Select(weapon => weapon.Name));
        Assert.Distinct(Weapon.AllWithHidden.Select(weapon => weapon.Title));
        Assert.All(Weapon.AllWithHidden, static weapon => Assert.True(Drawings.Has(weapon.Picture), weapon.Name));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Twenty_firings_in_a_row_are_alike(string name)
    {
        using var stage = new Stage(name);
        for (var number = 0; number < stage.Weapon.PowerCount; number++)
        {
            var first = Watch(stage, number);
            var (shown, things) = (first.Count, Count(stage.World));
            for (var i = 2; i <= 20; i++)
            {
                var shot = Watch(stage, number);
                Assert.True(shot.Count >= shown, $"Firing {i} of {number} showed {shot.Count} effects, the first {shown}.");
                foreach (var (thing, (speed, size)) in shot)
                {
                    // Some come only now and then.
                    first.TryAdd(thing, (speed, size));
                    Assert.True(
                        speed <= first[thing].Speed * 1.1f + 1,
                        $"Firing {i} of {number} sent off the {thing} at {speed}, the first at {first[thing].Speed}."
                    );
                    Assert.True(
                        size <= first[thing].Size * 1.01f,
                        $"In firing {i} of {number} the {thing} grew to {size}, in the first to {first[thing].Size}."
                    );
                }
            }
            Assert.Equal(things, Count(stage.World));
        }
    }

    /// <summary>Of whatever size he is, also if that changes meanwhile, if another ability cuts in, or if he dies.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Cut_short_an_ability_leaves_its_owner_and_the_weapon_as_they_were(string name)
    {
        for (var limb = 0; limb < 3; limb++)
        {
            using var stage = new Stage(name, limb);
            var before = State(stage.Owner);
            for (var number = 0; number < stage.Weapon.PowerCount; number++)
                foreach (
                    var (steps, grows, again) in ((int, bool, bool)[])
                        [(1, false, false), (12, true, false), (40, false, true), (70, true, true)]
                )
                {
                    var growth = new Changes();
                    stage.Fire(number, new Vector2(0.8f, -0.6f));
                    stage.World.Play(steps * 0.01f);
                    if (grows)
                        stage.Owner.Health.Grow(growth);
                    if (again)
                        stage.Fire((number + 1) % stage.Weapon.PowerCount, new Vector2(-0.8f, 0.6f));
                    stage.World.Play(steps * 0.01f);
                    stage.Weapon.Enabled = false;
                    growth.End();
                    Assert.Equal(before, State(stage.Owner));
                    stage.Weapon.Enabled = true;
                }
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Fired_at_the_ground_it_does_not_fling_its_owner_into_the_sky(string name)
    {
        foreach (var aim in (Vector2[])[new(0, -1), new(0.7f, -0.7f), new(-0.9f, -0.4f)])
        {
            using var stage = new Stage(name);
            for (var number = 0; number < stage.Weapon.PowerCount; number++)
            {
                stage.Fire(number, aim);
                for (var step = 0; step < 100; step++)
                {
                    stage.World.Frame(0.02f);
                    Assert.InRange(stage.Owner.Chest.Position.Y, 0, 18);
                }
            }
        }
    }

    /// <summary>A speed would make a belt of it, which throws off whoever stands on it.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void What_weapons_smash_but_nobody_moves_gets_no_speed_from_it(string name)
    {
        using var stage = new Stage(name);
        var stone = new Body { Kind = BodyKind.Kinematic };
        stage.World.Spawn(new SceneObject("Stone", Layer.Loose, new(6, 4), tag: Tags.Ground) { new Box(2, 8), stone });
        for (var number = 0; number < stage.Weapon.PowerCount; number++)
        {
            stage.Owner.Push(Vector2.UnitX);
            stage.World.Play(0.3f);
            stage.Owner.Push(Vector2.Zero);
            stage.Fire(number, Vector2.UnitX);
            stage.World.Play(1);
            Assert.Equal(Vector2.Zero, stone.Velocity);
        }
    }

    /// <summary>A vehicle is ground, too: it would throw off all who stand on it.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void On_a_vehicle_its_tricks_leave_that_where_it_is(string name)
    {
        foreach (var aim in (Vector2[])[new(1, 0.1f), new(-0.7f, -0.7f)])
        {
            using var stage = new Stage(name);
            var place = new Vector2(-300, 0.5f);
            var vehicle = stage.World.Spawn(
                new SceneObject("Vehicle", Layer.Ground, place, tag: Tags.Ground)
                {
                    new Body { Mass = 80 },
                    new Box(40, 1) { Friction = 0.2f },
                }
            );
            stage.Owner.Object.Carry(place + new Vector2(8, 0.5f));
            stage.World.Play(0.5f);
            for (var number = 0; number < stage.Weapon.PowerCount; number++)
            {
                stage.Fire(number, aim);
                stage.World.Play(1.5f);
                Assert.True(Vector2.Distance(place, vehicle.Position) < 0.5f, $"{number} aimed at {aim}: {vehicle.Position}");
            }
        }
    }

    /// <summary>Its bodies are led and its touches played, as on another device; it has another chance there, so whatever it decides by itself comes out otherwise.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void A_copy_that_is_told_what_its_owner_does_shows_the_same(string name)
    {
        using var stage = new Stage(name, enemy: 5);
        using var mirror = new Stage(name, world: 99, elsewhere: true, enemy: 5);
        var (told, late) = (new Queue<(int Due, Action Act)>(), new Random(5));
        var (now, due, runs) = (0, 0, 0);
        var sent = new int[stage.Weapon.Things.Count];
        stage.Weapon.Told.Add(deed =>
        {
            if (deed.What == DeedKind.Send)
                sent[deed.Number]++;
            else
                runs++;
            Tell(() => mirror.Do(deed));
        });
        stage.Leader.Felt.Add(touch => Tell(() => mirror.Leader.Play(touch)));
        var shown = Array.ConvertAll([stage, mirror], one => one.Weapon.Things.Select(thing => thing.With(new Counter())).ToArray());
        var ran = new int[stage.Weapon.Abilities.Count];
        for (; now < 2600; now++)
        {
            // A push of 60 steps now and then, and a moment for the ability.
            var stick =
                now < 2300 && now % 120 < 60 ? new Vector2(now % 240 < 120 ? 0.9f : -0.7f, now % 360 < 120 ? 0.1f : 0.6f) : Vector2.Zero;
            stage.Owner.Push(stick);
            mirror.Owner.Push(stick);
            stage.World.Frame(0.02f);
            while (told.TryPeek(out var next) && next.Due <= now)
                told.Dequeue().Act();
            for (var thing = 0; thing < stage.Numbers; thing++)
                mirror.Leader.Follow(stage.Leader, thing);
            mirror.World.Frame(0.02f);
            for (var i = 0; i < ran.Length; i++)
                ran[i] += (stage.Weapon.Abilities[i].Enabled ? 1 : 0) - (mirror.Weapon.Abilities[i].Enabled ? 1 : 0);
        }
        Assert.Equal(shown[0].Select(thing => thing.ToString()), shown[1].Select(thing => thing.ToString()));
        Assert.All(ran, difference => Assert.InRange(Math.Abs(difference), 0, Late * runs));
        Assert.Equal(stage.Weapon.Object.Scale.X, mirror.Weapon.Object.Scale.X, 0.01f);
        // What does not go with the weapon comes in by one door.
        Assert.All(
            shown[0].Zip(sent),
            one => Assert.True(one.First.Object.Parent != null || one.First.Times == one.Second, $"{one.First}, but sent {one.Second}")
        );

        void Tell(Action act) => told.Enqueue((due = Math.Max(due, now + late.Range(0, Late)), act));
    }

    /// <summary>All that an ability may borrow, of the fighter and of what he carries. How far knees bend changes with every stride.</summary>
    private static string[] State(Fighter owner) =>
        [
            FormattableString.Invariant($"{owner.HandSpeed:0.##} {owner.HasExtraGravity} {owner.MayDive} {owner.Health.DamageTaken:0.##}"),
            .. from part in owner.Object.Tree()
            where part.GetAbove<Effect>() == null && part.Get<Swell>() == null
            let parts = part
                .Components.Where(one => one.Enabled && one is (Joint or Collider or BodyBalance or Stride or Footing or JumpAndShield))
                .Select(one => one.GetType().Name)
            select FormattableString.Invariant(
                $"{part.Name} {part.Layer} {part.Scale.X:0.##} {string.Join(',', parts)} {Figures(part.Get<Body>())} {Figures(part.Get<WeaponDamage>())} {string.Join(',', part.GetAll<Hinge>().Where(joint => joint.Enabled && owner.Strides.All(leg => leg.Knee != joint)).Select(Figures))}"
            ),
        ];

    private static string Figures(Body? body) =>
        body == null
            ? ""
            : FormattableString.Invariant(
                $"{body.Held} mass {body.Mass:0.###} gravity {body.Gravity:0.##} drag {body.Drag:0.##} {body.AngularDrag:0.##}"
            );

    private static string Figures(WeaponDamage? piece) =>
        piece == null
            ? ""
            : FormattableString.Invariant(
                $"hurts {piece.Damage:0.###} pushes {piece.WeaponPush:0.#} {piece.HeadPush:0.#} {piece.LimbPush:0.#} {piece.SmallLimbPush:0.#}"
            );

    private static string Figures(Hinge joint) =>
        FormattableString.Invariant(
            $"bends {joint.Limited} {joint.Min:0} {joint.Max:0} at {joint.Anchor.Y:0.##} {joint.OtherAnchor?.Y:0.##}"
        );

    /// <summary>What one firing shows, how fast each starts and how large it gets.</summary>
    private static Dictionary<SceneObject, (float Speed, float Size)> Watch(Stage stage, int number)
    {
        foreach (var part in stage.Owner.Object.GetAllBelow<Body>())
            part.Velocity = Vector2.Zero;
        // What stays for long is no part of the next firing.
        foreach (var thing in stage.Weapon.Things.Where(thing => thing.Parent == null))
            thing.Active = false;
        stage.Fire(number, new Vector2(0.8f, 0.6f));
        var effects = stage.Weapon.Things.Select(thing => (Thing: thing, Body: thing.Get<Body>(), Parts: thing.Tree().ToArray())).ToArray();
        var shown = new Dictionary<SceneObject, (float Speed, float Size)>();
        var busy = true;
        for (var step = 0; busy && step < 250; step++)
        {
            busy = stage.Weapon.Abilities.Any(ability => ability.Enabled);
            foreach (var (thing, body, parts) in effects)
                if (thing.ActiveInTree)
                {
                    busy = true;
                    shown.TryAdd(thing, (body?.Velocity.Length() ?? 0, 0));
                    shown[thing] = shown[thing] with { Size = Math.Max(shown[thing].Size, parts.Max(part => part.Scale.X)) };
                }
            stage.World.Frame(0.02f);
        }
        return shown;
    }

    private static int Count(World world) => world.Roots().Sum(root => root.Tree().Count());

    /// <summary>A fighter with the weapon on plain ground, and an enemy, usually far away.</summary>
    private sealed class Stage : IDisposable
    {
        private readonly World.Visit visit;

        public Stage(string name, int limb = 0, ulong world = 1, bool elsewhere = false, float enemy = 300)
        {
            World = BrivoGame.Create(world);
            visit = World.Enter();
            World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
            Brawl.Here.Rules = new() { HasOtherTricks = name.EndsWith(Networked) };
            var ground = World.Spawn(new SceneObject("Ground", Layer.Ground, new(0, -3), tag: Tags.Ground) { new Box(2000, 6) });
            Owner = Fighter(0, 0);
            Weapon = Brivo.Weapons.Weapon.Find(name.Replace(Networked, ""))!.GiveTo(Owner, limb, seed: 2);
            Leader = new(World);
            foreach (var thing in (SceneObject[])[ground, Owner.Object, Fighter(1, enemy).Object, .. Weapon.Things])
                Leader.Add(Numbers++, thing);
            World.Play(0.5f);

            Fighter Fighter(int slot, float x)
            {
                var body = FighterTemplate.Build(slot);
                body.Elsewhere = elsewhere;
                var health = World.Spawn(body, new Vector2(x, FighterTemplate.HipHeight)).Need<Health>();
                health.Fighter.JoinTeam(slot, 0);
                return health.Fighter;
            }
        }

        public World World { get; }

        public WorldLink Leader { get; }

        /// <summary>How many things the leader knows.</summary>
        public int Numbers { get; private set; }

        public Fighter Owner { get; }

        public HeldWeapon Weapon { get; }

        public void Fire(int number, Vector2 aim) => Do(new(DeedKind.Fire, number, Way: aim, Seed: 7));

        public void Do(Deed deed)
        {
            using var here = World.Enter();
            Weapon.Do(deed);
        }

        public void Dispose()
        {
            visit.Dispose();
            World.Dispose();
        }
    }

    /// <summary>Counts how often something is shown.</summary>
    private sealed class Counter : Component
    {
        public int Times { get; private set; }

        public override string ToString() => $"{Object.Name} {Times}";

        protected internal override void OnEnable() => Times++;
    }
}
