using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using Solver = nkast.Aether.Physics2D.Dynamics.World;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Brivo.Bench;

/// <summary>The same ragdolls on the solver alone: what the runtime is measured against.</summary>
internal sealed class BareRagdollPit
{
    private readonly Solver solver = new(new Vector2(0, -9.81f));
    private SolverIterations iterations = new()
    {
        VelocityIterations = 8,
        PositionIterations = 3,
        TOIVelocityIterations = 8,
        TOIPositionIterations = 20,
        AutoClearForces = true,
    };

    public BareRagdollPit(int count)
    {
        foreach (var (size, at) in RagdollPit.Walls)
            solver.CreateRectangle(size.X, size.Y, 1, at).FixtureList[0].Friction = 0.4f;
        for (var i = 0; i < count; i++)
            Add(RagdollPit.PlaceOf(i));
    }

    public void Step()
    {
        solver.Step(0.01f, ref iterations);
        solver.Step(0.01f, ref iterations);
    }

    public void Kick(Vector2 velocity)
    {
        foreach (var body in solver.BodyList)
            body.LinearVelocity += velocity;
    }

    private void Add(Vector2 place)
    {
        var limbs = new Dictionary<string, SolverBody>();
        foreach (var limb in BareRagdoll.Limbs)
        {
            var body = solver.CreateBody(place + limb.At, 0, BodyType.Dynamic);
            var fixture =
                limb.Size.Y == 0
                    ? body.CreateCircle(limb.Size.X, limb.Mass / (MathF.PI * limb.Size.X * limb.Size.X))
                    : body.CreateRectangle(limb.Size.X, limb.Size.Y, limb.Mass / (limb.Size.X * limb.Size.Y), Vector2.Zero);
            fixture.Friction = 0.4f;
            fixture.CollisionCategories = Category.Cat2;
            fixture.CollidesWith = Category.All & ~Category.Cat2;
            body.SleepingAllowed = false;
            body.AngularDamping = 0.05f;
            limbs[limb.Name] = body;
            if (limb.Carrier == null)
                continue;
            var carrierAt = BareRagdoll.Limbs.First(other => other.Name == limb.Carrier).At;
            var swing = MathHelper.ToRadians(limb.Swing);
            var hinge = new RevoluteJoint(body, limbs[limb.Carrier], limb.Pin - limb.At, limb.Pin - carrierAt)
            {
                LimitEnabled = limb.Swing > 0,
            };
            hinge.SetLimits(-swing, swing);
            solver.Add(hinge);
        }
    }
}
