using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Fighter;

/// <summary>Ties a person's fighter to its stick on the screen.</summary>
public sealed class humCont : Component
{
    /// <summary>Seconds for which the tutorial wants the stick held.</summary>
    private const float tutHoldNeeded = 1;

    /// <summary>False for the player of slot 0, true for that of slot 1.</summary>
    public bool PlayerOneOrTwo { get; init; }

    public required PlayerDirection Fighter { get; init; }

    private GameManager game = null!;
    private LeftJoystick? leftJoystick;
    private RightJoystick? rightJoystick;
    private float tutHoldTime;

    /// <summary>The stick in use.</summary>
    public Joystick? JoystickInput { get; private set; }

    /// <summary>How many people play.</summary>
    public int numHumanJoueur { get; private set; }

    private int Slot => PlayerOneOrTwo ? 1 : 0;

    /// <summary>Takes the stick anew, after the players have chosen their sides.</summary>
    public void JoystickSetup()
    {
        if (leftJoystick != null)
            leftJoystick.Object.Active = false;
        if (rightJoystick != null)
            rightJoystick.Object.Active = false;
        Init();
    }

    /// <summary>Chooses, colours and shows the player's stick.</summary>
    public void Init()
    {
        numHumanJoueur = CountPeople();
        var left = numHumanJoueur == 1 ? game.LeftUser && game.Mode != Modes.MapEditor : !PlayerOneOrTwo;
        JoystickInput = left ? leftJoystick : rightJoystick;
        if (JoystickInput == null)
            return;
        var colour = TeamColour.Bright[game.TeamPl[Slot]];
        JoystickInput.SetColor(colour, colour);
        JoystickInput.Object.Active = true;
    }

    protected override void OnStart()
    {
        game = GameManager.instance;
        leftJoystick = World.Find<LeftJoystick>(withInactive: true);
        rightJoystick = World.Find<RightJoystick>(withInactive: true);
        Later(Init, 0.02f);
    }

    protected override void OnFrame()
    {
        if (JoystickInput == null)
            return;
        if (Fighter.Health.death && !game.Survival && game.Mode != Modes.MapEditor)
            JoystickInput.Object.Active = false;
        else
            JoystickInput.Push(PlayerKeys.Push(World.Input, PlayerOneOrTwo, numHumanJoueur == 1));
        var input = JoystickInput.GetInputDirection();
        Fighter.JoystickTouch = JoystickInput.IsTouching;
        if (game.TutCall && !PlayerOneOrTwo && numHumanJoueur == 1)
            TeachToPush(input.X);
        Fighter.Push(input / Joystick.Full);
    }

    private int CountPeople()
    {
        if (game.Mode == Modes.MapEditor || StickmanManag.Instance is not { } match)
            return 1;
        var people = 0;
        foreach (var fighter in match.targets)
            if (fighter.Type == 0)
                people++;
        return people;
    }

    private void TeachToPush(float x)
    {
        var step = x > 0 ? TutData.PushRight : TutData.PushLeft;
        if (x == 0 || TutData.Instance?.TutValue != step)
            return;
        tutHoldTime += World.Time.Delta;
        if (tutHoldTime <= tutHoldNeeded)
            return;
        tutHoldTime = 0;
        TutData.Pass(step);
    }
}
