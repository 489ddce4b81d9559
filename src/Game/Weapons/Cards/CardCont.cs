namespace Brivo.Weapons;

/// <summary>Holds the cards, the next one in front; it is missing while the next is drawn.</summary>
public sealed class CardCont : WEAPON_CLASS
{
    private static readonly string[] faces = ["card-burst", "card-bond", "card-swap"];

    public required SceneObject Front { get; init; }

    protected override void ShowReady()
    {
        Front.Need<Sprite>().Drawing = faces[AbilityActive];
        Front.Active = true;
    }

    protected override void ShowCooling() => Front.Active = false;
}
