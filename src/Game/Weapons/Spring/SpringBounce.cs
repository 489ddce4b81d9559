using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Winds the spring up: for a while it throws off whatever it touches, and its owner off the ground.</summary>
public sealed class SpringBounce : Ability
{
    private SceneObject sparks = null!;

    protected override void Make() =>
        sparks = Make(
            new("Sparks")
            {
                new Particles("ray")
                {
                    Rate = 40,
                    Radius = 0.6f,
                    Speed = (2, 6),
                    Life = (0.15f, 0.3f),
                    Size = (0.3f, 0.6f),
                    Aligned = true,
                    Order = 4,
                },
                new TeamTint(),
            },
            Weapon.Body!,
            Weapon.Object.Find("Head")
        );

    protected override void Begin()
    {
        Play(Spring.Charge);
        sparks.Active = true;
        PutInAction(Weapon.Object);
        Changes.Set(Trait.On, Weapon.Object.Need<SpringBumper>(), true);
        Changes.Set(Trait.Tint, Weapon.ReadySprite!, Weapon.Data.ReadyColours[0]);
    }

    protected override void End() => sparks.Active = false;
}
