using Brivo.Net;

namespace Brivo.Tests.Game.Net;

public class SealTests
{
    private readonly Seal here = new(1, 2),
        there = new(2, 1);

    [Fact]
    public void Each_reads_what_the_other_has_sent_once_and_as_it_was()
    {
        for (var length = 1; length < 40; length++)
        {
            var text = Enumerable.Range(0, length).Select(static one => (byte)one).ToArray();
            var letter = Write(here, text);
            Assert.Equal(text, Read(there, letter));
            Assert.Null(Read(there, letter));
            Assert.Null(Read(here, Write(here, text)));
        }
    }

    [Fact]
    public void Nobody_else_writes_changes_or_cuts_a_letter()
    {
        var letter = Write(here, [1, 2, 3, 4, 5]);
        for (var bit = 0; bit < 8 * letter.Length; bit++)
        {
            var changed = letter.ToArray();
            changed[bit / 8] ^= (byte)(1 << bit % 8);
            Assert.Null(Read(there, changed));
        }
        for (var length = 0; length < letter.Length; length++)
            Assert.Null(Read(there, letter[..length]));
        Assert.Null(Read(there, Write(new Seal(1, 3), [1])));
        Assert.NotNull(Read(there, letter));
    }

    [Fact]
    public void Letters_may_overtake_each_other_but_not_for_long()
    {
        var letters = Enumerable.Range(0, 100).Select(one => Write(here, [(byte)one])).ToArray();
        Assert.NotNull(Read(there, letters[50]));
        Assert.NotNull(Read(there, letters[10]));
        Assert.Null(Read(there, letters[10]));
        Assert.NotNull(Read(there, letters[99]));
        Assert.Null(Read(there, letters[50]));
        Assert.NotNull(Read(there, letters[51]));
        Assert.Null(Read(there, letters[11]));
    }

    private static byte[] Write(Seal seal, byte[] text)
    {
        var (letter, length) = (new byte[text.Length + Seal.Length], text.Length);
        text.CopyTo(letter, 0);
        seal.Close(letter, ref length);
        return letter[..length];
    }

    private static byte[]? Read(Seal seal, byte[] letter)
    {
        var (text, length) = (letter.ToArray(), letter.Length);
        return seal.Open(text, ref length) ? text[..length] : null;
    }
}
