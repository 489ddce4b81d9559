namespace Brivo.Weapons;

/// <summary>Stops the archer where he is, even in the air, and looses arrow after arrow along the aim.</summary>
public sealed class BowVolley : Ability
{
    private const int StepsPerShot = 15;

    private HeldBow bow = null!;
    private SceneObject breath = null!;

    protected override void Make()
    {
        bow = (HeldBow)Weapon;
        breath = Make(Bow.Breath(), Owner.Chest, Owner.Chest.Object);
    }

    protected override void Begin()
    {
        Play(Bow.Volley, 0.7f);
        breath.Active = true;
        bow.VolleyPace = StepsPerShot;
        bow.LetMove(false);
        bow.Loose();
    }

    protected override void Step()
    {
        if (Elapsed % StepsPerShot == 0)
            bow.Loose();
    }

    protected override void End()
    {
        bow.VolleyPace = 0;
        bow.LetMove(true);
    }
}
