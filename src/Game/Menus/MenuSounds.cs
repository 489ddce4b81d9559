namespace Brivo.Menus;

/// <summary>What the menu's controls sound like.</summary>
public static class MenuSounds
{
    /// <summary>A mode is opened, a match is on its way.</summary>
    public static readonly Clip Open = new(
        "menu open",
        s => s.Triangle(0.07f, 523).And.Triangle(0.16f, 784).At(0.06f).Room(0.1f).And.Noise(0.02f).High(3000).Volume(0.3f)
    );

    /// <summary>Go, and the other pair of players.</summary>
    public static readonly Clip Go = new(
        "menu go",
        s =>
            s.Square(0.08f, 392)
                .Low(3000)
                .And.Square(0.08f, 523)
                .Low(3200)
                .At(0.07f)
                .And.Square(0.35f, 784)
                .Low(4200)
                .Thick()
                .Room(0.2f)
                .At(0.14f)
                .And.Noise(0.5f)
                .Band(500, 5000, 2)
                .Rise(0.35f)
                .Volume(0.3f)
    );

    /// <summary>Back to the page before.</summary>
    public static readonly Clip Back = new("menu back", s => s.Triangle(0.07f, 659).And.Triangle(0.14f, 440).At(0.06f).Room(0.1f));

    /// <summary>The next one in a row of things.</summary>
    public static readonly Clip Step = new("menu step", s => s.Noise(0.05f).Band(1800, 3600, 3).And.Sine(0.06f, 880, 1040).Volume(0.7f));

    /// <summary>Cloth that is pulled on.</summary>
    public static readonly Clip TryOn = new(
        "try on",
        s => s.Noise(0.09f).Band(900, 2600, 2).And.Noise(0.13f).Band(1600, 4600, 2).At(0.07f).Room(0.05f)
    );

    /// <summary>A zip is closed, and it fits.</summary>
    public static readonly Clip Wear = new(
        "wear",
        s => s.Noise(0.16f).Band(1800, 6000, 4).Rise(0.1f).And.Triangle(0.1f, 784).At(0.15f).And.Triangle(0.3f, 1175).Room(0.15f).At(0.23f)
    );
}
