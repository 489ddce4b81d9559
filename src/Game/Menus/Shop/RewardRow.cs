using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Coins for adverts, each with its own wait.</summary>
public sealed class RewardRow : Component
{
    private readonly MenuManager menu;

    public RewardRow(MenuManager menu)
    {
        this.menu = menu;
        _ = new SceneObject("Rewards") { this, new Place(), new Row { Gap = 16 } };
    }

    protected override void OnCreate()
    {
        foreach (var reward in TimedReward.All(GameManager.instance))
            Object.Add(new RewardCard(menu, reward).Object);
    }
}
