using System.Collections;

namespace Brivo.Arena;

/// <summary>A heavy press: it rises, comes down again, and kills what is under it in the last moments of the way.</summary>
public sealed class PressCrush : Component
{
    /// <summary>The kill box under the press.</summary>
    public required SceneObject endGame { get; init; }

    protected override void OnStart() => CrusherGoingUp();

    private void CrusherGoingUp()
    {
        endGame.Need<Box>().Enabled = false;
        Object.TravelLocalYTo(19.33f, 12).After(25).Ease(Ease.InCubic).Then(Crushing);
    }

    private void Crushing()
    {
        Run(ReenableKillBox());
        Object.TravelLocalYTo(-0.92f, 12).After(2).Ease(Ease.InCubic).Then(CrusherGoingUp);
    }

    private IEnumerator ReenableKillBox()
    {
        yield return Wait.Seconds(12);
        endGame.Need<Box>().Enabled = true;
    }
}
