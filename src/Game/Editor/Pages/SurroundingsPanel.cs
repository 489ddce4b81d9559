using Brivo.Arena;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>The colours of the sky, the kind of sea, and how high the fighters start. Colours are seen at once, and last only once they are taken.</summary>
public sealed class SurroundingsPanel : Component
{
    private const float Step = 10, Lowest = -6;

    private readonly EditorManag editor;
    private readonly Slider r, g, b;
    private readonly SceneObject topTog, botTog;
    private readonly Slab[] waterSelect = new Slab[backgroundMapEdit.Kinds];
    private (Color Top, Color Bottom) edited;
    private bool top_bot = true;

    public SurroundingsPanel(EditorManag editor)
    {
        this.editor = editor;
        var picker = new Colorpickertest2();
        picker.Taken.Add(Take);
        _ = new SceneObject("Surroundings")
        {
            this, new Place { Size = new(690, 400) }, new Slab(Hue.Night, 28) { Solid = true },
            Banner(Hue.Teal, EditorTexts.Surroundings, 320).At(Anchor.Top, 0, 36),
            Down(16,
                Across(10, SmallButton(Hue.Purple, EditorTexts.Upper, () => changeTopBotCol(true)).Sized(165, 56).As(out topTog), SmallButton(Hue.Purple, EditorTexts.Lower, () => changeTopBotCol(false)).Sized(165, 56).As(out botTog)),
                new SceneObject("Colours") { new Place { Size = new(332, 96) }, picker },
                Channel(Hue.Red, out r), Channel(Hue.Green, out g), Channel(Hue.Blue, out b)).At(Anchor.Left, 28, -10),
            Down(20,
                SmallButton(Hue.Green, EditorTexts.Apply, ApplyColor).Sized(270, 70),
                Text(EditorTexts.Sea, Words(21)),
                Across(10, Enumerable.Range(0, backgroundMapEdit.Kinds).Select(Water)),
                Across(16, RoundButton("icon-down", downSpawn), Text(EditorTexts.Start, Words(21)), RoundButton("icon-up", upSpawn))).At(Anchor.Right, -28, -10),
        }.Hidden();
    }

    /// <summary>As it is seen: with colours that are still being chosen.</summary>
    public (Color Top, Color Bottom) Sky => Object.Active ? edited : editor.Draft.Level.Sky;

    /// <summary>Opens it, or puts it away.</summary>
    public void afficheBackground()
    {
        if (PutAway())
            return;
        edited = editor.Draft.Level.Sky;
        Object.Active = true;
        changeTopBotCol(top_bot);
        ShowWater();
    }

    /// <summary>Closes it without taking its colours.</summary>
    /// <returns>Whether it was open.</returns>
    public bool PutAway()
    {
        var open = Object.Active;
        Object.Active = false;
        return open;
    }

    public void ApplyColor()
    {
        editor.Draft.Try(editor.Draft.Level.WithSky(edited.Top, edited.Bottom));
        editor.Keep();
        PutAway();
    }

    public void ChooseWater(int kind)
    {
        editor.Draft.Try(editor.Draft.Level.WithWater(kind));
        editor.Keep();
        ShowWater();
    }

    public void upSpawn() => Move(Step);

    public void downSpawn()
    {
        if (editor.Draft.Level.Spawn.Y > Lowest)
            Move(-Step);
    }

    private void changeTopBotCol(bool top)
    {
        top_bot = top;
        topTog.Need<Slab>().Hue = top ? Hue.Green : Hue.Purple;
        botTog.Need<Slab>().Hue = top ? Hue.Purple : Hue.Green;
        Show(top ? edited.Top : edited.Bottom);
    }

    private void Show(Color colour)
    {
        r.Show(colour.R / 255f);
        g.Show(colour.G / 255f);
        b.Show(colour.B / 255f);
    }

    private void Take(Color colour)
    {
        edited = top_bot ? (colour, edited.Bottom) : (edited.Top, colour);
        Show(colour);
    }

    private SceneObject Channel(Hue hue, out Slider slider)
    {
        var made = slider = new Slider();
        made.Changed.Add(_ => Take(new(r.Value, g.Value, b.Value)));
        return new("Channel") { new Place { Size = new(332, 40) }, made, new SliderFace(hue) };
    }

    private SceneObject Water(int kind)
    {
        var face = waterSelect[kind] = new(Hue.Purple, 14, 0.5f);
        return new($"Sea {kind + 1}")
        {
            new Place { Size = new(84, 58) }, Click(() => ChooseWater(kind)), face,
            face.Content(new SceneObject("Colour") { Place.Fill(6), new Plate(backgroundMapEdit.colFond[kind].Crest, 8) }),
        };
    }

    private void ShowWater()
    {
        for (var kind = 0; kind < waterSelect.Length; kind++)
            waterSelect[kind].Hue = kind == editor.Draft.Level.Water ? Hue.Green : Hue.Purple;
    }

    private void Move(float up)
    {
        editor.Draft.Try(editor.Draft.Level.WithSpawn(editor.Draft.Level.Spawn + new Vector2(0, up)));
        editor.Keep();
    }
}
