using Brivo.Arena;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>The colours of the sky, the kind of sea, and how high the fighters start. It stands in the palette's place, so that all of it is seen. Colours change at once, and last only once they are taken.</summary>
public sealed class SurroundingsPanel : Component
{
    private const float StartStep = 10,
        LowestStart = -6;

    private readonly MapEditor editor;
    private readonly Slider red,
        green,
        blue;
    private readonly SceneObject settings,
        upperButton,
        lowerButton;
    private readonly Slab[] seaSlabs = new Slab[LevelSea.SeaColours.Length];
    private (Color Top, Color Bottom) edited;
    private bool editsUpper = true;

    public SurroundingsPanel(MapEditor editor)
    {
        this.editor = editor;
        var picker = new ColourPicker();
        picker.Taken.Add(Take);
        _ = new SceneObject("Surroundings")
        {
            this,
            new Place(),
            new Slab(Hue.Night, 28) { Solid = true },
            new SceneObject("Settings")
            {
                new Place(),
                new Fold { Gap = 22 },
                Across(
                    22,
                    Down(
                        10,
                        Across(
                            10,
                            SmallButton(Hue.Purple, EditorTexts.Upper, () => EditSky(true)).Sized(132, 56).As(out upperButton),
                            SmallButton(Hue.Purple, EditorTexts.Lower, () => EditSky(false)).Sized(132, 56).As(out lowerButton)
                        ),
                        new SceneObject("Colours") { new Place(270, 84), picker }
                    ),
                    Down(12, Channel(Hue.Red, out red), Channel(Hue.Green, out green), Channel(Hue.Blue, out blue))
                ),
                Across(
                    22,
                    Down(
                        10,
                        Across(8, Enumerable.Range(0, LevelSea.SeaColours.Length).Select(Water)),
                        Across(
                            12,
                            RoundButton("icon-down", LowerStart),
                            Text(EditorTexts.Start, Words(22)),
                            RoundButton("icon-up", () => Move(StartStep))
                        )
                    ),
                    SmallButton(Hue.Green, EditorTexts.Apply, ApplyColours).Sized(170, 84)
                ),
            }
                .At(Anchor.Bottom, 0, 30)
                .As(out settings),
            Banner(Hue.Teal, EditorTexts.Surroundings, 320).At(Anchor.Top, 0, 38),
            RoundButton("icon-close", () => PutAway(), Hue.Red).At(Anchor.TopRight, 18, 18).Back(),
        }.Hidden();
        editor.Draft.Stepped.Add(ShowKept);
    }

    /// <summary>As it is seen: with colours that are still being chosen.</summary>
    public (Color Top, Color Bottom) Sky => Object.Active ? edited : editor.Draft.Level.Sky;

    /// <summary>Opens it, or puts it away.</summary>
    public void OpenOrClose()
    {
        if (PutAway())
            return;
        Object.Active = true;
        ShowKept();
    }

    /// <summary>Closes it without taking its colours.</summary>
    /// <returns>Whether it was open.</returns>
    public bool PutAway()
    {
        var open = Object.Active;
        Object.Active = false;
        return open;
    }

    public void ApplyColours()
    {
        editor.Draft.Try(editor.Draft.Level.WithSky(edited.Top, edited.Bottom));
        editor.Keep();
        PutAway();
    }

    /// <summary>Whoever saves or leaves while he chooses colours means those that he sees.</summary>
    public void TakeSeen()
    {
        if (Sky != editor.Draft.Level.Sky)
            ApplyColours();
    }

    /// <summary>The sea may change by undo, too.</summary>
    protected override void OnFrame()
    {
        Object.Need<Place>().Size = settings.Need<Place>().Size + new Vector2(56, 86);
        for (var kind = 0; kind < seaSlabs.Length; kind++)
            seaSlabs[kind].Hue = kind == editor.Draft.Level.Water ? Hue.Green : Hue.Purple;
    }

    /// <summary>Puts the level's own colours in place of those that weren't taken.</summary>
    private void ShowKept()
    {
        edited = editor.Draft.Level.Sky;
        EditSky(editsUpper);
    }

    private void EditSky(bool top)
    {
        editsUpper = top;
        upperButton.Need<Slab>().Hue = top ? Hue.Green : Hue.Purple;
        lowerButton.Need<Slab>().Hue = top ? Hue.Purple : Hue.Green;
        Show(top ? edited.Top : edited.Bottom);
    }

    private void Show(Color colour)
    {
        red.Show(colour.R / 255f);
        green.Show(colour.G / 255f);
        blue.Show(colour.B / 255f);
    }

    private void Take(Color colour)
    {
        edited = editsUpper ? (colour, edited.Bottom) : (edited.Top, colour);
        Show(colour);
    }

    private SceneObject Channel(Hue hue, out Slider slider)
    {
        var made = slider = new Slider();
        made.Changed.Add(_ => Take(new(red.Value, green.Value, blue.Value)));
        return new("Channel") { new Place(200, 40), made, new SliderFace(hue) };
    }

    private SceneObject Water(int kind)
    {
        var face = seaSlabs[kind] = new(Hue.Purple, 14, 0.5f);
        return new($"Sea {kind + 1}")
        {
            new Place(78, 58),
            Click(() => ChooseWater(kind)),
            face,
            face.Content(new SceneObject("Colour") { Place.Fill(6), new Plate(LevelSea.SeaColours[kind].Crest, 8) }),
        };
    }

    private void ChooseWater(int kind)
    {
        editor.Draft.Try(editor.Draft.Level.WithWater(kind));
        editor.Keep();
    }

    private void LowerStart()
    {
        if (editor.Draft.Level.Spawn.Y > LowestStart)
            Move(-StartStep);
    }

    private void Move(float up)
    {
        editor.Draft.Try(editor.Draft.Level.WithSpawn(editor.Draft.Level.Spawn + new Vector2(0, up)));
        editor.Keep();
    }
}
