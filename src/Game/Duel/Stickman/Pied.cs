namespace Brivo.Duel;

/// <summary>Lifts the body while the foot stands on the ground.</summary>
public sealed class Pied : Component
{
    /// <summary>The body that is lifted.</summary>
    public Body rg = null!;

    /// <summary>The foot itself.</summary>
    public Body rgPied = null!;

    public PlayerDirection DirectionJoueur = null!;

    /// <summary>Speed of the lift, in units a second.</summary>
    public Vector2 jump;

    /// <summary>Is lifting.</summary>
    public bool haut;

    public float puissanceJump;
}
