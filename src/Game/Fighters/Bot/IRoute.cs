namespace Brivo.Fighters;

/// <summary>The way to somebody who is hidden.</summary>
internal interface IRoute
{
    /// <summary>Looks for the next leg of the way.</summary>
    void Plan(Physics physics, Fighter own, Vector2 to);

    /// <summary>Gives up the way: the enemy is in sight, or the ground has changed.</summary>
    void Leave();

    /// <summary>How far it is to the side of the next place; none where it knows no way.</summary>
    float? Aside(Vector2 place);

    /// <summary>Where to push the stick; none where it knows no way.</summary>
    Vector2? Follow(Fighter own);
}
