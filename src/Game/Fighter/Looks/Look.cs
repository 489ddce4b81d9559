namespace Brivo.Fighter;

/// <summary>Something that a fighter can wear.</summary>
/// <param name="Number">From 2; choices and unlocks are stored by it, so it never changes.</param>
/// <param name="Name">Of its drawing, which is also shown where it is chosen.</param>
public sealed record Look(int Number, string Name, string English, string Vietnamese)
{
    /// <summary>The number that wears nothing.</summary>
    public const int None = 1;

    public static IReadOnlyList<Look> All { get; } =
    [
        new(9, "look-farmer", "STRAW HAT", "NÓN RƠM"),
    ];

    public string Title => Texts.In(English, Vietnamese);

    public static Look? Find(int number) => All.FirstOrDefault(look => look.Number == number);

    public void PutOn(PlayerDirection fighter) => fighter.Head.Object.Add(new SceneObject("Look") { new Sprite(Name) { Order = 30, At = new(0, 0.6f) } });
}
