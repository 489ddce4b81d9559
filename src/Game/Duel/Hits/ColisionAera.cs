namespace Brivo.Duel;

/// <summary>The damage of an area: a blast, a field or a danger of the arena.</summary>
public sealed class ColisionAera : Component
{
    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float DAMAGE { get; set; }

    /// <summary>Steps until it can hurt again.</summary>
    public int time { get; set; }

    /// <summary>Steps that it rests after a hit.</summary>
    public int DefaultTime { get; set; } = 30;

    // The teams that it hurts; none of them means everybody.
    public bool ContactBlue { get; set; }

    public bool ContactRed { get; set; }

    public bool ContactGreen { get; set; }

    public bool ContactPurple { get; set; }

    /// <summary>Reaches also the parts that pass through everything.</summary>
    public bool perceInvicible { get; set; }

    public bool Sound { get; set; }

    public Clip? ColSound1 { get; set; }

    public Clip? ColSound2 { get; set; }

    public Clip? ColSound3 { get; set; }

    /// <summary>Keeps <see cref="collidObj"/> on while it rests.</summary>
    public bool RemoveCollider { get; set; }

    /// <summary>The area's own collider.</summary>
    public Collider? collidObj { get; set; }

    /// <summary>Makes it ready to hurt again.</summary>
    public void enabscript()
    {
    }
}
