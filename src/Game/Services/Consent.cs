namespace Brivo.Services;

/// <summary>Where the law wants a player's consent before adverts start.</summary>
public static class Consent
{
    private static readonly HashSet<string> Languages =
    [
        "fr",
        "it",
        "el",
        "nl",
        "da",
        "fi",
        "bg",
        "ca",
        "et",
        "de",
        "hu",
        "lv",
        "lt",
        "pl",
        "pt",
        "ro",
        "sk",
        "sl",
        "es",
        "sv",
        "cs",
        "sr",
        "hr",
        "bs",
        "sh",
    ];

    /// <summary>Judged by the device's language, in two letters.</summary>
    public static bool IsNeeded(string language) => Languages.Contains(language);
}
