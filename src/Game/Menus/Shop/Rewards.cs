using Brivo.Kit;
using Brivo.Profile;

namespace Brivo.Menus;

/// <summary>Coins for adverts, each with its own wait.</summary>
public sealed class Rewards : Component
{
    private readonly Menu menu;

    public Rewards(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Rewards") { this, new Place(), new CardGrid(330, 226) };
    }

    protected override void OnCreate()
    {
        foreach (var reward in menu.Rewards)
            Object.Add(new RewardCard(menu, reward).Object);
    }
}
