using Brivo.Sound;

namespace Brivo.Fighter;

/// <summary>A fighter's jump and its energy shield: the stick held up, or down, fills a bar; a full bar does it.</summary>
public sealed class PlayerAbility : Component
{
    private const int ShieldCharge = 45;
    private const int ShieldRest = 100;

    public PlayerDirection Fighter = null!;

    /// <summary>The bubble; switched on while the shield is up.</summary>
    public SceneObject Shield = null!;

    /// <summary>The bar over the head; as wide as the charge.</summary>
    public Sprite skillBar = null!;

    public Clip? PowerJump = CommonSounds.Jump;

    public Clip? PowerBlock = CommonSounds.Shield;

    /// <summary>Steps for which the stick must be held up.</summary>
    public float JUMP_TIME = 30;

    public float JUMP_FORCE = 175;

    /// <summary>Steps for which the body is held still.</summary>
    public int ShieldT;

    private Brawl brawl = null!;
    private DestroyInTime life = null!;
    private BouclierAbility bubble = null!;
    private float jumpTime;
    private float shieldTime;
    private int age;
    private int rest = ShieldRest;

    /// <summary>It has been on the ground since the last jump.</summary>
    private bool armed = true;

    private bool justJumped;

    /// <summary>Holding the stick up leads to a jump: it has touched the ground since the last one, and not too long ago.</summary>
    public bool CanJump => armed && (jumpTime > 0 || Fighter.ColTime > JUMP_TIME || age <= 149);

    /// <summary>Holding the stick down leads to a shield of full strength.</summary>
    public bool CanShield => CanCover && rest >= ShieldRest;

    /// <summary>The jump button works now.</summary>
    public bool CanLeap => armed && !justJumped;

    /// <summary>The shield button works now.</summary>
    public bool CanCover => brawl.Rules.EnergyShield && !Shield.Active && Fighter.ColTime > 45;

    protected override void OnStart()
    {
        brawl = Brawl.Here;
        (JUMP_TIME, JUMP_FORCE) = (brawl.Rules.JumpTime, brawl.Rules.JumpForce);
        life = Shield.Need<DestroyInTime>();
        bubble = Shield.Need<BouclierAbility>();
        ShowCharge(0);
    }

    protected override void OnStep()
    {
        var up = Fighter.direction.Y;
        armed |= Fighter.ColTime == PlayerDirection.GroundTime - 2 && !justJumped;
        age++;
        if (up is <= 0.7f and >= -0.8f)
        {
            jumpTime = shieldTime = Fighter.Crouch = 0;
            ShowCharge(0);
        }
        if (Fighter.HasButtons)
            JumpByButton();
        else if (up > 0.7f)
            ChargeJump();
        if (brawl.Rules.EnergyShield && Fighter.ColTime > 45)
        {
            if (Fighter.HasButtons)
                ShieldByButton();
            else if (up < -0.8f)
                ChargeShield();
        }
        if (ShieldT >= 1)
        {
            ShieldT--;
            Fighter.Chest.Velocity = Vector2.Zero;
        }
        RestShield();
    }

    protected override void OnDisable()
    {
        jumpTime = shieldTime = Fighter.Crouch = 0;
        ShowCharge(0);
    }

    protected override void OnLateFrame() => skillBar.Object.Position = Fighter.OverHead(0.95f);

    private void JumpByButton()
    {
        if (!Fighter.IsPressed(FighterButton.Jump) || !CanLeap)
            return;
        Jump(Vector2.UnitY);
        Fighter.Press(FighterButton.Jump, down: false);
    }

    private void ChargeJump()
    {
        if (!CanJump)
            return;
        jumpTime++;
        ShowCharge(jumpTime / JUMP_TIME);
        Fighter.Crouch = jumpTime / JUMP_TIME;
        if (jumpTime >= JUMP_TIME)
            Jump(Fighter.direction);
    }

    private void Jump(Vector2 direction)
    {
        jumpTime = Fighter.Crouch = 0;
        ShowCharge(0);
        Fighter.Leap(direction * JUMP_FORCE);
        armed = false;
        justJumped = true;
        Later(JumpStop, 0.1f);
        soundEffectManag.Play(PowerJump, 0.35f);
        Brawl.Here.Jumped.Tell(Fighter);
    }

    private void JumpStop() => justJumped = false;

    private void ShieldByButton()
    {
        if (!Fighter.IsPressed(FighterButton.Shield) || !CanCover)
            return;
        bubble.sizeMax = 4;
        RaiseShield();
    }

    private void ChargeShield()
    {
        shieldTime++;
        ShowCharge(shieldTime / ShieldCharge);
        if (shieldTime < ShieldCharge)
            return;
        // Every shield is weaker than the one before, until it has rested.
        life.timeToDesactive = (int)(life.timeToDesactive / 1.4f);
        bubble.sizeMax /= 1.4f;
        RaiseShield();
        ShowCharge(0);
    }

    private void RaiseShield()
    {
        rest = 0;
        shieldTime = 0;
        Shield.Restart(Fighter.Chest.Position);
        soundEffectManag.Play(PowerBlock, 0.5f);
        Brawl.Here.Shielded.Tell(Fighter);
    }

    private void RestShield()
    {
        if (!Shield.Active)
            rest++;
        if (rest != ShieldRest)
            return;
        life.timeToDesactive = 140;
        bubble.sizeMax = 6;
    }

    private void ShowCharge(float share)
    {
        skillBar.Enabled = share > 0;
        skillBar.Object.LocalScale = new Vector2(share, 1);
        skillBar.Alpha = 2 * share;
    }
}
