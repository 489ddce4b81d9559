using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Takes the platforms of an arena away in the course of a match, group by group: each is flattened, then gone.</summary>
public sealed class VanishingPlatforms : Component
{
    /// <summary>Groups between which there is no rest.</summary>
    private const int Tier = 3;

    private const float SecondsToRest = 5,
        SecondsToFlatten = 4;

    /// <summary>In the order in which they go.</summary>
    public required SceneObject[][] Groups { get; init; }

    /// <summary>Those that go after them in the duel on two devices.</summary>
    public SceneObject[][] LastGroups { get; init; } = [];

    protected override void OnStart() => Shrink(0, Brawl.Here.Rules.HasOtherTricks ? [.. Groups, .. LastGroups] : Groups);

    private static void Shrink(int number, SceneObject[][] groups)
    {
        if (number == groups.Length)
            return;
        var (group, wait) = (groups[number], number % Tier == 0 ? SecondsToRest : 0);
        foreach (var platform in group)
        {
            platform.ScaleYTo(0.375f, SecondsToFlatten).After(wait).Ease(Ease.InOutCubic);
            platform
                .ScaleXTo(0, 1)
                .After(wait + SecondsToFlatten)
                .Ease(Ease.InOutCubic)
                .Then(() =>
                {
                    platform.Active = false;
                    if (platform == group[^1])
                        Shrink(number + 1, groups);
                });
        }
    }
}
