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

    /// <summary>Makes the lift stronger.</summary>
    public float puissanceJump;

    /// <summary>Steps since the lift began.</summary>
    public int TimeControll;

    protected override void OnStep()
    {
        if (haut)
            rg.MoveTo(rg.Position + jump * World.Time.Step);
        if (++TimeControll > 100)
            haut = false;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        switch (contact.Other.Object.Tag)
        {
            case Tags.Ground:
                Lift(puissanceJump + 5.5f, 0);
                break;
            case Tags.SpringGround:
                Lift(25, 85);
                break;
        }
    }

    protected override void OnContactEnd(in Contact contact)
    {
        haut = false;
        if (contact.Other.Object.Tag is Tags.Ground or Tags.SpringGround)
            DirectionJoueur.ColTime = PlayerDirection.GroundTime;
    }

    private void Lift(float speed, int time)
    {
        haut = true;
        jump.Y = speed;
        TimeControll = time;
        DirectionJoueur.ColTime = PlayerDirection.GroundTime;
    }
}
