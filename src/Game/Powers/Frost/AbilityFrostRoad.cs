/*
 * Attaches an ice trail to the owner while he runs fast on foot, and leaves it behind when he
 * stops. OnHasValidConditions decides whether he qualifies, OnActivated fetches the effect, and
 * OnDeactivated detaches it to melt. The effect in activeEffect links these last two.
 */
namespace App.Powers;

/// <summary>Whoever runs fast leaves ice behind.</summary>
public sealed class AbilityFrostRoad : Ability
{
    /// <summary>Seconds until what was left behind has melted.</summary>
    const float Melting = 3;

    /// <summary>Metres.</summary>
    public float verticalOffset = 0.1f;

    /// <summary>Share of the fastest run.</summary>
    public float minSpeed = 0.7f;
    public GameplayEffect? trail;

    CharacterControl? characterControl;
    PlayerModel player = null!;
    Health? ownerHealth;
    GameplayEffect? activeEffect;

    protected override void OnInitialized()
    {
        characterControl = Owner.FindBelow<CharacterControl>();
        player = ServiceLocator.GetPlayerModel();
        ownerHealth = Owner.Find<Health>();
    }

    /// <summary>
    /// A missing character control or animator handler fails the test, since null &gt;= minSpeed is
    /// false; a missing health, climb, fight or modes component does not block it. With the
    /// default, Forward 0.7 passes and 0.69 fails.
    /// </summary>
    protected override bool OnHasValidConditions() => characterControl.Exists() && characterControl.Grounded
        && player.PlayerAnimatorHandler.OrNull()?.Forward >= minSpeed
        && !(ownerHealth.Exists() && ownerHealth.Dead())
        && !(player.ClimbController.Exists() && player.ClimbController.Running())
        && !(player.FightController.Exists() && player.FightController.Running())
        && !(player.CharacterModesHandler.Exists() && player.CharacterModesHandler.IsRunningAnyVehicleDrivers());

    protected override void OnActivated(Vector3 position)
    {
        activeEffect.OrNull()?.Object.SetParent(null);
        activeEffect = GetEffectManager().OrNull()?.GetEffect(trail);
        if (!activeEffect.Exists())
            return;
        activeEffect.Activate(Owner.Transform.Position, Owner);
        // Set after Activate, which is given a world position; this one is relative to the parent.
        activeEffect.Transform.LocalPosition = new(0, verticalOffset, 0);
    }

    /// <summary>The ice lies on while he goes.</summary>
    protected override void OnDeactivated()
    {
        if (activeEffect.Exists())
        {
            // Detached before melting, or the ice would travel on with him.
            activeEffect.Object.SetParent(null);
            activeEffect.Deactivate(Melting);
        }
        activeEffect = null;
    }
}
