using SkiaSharp;

namespace Brivo.Tests.Runtime;

public sealed class ArtTests
{
    [Theory]
    [InlineData("<rect x='10' y='20' width='30' height='40' fill='#0f0'/>", 11, 21, 0xff00ff00)]
    [InlineData("<rect x='10' y='20' width='30' height='40' rx='15' fill='#0f0'/>", 11, 21, 0)]
    [InlineData("<path d='M0 0H50V50H0Z'/>", 25, 25, 0xff000000)]
    [InlineData("<g fill='#f00' transform='translate(50 50) scale(2)'><circle r='10'/></g>", 68, 50, 0xffff0000)]
    [InlineData("<ellipse cx='50' cy='50' rx='40' ry='5' transform='rotate(90 50 50)' fill='#f00'/>", 50, 85, 0xffff0000)]
    [InlineData("<g stroke='#00f' stroke-width='20' fill='none'><path d='M0 50H100'/></g>", 50, 58, 0xff0000ff)]
    [InlineData("<path d='M0 50H100' stroke='#00f' stroke-width='20' stroke-dasharray='30 40'/>", 50, 50, 0)]
    [InlineData(
        "<g opacity='0.5'><rect width='60' height='60' fill='#f00'/><rect width='60' height='60' fill='#0f0'/></g>",
        30,
        30,
        0x8000ff00
    )]
    [InlineData("<circle cx='50' cy='50' r='30' fill='#f00' stroke='#0f0' stroke-width='20' opacity='0.5'/>", 75, 50, 0x8000ff00)]
    [InlineData(
        "<defs><clipPath id='c'><rect width='20' height='100'/></clipPath></defs><g clip-path='url(#c)'><rect width='100' height='100' fill='#f00'/></g>",
        30,
        50,
        0
    )]
    [InlineData(
        "<linearGradient id='g'><stop offset='0.5' stop-color='#f00'/><stop offset='0.5' stop-color='#0f0'/></linearGradient><rect x='60' width='40' height='9' fill='url(#g)'/>",
        77,
        5,
        0xffff0000
    )]
    [InlineData(
        "<radialGradient id='g'><stop offset='0.5' stop-color='#f00' stop-opacity='0'/><stop offset='0.5' stop-color='#0f0'/></radialGradient><rect width='80' height='80' fill='url(#g)'/>",
        40,
        40,
        0
    )]
    public void Shapes_lie_where_they_are_written(string content, int x, int y, uint colour)
    {
        var art = Drawings.Need($"<svg xmlns='http://www.w3.org/2000/svg' viewBox='-10 -10 120 120'>{content}</svg>");
        using var picture = new SKBitmap(new SKImageInfo(120, 120, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
            art.Draw(canvas);
        Assert.Equal(new SKColor(colour), picture.GetPixel(x + 10, y + 10));
    }

    [Theory]
    [InlineData("viewBox='0 0 0 10'>", "viewBox")]
    [InlineData("viewBox='0 0 10 10'><text>hello</text>", "text")]
    [InlineData("viewBox='0 0 10 10'><rect width='5' height='5' filter='url(#blur)'/>", "filter")]
    [InlineData("viewBox='0 0 10 10'><rect width='5' height='5' fill='url(#sky)'/>", "#sky")]
    [InlineData("viewBox='0 0 10 10'><rect width='5' height='5' fill='reddish'/>", "reddish")]
    [InlineData("viewBox='0 0 10 10'><path d='M0 0 X'/>", "M0 0 X")]
    public void What_a_drawing_cannot_have_is_told(string content, string problem)
    {
        var error = Assert.Throws<InvalidOperationException>(() =>
            Drawings.Need($"<svg xmlns='http://www.w3.org/2000/svg' {content}</svg>")
        );
        Assert.Contains(problem, error.InnerException!.Message);
    }
}
