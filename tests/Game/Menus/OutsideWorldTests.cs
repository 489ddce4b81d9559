using Brivo.Kit;
using Brivo.Menus;
using Brivo.Services;

namespace Brivo.Tests.Game.Menus;

/// <summary>What the menu tells of the world outside, and asks on its behalf: only where there is something to tell or ask.</summary>
public sealed class OutsideWorldTests : IDisposable
{
    private const string Links =
        """{ "address.youtube": "https://example.com/videos", "games": { "Boats": "https://example.com/boats", "Bad": "file:///etc" } }""";

    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    [Theory]
    [InlineData("{}", "en", false, false)]
    [InlineData(Links, "en", true, true)]
    [InlineData(Links, "vi", false, true)]
    public void A_page_outside_is_offered_where_it_has_an_address(string settings, string language, bool networks, bool games)
    {
        Write(settings);
        using var visitor = new MenuUser(
            folder,
            _ =>
            {
                GameServices.Instance.Language = language;
                World.Current.Preferences.Set(StoreKey.Language, 1);
            }
        );
        List<string> opened = [];
        GameServices.Instance.OpenPage = page =>
        {
            opened.Add(page.AbsoluteUri);
            return false;
        };
        visitor.Click("icon-shop");
        Assert.Equal((networks, games), (visitor.Buttons.Contains(Texts.FollowUs), visitor.Buttons.Contains(Texts.OtherGames)));
        if (!games)
            return;
        visitor.Click(Texts.OtherGames);
        Assert.DoesNotContain("BAD", visitor.Buttons);
        visitor.Click("BOATS");
        Assert.Empty(opened);
        visitor.Click(Texts.OpenIt);
        Assert.Equal(["https://example.com/boats"], opened);
        Assert.Contains(Texts.NoBrowser(new(opened[0])), visitor.Words);
    }

    [Fact]
    public void Each_question_waits_for_the_one_before_and_comes_once()
    {
        Write("""{ "figures": true, "news": "Snow!" }""");
        string[] panels = [LanguageOffer.Title, Texts.Privacy, Texts.NewHere, Texts.News];
        using (var visitor = new MenuUser(folder, scene: SplashPage.Number))
        {
            foreach (var panel in panels)
            {
                visitor.World.Play(1);
                Assert.Equal([panel], panels.Intersect(visitor.Words));
                visitor.Click("icon-close");
            }
            Assert.Equal(false, GameServices.Instance.Agreed);
        }
        using (var visitor = new MenuUser(folder, scene: SplashPage.Number))
        {
            visitor.World.Play(2);
            Assert.Empty(panels.Intersect(visitor.Words));
        }
        Write("""{ "figures": true, "news": "Sun!" }""");
        using (var visitor = new MenuUser(folder, scene: SplashPage.Number))
        {
            visitor.World.Play(2);
            Assert.Equal([Texts.News], panels.Intersect(visitor.Words));
        }
    }

    [Theory]
    [InlineData("en", 1)]
    [InlineData("vi", 0)]
    public void Who_only_presses_enter_keeps_the_language_of_the_device(string device, int language)
    {
        using var visitor = new MenuUser(before: _ => GameServices.Instance.Language = device, scene: SplashPage.Number);
        visitor.World.Play(2);
        // The first press shows where he is.
        visitor.Press(Key.Enter);
        visitor.Press(Key.Enter);
        Assert.Equal(language, visitor.World.Preferences.GetInt(StoreKey.Language, -1));
    }

    /// <summary>It may come at any time, and would lie over what somebody has just opened, or unseen below it.</summary>
    [Fact]
    public void A_newer_version_is_told_once_other_panels_are_closed()
    {
        using var visitor = new MenuUser();
        var news = visitor.World.FindAll<PopUp>(withInactive: true).Single(static panel => panel.Object.Name == Texts.NewVersion);
        visitor.Click("icon-sound");
        visitor.Menu.PopUpQueue.Add(news);
        visitor.World.Play(1);
        Assert.False(news.Object.Active);
        visitor.Click("icon-close");
        Assert.True(news.Object.Active);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Write(string settings) => File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), settings);
}
