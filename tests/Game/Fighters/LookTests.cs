using Brivo.Fighters;
using Brivo.Kit;
using SkiaSharp;

namespace Brivo.Tests.Game.Fighters;

public sealed class LookTests
{
    [Fact]
    public void Every_look_can_be_worn_and_has_a_number_and_titles_of_its_own()
    {
        using var world = BrivoGame.Create();
        foreach (var look in Look.All)
        {
            var fighter = world.Fighter(Vector2.Zero).Object.Need<Fighter>();
            var bodies = fighter.Object.GetAllBelow<Body>().Count;
            Dresser.Dress(fighter, new(Outfit.Ink, LookNumber: look.Number), byTeam: false);
            Assert.Superset(
                look.Pieces.Select(static piece => piece.Drawing).ToHashSet(),
                fighter.Object.GetAllBelow<Sprite>().Select(static sprite => sprite.Drawing).ToHashSet()
            );
            Assert.Equal(bodies, fighter.Object.GetAllBelow<Body>().Count);
        }
        Assert.Distinct(Look.All.Select(static look => look.Number));
        Assert.Distinct(Look.All.Select(static look => look.English));
        Assert.Distinct(Look.All.Select(static look => look.Vietnamese));
    }

    [Fact]
    public void No_piece_reaches_out_of_its_drawing_which_would_cut_it_off()
    {
        var clothes = Wardrobe.Heads.Concat(Wardrobe.UpperBodies).Concat(Wardrobe.LowerBodies).SelectMany(static garment => garment.Pieces);
        foreach (
            var name in Look.All.SelectMany(static look => look.Pieces).Concat(clothes).Select(static piece => piece.Drawing).Distinct()
        )
        {
            // Two units beyond its box on each side.
            var art = Drawings.Need(name);
            var (right, top) = ((int)art.Width + 3, (int)art.Height + 3);
            using var picture = new SKBitmap(right + 1, top + 1);
            using (var canvas = new SKCanvas(picture))
            {
                canvas.Translate(2, 2);
                art.Draw(canvas);
            }
            for (var x = 0; x <= right; x++)
            for (var y = 0; y <= top; y += x == 0 || x == right ? 1 : top)
                Assert.True(picture.GetPixel(x, y).Alpha < 128, name);
        }
    }

    /// <param name="cones">What eyes without cones for red, or for green, make of red, green and blue light.</param>
    [Theory]
    [InlineData(0.152f, 1.053f, -0.205f, 0.115f, 0.786f, 0.099f, -0.004f, -0.048f, 1.052f)]
    [InlineData(0.367f, 0.861f, -0.228f, 0.280f, 0.673f, 0.047f, -0.012f, 0.043f, 0.969f)]
    public void Whoever_does_not_tell_red_from_green_tells_the_teams_apart(params float[] cones)
    {
        TellApart(TeamColour.Bright, 0.33f);
        TellApart(TeamColour.Dark, 0.03f);
        TellApart(Hue.Teams.Select(static hue => hue.Face), 0.19f);

        void TellApart(IEnumerable<Color> teams, float least)
        {
            Vector3[] seen = [.. teams.Select(Seen)];
            for (var team = 1; team < seen.Length; team++)
            for (var other = 0; other < team; other++)
                Assert.True(Vector3.Distance(seen[team], seen[other]) > least, $"teams {other} and {team}");
        }

        Vector3 Seen(Color colour)
        {
            var (red, green, blue) = colour.ToVector3();
            var light = new Vector3(MathF.Pow(red, 2.2f), MathF.Pow(green, 2.2f), MathF.Pow(blue, 2.2f));
            return new(Part(0), Part(3), Part(6));

            float Part(int row) => Vector3.Dot(light, new(cones[row], cones[row + 1], cones[row + 2]));
        }
    }

    [Theory]
    [InlineData('F', 0.3f, 0.3f, 0.3f)]
    [InlineData('2', 0.5f, 0, 0)]
    [InlineData('5', 1, 0, 0)]
    public void A_second_tone_goes_with_the_colour_of_the_head_and_is_never_too_dark(char colour, float red, float green, float blue)
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        new LookPiece("look-cube-lid", 0, 0) { IsAccent = true }.PutOn(fighter);
        var head = fighter.Head.Object.Need<Sprite>();
        head.Tint = ColourCode.Of(colour)!.Value;
        // Whoever fades takes it along.
        head.Alpha = 0.5f;
        world.Play(0.02f);
        Assert.Equal(new Color(red, green, blue) with { A = head.Tint.A }, fighter.Head.Object.Find("Look")!.Need<Sprite>().Tint);
    }

    [Fact]
    public void A_robot_is_seen_from_the_side_while_he_fights_and_from_the_front_once_he_rests()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        Look.Called("ROBOT").PutOn(fighter);
        var piece = fighter.Head.Object.Find("Look")!.Need<Sprite>();
        Assert.Equal("look-robot", After(Vector2.Zero, 0.02f));
        Assert.Equal("look-robot-side", After(-Vector2.UnitX, 0.02f));
        Assert.Equal("look-robot-side", After(Vector2.Zero, 0.5f));
        Assert.Equal("look-robot", After(Vector2.UnitY, 1));

        string After(Vector2 stick, float seconds)
        {
            fighter.Push(stick);
            world.Play(seconds);
            return piece.Drawing;
        }
    }

    [Fact]
    public void What_comes_off_a_look_has_the_colour_of_the_head()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        Look.Called("PIXELS").PutOn(fighter);
        fighter.Head.Object.Need<Sprite>().Tint = Color.Red;
        world.Play(0.5f);
        var bits = fighter.Head.Object.GetBelow<Particles>()!;
        Assert.Equal((true, Color.Red), (bits.Alive, bits.Tint));
    }

    [Fact]
    public void What_swings_trails_behind_and_what_faces_turns_with_the_hand()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Object.Need<Fighter>();
        new LookPiece("look-farmer", 0, -1)
        {
            On = BodyPart.Chest,
            Turns = true,
            Hinge = Vector2.Zero,
        }.PutOn(fighter);
        var piece = fighter.Chest.Object.Find("Look")!;
        for (var step = 0; step < 20; step++)
        {
            fighter.Chest.Velocity = new(10, 0);
            fighter.Hand.Position = fighter.Chest.Position - Vector2.UnitX;
            world.Play(0.02f);
        }
        Assert.True(piece.LocalRotation < -10);
        Assert.True(piece.LocalScale.X < 0);
    }

    [Fact]
    public void Whoever_is_upside_down_looks_at_his_hand()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        new LookPiece("look-knight", 0, 0) { Turns = true }.PutOn(fighter);
        foreach (var (part, place) in new[] { (fighter.Chest, Vector2.Zero), (fighter.Hand, new(1.4f, 0)) })
        {
            (part.Position, part.Rotation) = (place, 180);
            part.Hold(this, Holds.All);
        }
        world.Play(0.1f);
        Assert.True(fighter.Head.Object.Find("Look")!.LocalScale.X < 0);
    }

    [Fact]
    public void A_cape_lies_on_whoever_has_fallen_on_his_face_and_is_stiff_in_ice()
    {
        using var world = BrivoGame.Create();
        var fighter = world.Fighter(Vector2.Zero).Fighter;
        new LookPiece("look-king-cape", 0, -1) { On = BodyPart.Chest, Hinge = Vector2.Zero }.PutOn(fighter);
        var cape = fighter.Chest.Object.Find("Look")!;
        fighter.Chest.Rotation = 150;
        fighter.Chest.Hold(this, Holds.All);
        world.Play(2);
        var turn = cape.LocalRotation;
        Assert.True(MathF.Abs(turn) > 30);
        fighter.Health.Freeze(50);
        world.Play(0.5f);
        Assert.Equal(turn, cape.LocalRotation);
    }
}
