using Brivo.Arena;

namespace Brivo.Editor;

/// <summary>What the buttons beside a selection do with it. Afterwards it can be pulled about at once.</summary>
public sealed partial class MapEditor
{
    private const float UnitsAside = 5,
        DegreesPerTurn = 15;

    /// <summary>Doubles what is selected, a little to the right.</summary>
    public void CopySelection()
    {
        TakeTool(SelectTool);
        if (Draft.SelectedPlaces.Count == 0)
            return;
        Play(EditorSounds.PlaceEnds);
        var copies = Draft.Selection.Select(tile => tile.Moved(new(UnitsAside, 0))).ToArray();
        Draft.Try(new(Draft.Level.Tiles.AddRange(copies)), Enumerable.Range(Draft.Level.Tiles.Length, copies.Length));
        Keep();
    }

    /// <summary>Mirrors it left to right.</summary>
    public void FlipX() => Flip(new(-1, 1), tile => 180 - tile.Rotation);

    /// <summary>Mirrors it top to bottom.</summary>
    public void FlipY() => Flip(new(1, -1), tile => -tile.Rotation);

    public void TurnLeft() => Rotate(DegreesPerTurn);

    public void TurnRight() => Rotate(-DegreesPerTurn);

    public void Erase()
    {
        if (Draft.SelectedPlaces.Count > 0)
        {
            Play(EditorSounds.Erase);
            var gone = Draft.SelectedPlaces.ToHashSet();
            Draft.Try(new([.. Draft.Level.Tiles.Where((_, place) => !gone.Contains(place))]));
            Keep();
        }
        TakeTool(SelectTool);
    }

    public void SelectAll()
    {
        TakeTool(SelectTool);
        Draft.Select(Enumerable.Range(0, Draft.Level.Tiles.Length).Where(place => !Draft.Level.Tiles[place].Kind.IsSetting));
    }

    private void Flip(Vector2 side, Func<TileData, float> turn)
    {
        TakeTool(SelectTool);
        Play(EditorSounds.Flip);
        var middle = SelectionMiddle;
        // The turn alone would leave what has an up and a down standing on its head.
        Draft.Change(tile =>
            tile with
            {
                Position = middle + side * (tile.Position - middle),
                Rotation = TileData.Wrap(turn(tile)),
                Scale = tile.Scale * new Vector2(1, -1),
            }
        );
        Keep();
    }

    private void Rotate(float degrees)
    {
        TakeTool(SelectTool);
        Play(EditorSounds.Zoom, 0.5f);
        var middle = SelectionMiddle;
        Draft.Change(tile => tile.Turned(middle, degrees));
        Keep();
    }
}
