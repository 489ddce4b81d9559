using System.Text.Json;

namespace Brivo.Services;

/// <summary>Which services the game uses, where they are, and what they switch. A file beside the preferences says it; what is missing or damaged there is as usual.</summary>
public sealed class ServiceSettings
{
    public const string FileName = "services.json";

    private const long MostBytes = 1 << 20;

    private readonly Dictionary<string, JsonElement> values = [];

    /// <param name="folder">None: everything is as usual.</param>
    public ServiceSettings(string? folder, Log log)
    {
        if (folder == null || new FileInfo(Path.Combine(folder, FileName)) is not { Exists: true, Length: < MostBytes } file)
            return;
        try
        {
            using var read = JsonDocument.Parse(
                System.IO.File.ReadAllBytes(file.FullName),
                new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true }
            );
            foreach (var value in read.RootElement.EnumerateObject().Where(static value => value.Value.IsSound()))
                values[value.Name] = value.Value.Clone();
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            log.Error($"{file.FullName} can't be read: {error.Message}");
        }
    }

    /// <summary>The game shows adverts for itself to whoever asks for one.</summary>
    public bool Adverts => Is("adverts", true);

    /// <summary>What goes wrong with the game's own adverts, to see what becomes of those who wait for them: "none ready", "failed to load" or "failed to show".</summary>
    public string AdvertFault => Text("adverts.fault");

    /// <summary>Adverts also come unasked: between rounds, and in the map editor.</summary>
    public bool UnaskedAdverts => Is("adverts.unasked", false);

    /// <summary>Seconds from one unasked advert to the next; 0 counts matches instead, and below that only runs through survival end with one.</summary>
    public int AdvertInterval => Whole("adverts.seconds");

    /// <summary>How the game is played is written down, if the player agrees.</summary>
    public bool Figures => Is("figures", false);

    /// <summary>Matches pay only who is in a network.</summary>
    public bool PaysOnlyOnline => Is("paysOnlyOnline", false);

    /// <summary>A person who plays alone may choose a stick and buttons.</summary>
    public bool OffersButtons => Is("twoHands", true);

    /// <summary>Bots are called by how hard they are, and not by a number of stars.</summary>
    public bool NamesBotLevels => Is("botNames", true);

    /// <summary>Where the newest version's number can be read.</summary>
    public Uri? VersionAddress => Address("address.version");

    /// <summary>The game's page, where a newer version is got and the game is rated.</summary>
    public Uri? StoreAddress => Address("address.store");

    public Uri? TermsAddress => Address("address.terms");

    public Uri? PrivacyAddress => Address("address.privacy");

    /// <summary>The game's own pages in social networks.</summary>
    public IReadOnlyList<Link> Networks =>
        [
            .. from name in (string[])["YouTube", "Instagram", "Twitter", "Discord", "TikTok"]
            let address = Address($"address.{name.ToLowerInvariant()}")
            where address != null
            select new Link(name, address),
        ];

    /// <summary>Other games of its makers, by their names.</summary>
    public IReadOnlyList<Link> Games =>
        values.GetValueOrDefault("games") is { ValueKind: JsonValueKind.Object } games
            ?
            [
                .. from game in games.EnumerateObject()
                let address = Address(game.Value)
                where address != null
                select new Link(game.Name, address),
            ]
            : [];

    public Uri? NewsAddress => Address("address.news");

    /// <summary>What there is to tell all players, in their language; empty if there is nothing.</summary>
    public string News(bool vietnamese) => vietnamese && Text("news.vi") is { Length: > 0 } text ? text : Text("news");

    private string Text(string name) =>
        values.GetValueOrDefault(name) is { ValueKind: JsonValueKind.String } value ? value.GetString()! : "";

    private bool Is(string name, bool usual) =>
        values.GetValueOrDefault(name) is { ValueKind: JsonValueKind.True or JsonValueKind.False } value ? value.GetBoolean() : usual;

    private int Whole(string name) =>
        values.GetValueOrDefault(name) is { ValueKind: JsonValueKind.Number } value && value.TryGetInt32(out var number) ? number : 0;

    private Uri? Address(string name) => Address(values.GetValueOrDefault(name));

    private static Uri? Address(JsonElement value) =>
        value.ValueKind == JsonValueKind.String
        && Uri.TryCreate(value.GetString(), UriKind.Absolute, out var address)
        && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp)
            ? address
            : null;
}

/// <summary>A page outside the game.</summary>
public sealed record Link(string Name, Uri Address);
