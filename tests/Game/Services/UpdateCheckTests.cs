using System.Net;
using System.Text;
using Brivo.Services;
using Brivo.Tests.Game.Net;

namespace Brivo.Tests.Game.Services;

/// <summary>They run by themselves: where others take all threads, the question gives up before it is asked.</summary>
[CollectionDefinition(nameof(UpdateCheckTests), DisableParallelization = true)]
[Collection(nameof(UpdateCheckTests))]
public sealed class UpdateCheckTests
{
    [Theory]
    [InlineData("2.4\n", 200, "2.4")]
    [InlineData("1.9", 200, null)]
    [InlineData("2.4", 404, null)]
    [InlineData("<html>2.4</html>", 200, null)]
    [InlineData("2.4                                                                                       ", 200, null)]
    public async Task Only_a_newer_number_is_a_new_version(string answer, int status, string? expected)
    {
        using var server = new HttpListener();
        var address = $"http://127.0.0.1:{FindingTests.FreePort()}/";
        server.Prefixes.Add(address);
        server.Start();
        _ = Answer();
        Assert.Equal(expected, (await UpdateCheck.FindNewer(new(address), new(2, 0)))?.ToString());

        async Task Answer()
        {
            var context = await server.GetContextAsync();
            context.Response.StatusCode = status;
            await context.Response.OutputStream.WriteAsync(Encoding.UTF8.GetBytes(answer));
            context.Response.Close();
        }
    }
}
