using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BladesTests
{
    /// <summary>The enemy stands at 8: between the hand and a blade that is thrown to 12, and not with one that flies the other way.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void Lightning_waits_for_a_throw_and_strikes_only_who_is_between_the_blades(float side, bool strikes)
    {
        using var fight = new Fight(0, 1);
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        var blades = (HeldBlades)Weapon.Find("blades")!.GiveTo(fight.Fighters[0].Fighter);
        var bolt = blades.Things.Single(thing => thing.Name == "Bolt");
        var sign = blades.Things.Single(thing => thing.Name == "Sign");
        fight.World.Play(1);
        Assert.True(sign.Active);
        Assert.InRange(sign.Need<Sprite>().Tint.B, 1, 60);
        fight.World.Play(5);
        Assert.Equal(Blades.Spark, sign.Need<Sprite>().Tint);
        Assert.False(bolt.Active);
        // Only the lightning is to strike him.
        foreach (var shape in blades.Object.GetAllBelow<Polygon>())
            shape.Object.Layer = Layer.Passing;
        fight.Fire(fight.Fighters[0], new(side, 0.1f));
        fight.World.Play(0.1f);
        Assert.True(bolt.Active);
        // In a pause it stands still.
        fight.World.Time.Scale = 0;
        var kinks = bolt.Need<Line>().Points.ToArray();
        fight.World.Frame(0.02f);
        Assert.Equal(kinks, bolt.Need<Line>().Points);
        fight.World.Time.Scale = 1;
        fight.World.Play(1.2f);
        Assert.False(bolt.Active);
        Assert.Equal(strikes, fight.Fighters[1].Amount < 1);
    }

    [Fact]
    public void A_blade_that_hangs_on_somebody_near_is_back_within_two_seconds()
    {
        using var fight = new Fight(0, 1);
        var owner = fight.Fighters[0];
        var blades = (HeldBlades)Weapon.Find("blades")!.GiveTo(owner.Fighter);
        fight.World.Play(3);
        fight.Fire(owner, new(1, 0.1f));
        Assert.True(blades.Away);
        for (var i = 0; i < 100 && blades.Away; i++)
        {
            blades.Body!.Position = blades.HoldingLimb.Position + new Vector2(2.5f, 0);
            fight.World.Frame(0.02f);
        }
        Assert.False(blades.Away);
    }
}
