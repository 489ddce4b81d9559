namespace Brivo.Fighters;

/// <summary>Frees a stickman that is wedged into the ground: lifts all of it, and lets it through for one step. Whoever just lies there, limp, stunned or dead, stays.</summary>
public sealed class GroundRescue : Component
{
    /// <summary>The first by which he gets clear of everything, so that he comes through a roof only where there is no room below it.</summary>
    private static readonly float[] Lifts = [6, 5, 4, 3, 7, 8, 9, 10];

    /// <summary>From his feet to his head, and across.</summary>
    private static readonly Vector2 Room = new(1, 5);

    private readonly List<Collider> switchedOff = [];

    /// <summary>Grows with each touch of the ground, and goes down step by step.</summary>
    private int pressure;

    /// <summary>Steps since it came: whoever is put into the ground is freed soon, but only once.</summary>
    private int age;

    public required Fighter Fighter { get; init; }

    private SceneObject WholeBody => Fighter.Object;

    protected override void OnEnable() => pressure = 0;

    protected override void OnStep()
    {
        age++;
        if (switchedOff.Count > 0)
        {
            SwitchOn();
            return;
        }
        if (pressure < 1)
            return;
        if (pressure > 150 || pressure > 10 && age < 50)
            Free();
        pressure--;
    }

    protected override void OnContactBegin(in Contact contact) => Feel(contact);

    protected override void OnContactStay(in Contact contact) => Feel(contact);

    private void Feel(in Contact contact)
    {
        var ground = contact.Other.Object;
        if (ground.Tag == Tags.Ground && ground.Layer == Layer.Ground && Fighter is { Enabled: true, IsDiving: false })
            pressure += 2;
    }

    private void Free()
    {
        age = 100;
        var lift = FindLift();
        foreach (var collider in WholeBody.GetAllBelow<Collider>())
            if (collider.Enabled && collider.Object.Get<Lifetime>() == null)
            {
                collider.Enabled = false;
                switchedOff.Add(collider);
            }
        foreach (var body in WholeBody.GetAllBelow<Body>())
            if (body.Object.Get<Lifetime>() == null)
                body.Position += new Vector2(0, lift);
    }

    /// <summary>Clear of what is over him: with a board through him he would hang in that by his neck.</summary>
    private float FindLift()
    {
        var size = Room * WholeBody.Scale;
        foreach (var lift in Lifts)
            if (World.Physics.InBox(Fighter.Belly.Position + new Vector2(0, lift), size, mask: Layer.Mask(Layer.Ground)).Count == 0)
                return lift;
        return Lifts[0];
    }

    private void SwitchOn()
    {
        foreach (var collider in switchedOff)
            collider.Enabled = true;
        switchedOff.Clear();
        pressure = 0;
    }
}
