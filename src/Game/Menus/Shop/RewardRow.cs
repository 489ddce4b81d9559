using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Coins for adverts, each with its own wait.</summary>
public sealed class RewardRow : Component
{
    private readonly Menu menu;
    private readonly Grid cards = new(4, 256, 290) { Gap = 16 };

    public RewardRow(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Rewards") { this, new Place(), cards };
    }

    protected override void OnCreate()
    {
        foreach (var reward in menu.Rewards)
            Object.Add(new RewardCard(menu, reward).Object);
    }

    protected override void OnFrame() => cards.Columns = World.Pages.Tall ? 2 : 4;
}
