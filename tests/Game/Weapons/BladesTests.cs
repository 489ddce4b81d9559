using Brivo.Fighters;
using Brivo.Sound;
using Brivo.Tests.Game.Fighters;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Weapons;

public sealed class BladesTests
{
    /// <summary>The enemy stands at 8: between the hand and a blade that is thrown to 12, and beyond one that flies up.</summary>
    [Theory]
    [InlineData(1, 0.3f, true)]
    [InlineData(-1, 0.3f, false)]
    public void Lightning_waits_for_a_throw_and_strikes_only_who_is_between_the_blades(float x, float y, bool strikes)
    {
        using var fight = new Fight(0, 1);
        fight.World.Spawn(new SceneObject("Sounds") { new SoundSource(), new SoundEffects() });
        var blades = (HeldBlades)Weapon.Find("blades")!.GiveTo(fight.Fighters[0].Fighter);
        var bolt = blades.Things.Single(thing => thing.Name == "Bolt");
        fight.World.Play(6);
        Assert.False(bolt.Active);
        // Only the lightning is to hurt.
        foreach (var piece in blades.HurtingPieces)
            piece.Damage = 0;
        fight.Fire(fight.Fighters[0], new(x, y));
        fight.World.Play(0.1f);
        Assert.True(bolt.Active);
        fight.World.Play(1.2f);
        Assert.False(bolt.Active);
        Assert.Equal(strikes, fight.Fighters[1].Amount < 1);
    }
}
