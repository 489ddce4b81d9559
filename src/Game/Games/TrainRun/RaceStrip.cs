using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>A line from the start to the finish, with a dot for each rider: who leads, and how far it is.</summary>
public sealed class RaceStrip(Timetable timetable) : Component
{
    private const float Width = 560,
        Dot = 30;

    private readonly List<(Fighter Rider, Place Place)> dots = [];

    public static SceneObject Build(IEnumerable<Fighter> riders, Timetable timetable)
    {
        var race = new RaceStrip(timetable);
        var strip = new SceneObject("Race")
        {
            Place.Fixed(new(0.5f, 1), 0, -40, Width + Dot, 12),
            new Plate(Color.White.Fade(0.35f), 6),
            race,
        };
        strip.Add(Picture("metro-flag", 44, 44).At(Anchor.Right, 26, 12));
        foreach (var rider in riders)
        {
            var place = new Place
            {
                AnchorMin = new(0, 0.5f),
                AnchorMax = new(0, 0.5f),
                Size = new(Dot),
            };
            race.dots.Add((rider, place));
            strip.Add(
                new SceneObject("Dot")
                {
                    place,
                    new Plate(TeamColour.Bright[rider.Team], Dot / 2) { Rim = 4 },
                }
            );
        }
        return strip;
    }

    /// <summary>The words about who has won stand in its place.</summary>
    protected override void OnStart() => Referee.Instance!.Decided.Add(() => Object.Active = false);

    protected override void OnFrame()
    {
        foreach (var (rider, place) in dots)
            if (rider.IsAlive())
                place.At = new(Dot / 2 + Width * Math.Clamp(rider.Chest.Position.X / timetable.Finish, 0, 1), 0);
    }
}
