namespace Brivo.Fighters;

/// <summary>What the fighters of a world share: the rules, who is alive, and what others can hear of them.</summary>
public sealed class Brawl : Component
{
    /// <summary>For which everybody's health is seen after a blow.</summary>
    private const int HealthSteps = 150;

    /// <summary>For which a weapon may still swing from being raised before the fight.</summary>
    private const int RaisingSteps = 30;

    private int healthSteps,
        raisingSteps;

    /// <summary>That of the running world. Where nobody has set one up, plain rules hold.</summary>
    public static Brawl Here =>
        World.Current.Shared<Brawl>() ?? World.Current.Spawn(new SceneObject("Brawl") { new Brawl() }).Need<Brawl>();

    /// <summary>A game may change them in play.</summary>
    public FightRules Rules { get; set; } = new();

    /// <summary>Seconds of play since it began. What sways and breathes goes by them: so the same fight goes the same way, however long the game has run before.</summary>
    public float Age { get; private set; }

    /// <summary>In the order in which they joined.</summary>
    public List<Fighter> Living { get; } = [];

    /// <summary>Whom the arena may seek, grasp and throw: nobody once the fight is over.</summary>
    public List<Fighter> Prey => Decided ? [] : Living;

    /// <summary>The fight is over: nothing hurts any more.</summary>
    public bool Decided { get; set; }

    /// <summary>The fight is still to begin, as the fighters don't hear their players yet: nothing hurts, and no weapon strikes.</summary>
    public bool IsAhead
    {
        get;
        set => (field, raisingSteps) = (value, RaisingSteps);
    }

    /// <summary>It has just begun: weapons still swing from being raised for it.</summary>
    public bool IsFresh => raisingSteps > 0;

    public bool IsCalm => IsAhead || Decided;

    /// <summary>Something took health.</summary>
    public Signal<Blow> Struck { get; } = new();

    /// <summary>A danger of the arena has taken so much from whoever lives here, while the fight is run elsewhere; none where it has killed him at once.</summary>
    public Signal<float?> Suffered { get; } = new();

    /// <summary>A piece of the arena does something because of who has touched it, after some seconds.</summary>
    public Signal<(Component Piece, float Delay)> Reacted { get; } = new();

    /// <summary>A fighter has died, and is no longer among the living.</summary>
    public Signal<Health> Fell { get; } = new();

    public Signal<Fighter> Jumped { get; } = new();

    /// <summary>A portal or the like has taken something elsewhere at once; of a fighter it tells the chest.</summary>
    public Signal<(Body Body, Vector2 To)> Teleported { get; } = new();

    /// <summary>A winner has nothing to stand on, and gets a podium at a place.</summary>
    public Signal<(Fighter Winner, Vector2 Place)> Elevated { get; } = new();

    /// <summary>Somebody has raised a shield.</summary>
    public Signal<Fighter> Shielded { get; } = new();

    /// <summary>Somebody has fired a weapon's ability.</summary>
    public Signal<Fighter> Fired { get; } = new();

    /// <summary>Something shook the ground; how far the picture may move by it, in units.</summary>
    public Signal<float> Shaken { get; } = new();

    /// <summary>Everybody's health is seen: somebody's has just changed.</summary>
    public bool IsHealthShown => healthSteps > 0 && Rules.ShowsHealth;

    public void ShowHealth() => healthSteps = HealthSteps;

    protected override void OnCreate() => World.Share(this);

    protected override void OnStep()
    {
        Age += World.Time.Step;
        healthSteps--;
        raisingSteps--;
    }
}

/// <summary>Health that something took.</summary>
/// <param name="By">Whose doing it was; none for a danger of the arena.</param>
/// <param name="With">The weapon's piece, the shot, the blast or the danger.</param>
/// <param name="Part">The part of the body that was struck.</param>
/// <param name="Damage">Of a full health.</param>
public readonly record struct Blow(Health Victim, Fighter? By, SceneObject With, SceneObject Part, float Damage);
