namespace Brivo;

/// <summary>Two devices can fight together if they have the same one. The build makes it from all that decides a fight, so nobody has to raise it.</summary>
public static class FightVersion
{
    /// <summary>Six digits, which two players can read to each other.</summary>
    public static int Number { get; } = 100_000 + (int)((uint)(SourceCode.Sum + Runtime.SourceCode.Sum) % 900_000);
}
