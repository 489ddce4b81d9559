namespace Brivo.Profile;

/// <summary>The player's level, from the experience.</summary>
public static class PlayerLevel
{
    public static int Of(int experience) => (int)Math.Sqrt(9L * Math.Max(experience, 0) / 100);

    /// <summary>The least experience that gives a level.</summary>
    public static int StartOf(int level) => (int)((100L * level * level + 8) / 9);

    /// <summary>How much of the way from its level to the next is done, from 0 to 1.</summary>
    public static float Progress(int experience)
    {
        var level = Of(experience);
        var (start, next) = (StartOf(level), StartOf(level + 1));
        return (experience - start) / (float)(next - start);
    }
}
