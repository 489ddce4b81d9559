namespace Brivo.Services;

/// <summary>Looks once whether there is a newer version of the game.</summary>
public static class UpdateCheck
{
    private const int MostBytes = 64;

    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(8);

    public static Version OwnVersion { get; } = typeof(UpdateCheck).Assembly.GetName().Version ?? new(0, 0);

    /// <summary>The newer version; none where there is none, or nothing sensible answers.</summary>
    public static async Task<Version?> FindNewer(Uri address, Version own)
    {
        if (OpenSsl.IsMissing)
            return null;
        try
        {
            using var client = new HttpClient { Timeout = LongestWait, MaxResponseContentBufferSize = MostBytes };
            using var answer = await client.GetAsync(address);
            return
                answer.IsSuccessStatusCode
                && Version.TryParse((await answer.Content.ReadAsStringAsync()).Trim(), out var newest)
                && newest > own
                ? newest
                : null;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or InvalidOperationException)
        {
            return null;
        }
    }
}
