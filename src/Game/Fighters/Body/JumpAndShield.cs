using Brivo.Sound;

namespace Brivo.Fighters;

/// <summary>A fighter's jump and its energy shield: the stick held up, or down, fills a bar; a full bar does it.</summary>
public sealed class JumpAndShield : Component
{
    /// <summary>So far up the stick points for a jump.</summary>
    internal const float Up = 0.7f;

    /// <summary>And so far at the least until that is charged: a thumb that holds it aslant trembles.</summary>
    private const float StillUp = 0.64f;

    private const int StepsToShield = 45;

    private const int StepsToFullShield = 100,
        MostStepsBehind = 15;

    /// <summary>Steps from the beginning in which nobody has to have touched the ground for a jump.</summary>
    private const int FirstSteps = 149;

    /// <summary>Before the first shield, and after a rest.</summary>
    private static readonly (int Steps, float Size) FullStrength = (140, 6);

    private Brawl brawl = null!;
    private Lifetime shieldLifetime = null!;
    private ShieldBubble bubble = null!;
    private float jumpCharge;
    private float shieldCharge;
    private int age;

    /// <summary>Steps since the last shield was raised, without those for which it was up.</summary>
    private int rest = StepsToFullShield;

    /// <summary>It has been on the ground since the last jump.</summary>
    private bool hasLanded = true;

    private bool justJumped;

    public required Fighter Fighter { get; init; }

    /// <summary>The bubble; switched on while the shield is up.</summary>
    public SceneObject Shield { get; } = ShieldBubble.Build();

    /// <summary>The bar over the head; as wide as the charge.</summary>
    public Sprite Bar { get; } = new("charge") { SortLayer = 20 };

    /// <summary>Seconds by which the stick must be held up longer for a jump than by the usual rules.</summary>
    public float JumpDelay => Math.Max(0, JumpTime - FightRules.UsualJumpTime) * World.Time.Step;

    /// <summary>Holding the stick up leads to a jump: it has touched the ground since the last one, and not too long ago.</summary>
    public bool CanJump => hasLanded && (jumpCharge > 0 || Fighter.GroundStepsLeft > JumpTime || age <= FirstSteps);

    /// <summary>Holding the stick down leads to a shield of full strength.</summary>
    public bool CanShield => CanShieldByButton && rest > StepsToFullShield - StepsToShield;

    /// <summary>The jump button works now.</summary>
    public bool CanJumpByButton => hasLanded && !justJumped;

    /// <summary>The shield button works now.</summary>
    public bool CanShieldByButton => MayShield && !Shield.Active;

    private float JumpTime => brawl.Rules.JumpTime;

    private bool MayShield => brawl.Rules.HasEnergyShield && Fighter.GroundStepsLeft > 45;

    /// <summary>Steps for which the shield stays up, and the scale to which it grows.</summary>
    public (int Steps, float Size) Strength
    {
        get => (shieldLifetime.Steps, bubble.FullSize);
        private set => (shieldLifetime.Steps, bubble.FullSize) = value;
    }

    /// <summary>Every shield is weaker than the one before, until it has rested.</summary>
    private (int Steps, float Size) NextStrength => ((int)(Strength.Steps / 1.4f), Strength.Size / 1.4f);

    /// <summary>Raises a shield as it was raised on the fighter's own device; here it can't be stronger than it may be.</summary>
    public void CopyShield((int Steps, float Size) strength) =>
        RaiseShield((Math.Clamp(strength.Steps, 0, NextStrength.Steps), Math.Clamp(strength.Size, 0, NextStrength.Size)));

    /// <summary>Jumps as the fighter has jumped on his own device; his body is led from there.</summary>
    public void CopyJump() => Jump(Vector2.Zero);

    /// <summary>Before the next jump it has to touch the ground again.</summary>
    public void LoseGround() => hasLanded = false;

    protected override void OnStart()
    {
        brawl = Brawl.Here;
        shieldLifetime = Shield.Need<Lifetime>();
        bubble = Shield.Need<ShieldBubble>();
        Strength = FullStrength;
        ShowCharge(0);
    }

    protected override void OnStep()
    {
        var up = Fighter.Direction.Y;
        hasLanded |= Fighter.GroundStepsLeft == Fighter.GroundSteps - 2 && !justJumped;
        age++;
        var isUp = up > (jumpCharge > 0 ? StillUp : Up);
        if (!isUp && up >= -0.8f)
            Discharge();
        if (Fighter.HasButtons)
            JumpByButton();
        else if (isUp)
            ChargeJump();
        if (MayShield)
        {
            if (Fighter.HasButtons)
                ShieldByButton();
            else if (up < -0.8f)
                ChargeShield();
        }
        RestShield();
    }

    protected override void OnDisable() => Discharge();

    protected override void OnLateFrame() => Bar.Object.Position = Fighter.OverHead(0.95f);

    private void Discharge()
    {
        jumpCharge = shieldCharge = Fighter.Crouch = 0;
        ShowCharge(0);
    }

    private void JumpByButton()
    {
        if (!Fighter.IsPressed(FighterButton.Jump) || !CanJumpByButton)
            return;
        Jump(Vector2.UnitY);
        Fighter.Press(FighterButton.Jump, down: false);
    }

    private void ChargeJump()
    {
        if (!CanJump)
        {
            Discharge();
            return;
        }
        jumpCharge = Math.Min(jumpCharge + 1, JumpTime);
        ShowCharge(jumpCharge / JumpTime);
        Fighter.Crouch = jumpCharge / JumpTime;
        if (jumpCharge >= JumpTime && !Object.Elsewhere)
            Jump(Fighter.Direction);
    }

    private void Jump(Vector2 direction)
    {
        jumpCharge = Fighter.Crouch = 0;
        ShowCharge(0);
        Fighter.Leap(direction * brawl.Rules.JumpForce);
        hasLanded = false;
        justJumped = true;
        Later(EndJump, 0.1f);
        SoundEffects.Play(CommonSounds.Jump, 0.35f);
        Brawl.Here.Jumped.Tell(Fighter);
    }

    private void EndJump() => justJumped = false;

    private void ShieldByButton()
    {
        if (Fighter.IsPressed(FighterButton.Shield) && CanShieldByButton)
            RaiseShield((shieldLifetime.Steps, 4));
    }

    private void ChargeShield()
    {
        shieldCharge++;
        ShowCharge(shieldCharge / StepsToShield);
        if (shieldCharge < StepsToShield || Object.Elsewhere)
            return;
        RaiseShield(NextStrength);
        ShowCharge(0);
    }

    private void RaiseShield((int Steps, float Size) strength)
    {
        Strength = strength;
        rest = 0;
        shieldCharge = 0;
        Shield.Restart(Fighter.Chest.Position);
        SoundEffects.Play(CommonSounds.Shield, 0.5f);
        Brawl.Here.Shielded.Tell(Fighter);
    }

    private void RestShield()
    {
        if (!Shield.Active)
            rest++;
        // A copy may have fallen a little behind.
        if (rest == StepsToFullShield - (Object.Elsewhere ? MostStepsBehind : 0))
            Strength = FullStrength;
    }

    private void ShowCharge(float share)
    {
        Bar.Enabled = share > 0;
        Bar.Object.LocalScale = new Vector2(share, 1);
        Bar.Alpha = 2 * share;
    }
}
