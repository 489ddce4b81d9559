namespace Brivo.Tests.Runtime;

public sealed class LetteringTests
{
    private static readonly Lettering Letters = new(20, Color.White);

    [Fact]
    public void Every_weight_knows_the_letters_of_all_languages_of_the_game()
    {
        foreach (var weight in Enum.GetValues<Weight>())
        foreach (var letter in "AZaz09ÀÉÇßñøÅŁőĐđƠơƯưẠặẾệỖộỮựỲỹЖя₫€–…".EnumerateRunes())
            Assert.True(Font.Of(weight).Find(letter) is { Glyph: > 0, Advance: > 0 }, $"{weight} has no '{letter}'.");
    }

    [Fact]
    public void Text_wraps_between_words_and_measures_its_longest_line()
    {
        var room = Letters.Measure("three little").X + 0.1f;
        Assert.Equal("three little\nwords\nunbreakablyverylong\nend", Letters.Wrap("three little words unbreakablyverylong end", room));
        Assert.Equal(room - 0.1f, Letters.Measure("three little\nwords").X, 1e-3f);
        Assert.Equal(2 * Letters.LineHeight, Letters.Measure("three little\nwords").Y, 1e-3f);
    }
}
