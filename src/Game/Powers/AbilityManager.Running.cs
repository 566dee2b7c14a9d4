/*
 * Turns the ability buttons into starts and stops of the chosen powers, and runs the passive ones
 * by their own conditions. Each frame OnFrame first checks the passives, then sends each button's
 * power to Hold or Press, and last steps the powers that run. Both ways of starting go through
 * TryActivateAbility, which checks strength and readiness but takes no energy: Press pays the
 * whole cost after a start, while Step charges by the second. The powers report their gestures
 * back through ShowGesture, and the owner's death reaches them through HandleDeath.
 */
namespace App.Powers;

/// <summary>What the buttons do, and what it costs.</summary>
public sealed partial class AbilityManager
{
    /// <summary>Seconds.</summary>
    const float PASSIVE_CHECK_INTERVAL = 0.15f;

    const float Percent = 0.01f;

    const int NothingInReach = 300140;

    /// <summary>What the player reads when the hero has no strength for a power, such as flight.</summary>
    public const int TooTired = 300141;

    readonly DurationTimer passiveChecker = new();

    /// <summary>Whose gesture the hero made last.</summary>
    Ability? gesturing;

    /// <summary>
    /// The player has just pressed the button of a power that lasts for as long as he holds it, and the hero has the strength for it.
    /// </summary>
    public bool IsRayAsked
    {
        get
        {
            for (var i = 0; i < ActiveAbilities.Count; i++)
                if (ActiveAbilities[i].OrNull() is { Settings.isButtonPress: true } ray && GetIsAbilityButtonDown(i) && !IsTiredFor(ray))
                    return true;
            return false;
        }
    }

    public bool IsRayRunning
    {
        get
        {
            foreach (var ability in ActiveAbilities)
                if (ability.OrNull() is AbilityBeam { IsRunning: true })
                    return true;
            return false;
        }
    }

    /// <summary>Else he could hurl away the car out of which he is climbing, and himself with it; and stone casts nothing.</summary>
    bool IsFree => !(modes.Exists() && modes.IsRunningAnyVehicleDrivers()) && !Statue.Is(Object);

    protected override void OnFrame()
    {
        // Comes before the test for death, so passives still start and stop by their conditions on
        // a dead hero, while buttons and steps rest.
        CheckPassives();
        if (ownerHealth.Exists() && ownerHealth.Dead())
            return;
        for (var i = ActiveAbilities.Count - 1; i >= 0; i--)
            if (ActiveAbilities[i].OrNull() is { } ability)
                if (ability.Settings.isButtonPress)
                    Hold(ability, GetIsAbilityButtonPressed(i) && IsFree, GetIsAbilityButtonDown(i));
                else if (GetIsAbilityButtonDown(i) && IsFree)
                    Press(ability);
        // The list must not change during this loop, or the enumeration throws; a step may
        // therefore stop a power but not put another on a button.
        foreach (var ability in allAbilities)
            if (ability.AlwaysUpdate || ability.IsRunning)
                Step(ability);
    }

    /// <summary>
    /// Readiness is asked here because Ability.Activate returns without a word when it can't start,
    /// and ActivateAbility would still answer true. Press takes energy on that answer.
    /// </summary>
    public bool TryActivateAbility(Ability ability) => !ability.IsRunning && HasMinEnergyForActivation(ability)
        && ability.HasValidConditions && ability.IsActivationReady && ActivateAbility(ability);

    public bool ActivateAbility(Ability? ability)
    {
        if (!ability.Exists() || !HasEnergyToConsume(ability))
            return false;
        ability.Activate(GetActivationPosition(ability));
        // It also sounds where it stands, which may be too far away to be heard.
        cameraSounds.OrNull()?.PlayOneShot(ability.ActivationSound);
        return true;
    }

    /// <summary>Under the crosshair, but never farther than the power reaches.</summary>
    public Vector3 GetActivationPosition(Ability ability)
    {
        if (!ability.Settings.useTargetPosition || !virtualTarget.Exists())
            return Vector3.Zero;
        var from = Object.Whereabouts;
        var way = virtualTarget.Transform.Position - from;
        var reach = ability.Settings.maxRange;
        // With a reach of 20 and a target 50 metres away, the point lies 20 metres along the way.
        // A reach of 0 sets no limit, and testing it first also keeps a way of no length from
        // being normalized.
        return reach > 0 && way.Length() >= reach ? from + Vector3.Normalize(way) * reach : virtualTarget.Transform.Position;
    }

    public InputButton? GetAbilityButtonState(int index)
    {
        switch (index)
        {
            case 0: return InputUtils.PrimaryAbility;
            case 1: return InputUtils.SecondaryAbility;
            case 2: return InputUtils.TertiaryAbility;
            default:
                // Both button queries read the null as not pressed.
                Log.Error($"Unknown Ability index [{index}]");
                return null;
        }
    }

    public bool GetIsAbilityButtonDown(int index) => GetAbilityButtonState(index)?.IsDown == true;

    public bool GetIsAbilityButtonPressed(int index) => GetAbilityButtonState(index)?.IsPressed == true;

    public bool TryProcessCombatMoveReaction(string movementID)
    {
        var hasReacted = false;
        foreach (var passive in passives)
            if (passive is ICombatMovementListener listener && listener.CanReactOnCombatMove(movementID))
            {
                TryActivateAbility(passive);
                // True means that a listener accepted the move, whether or not its power could
                // start.
                hasReacted = true;
            }
        return hasReacted;
    }

    public void OnStormAnimationReady()
    {
        foreach (var passive in passives)
            if (passive is IStormAnimationListener listener)
                listener.AnimationReady();
    }

    public void OnEffectStart(string data)
    {
        foreach (var passive in passives)
            if (passive is IEffectStartListener listener)
                listener.OnEffectStart(data);
    }

    /// <summary>Only the power that has his hands sets them free: by now they may belong to the next one.</summary>
    /// <param name="gesture">0 for none.</param>
    public void ShowGesture(Ability ability, int gesture)
    {
        // If one power shows 3 and a second then shows 5, the first one's closing 0 is dropped and
        // 5 stays until the second ends its own.
        if (gesture == 0 && ability != gesturing)
            return;
        gesturing = ability;
        owner.AnimatorHandler.OrNull()?.MagicShield = gesture;
    }

    public bool IsDamageBlocked(float damage)
    {
        foreach (var ability in ActiveAbilities)
            if (ability.Exists() && ability.IsRunning && ability is IDamageBlocker shield && shield.IsDamageBlocked(damage))
                return true;
        return false;
    }

    public void OnOwnerDied()
    {
        foreach (var passive in passives)
            passive.OwnerDied();
        foreach (var ability in ActiveAbilities)
            ability.OrNull()?.OwnerDied();
    }

    void HandleDeath(SceneObject? killer, int damageType) => OnOwnerDied();

    void CheckPassives()
    {
        if (!passiveChecker.Done())
            return;
        foreach (var passive in passives)
            if (passive.IsRunning != passive.HasValidConditions)
                if (passive.IsRunning)
                    passive.Deactivate();
                else
                    passive.Activate(Vector3.Zero);
        passiveChecker.Run(PASSIVE_CHECK_INTERVAL);
    }

    void Press(Ability ability)
    {
        if (!ability.IsRunning)
        {
            if (TryActivateAbility(ability))
                energy.OrNull()?.ConsumeEnergy(ability.GetEnergyConsumation());
            else if (!ability.IsResting)
                ExplainRefusal(ability);
        }
        else if (ability.Settings.isManualDeactivation)
            ability.Deactivate();
    }

    void ExplainRefusal(Ability ability)
    {
        ServiceLocator.SendMessage(
            MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(IsTiredFor(ability) ? TooTired : NothingInReach));
    }

    /// <param name="isDown">Since this frame: he reads once why nothing comes.</param>
    void Hold(Ability ability, bool isHeld, bool isDown)
    {
        // Reached in each frame in which the button is up or the hero isn't free; Deactivate
        // returns at once for a power that isn't running.
        if (!isHeld)
            ability.Deactivate();
        else if (!ability.IsRunning && !TryActivateAbility(ability) && isDown && IsTiredFor(ability))
            ExplainRefusal(ability);
    }

    void Step(Ability ability)
    {
        ability.UpdateAbility(Time.Delta);
        if (!ability.IsRunning || !ability.Settings.consumeEnergyWhenActive)
            return;
        if (HasEnergyToConsume(ability))
            energy.OrNull()?.ConsumeEnergy(ability.GetEnergyConsumation() * Time.Delta);
        else
            ability.Deactivate();
    }

    bool IsTiredFor(Ability ability) => !HasMinEnergyForActivation(ability) || !HasEnergyToConsume(ability);

    /// <summary>
    /// The percentage becomes a share: 25 asks for more than 0.25. The comparison is strict, so
    /// even a requirement of 0 fails when the energy is 0. An owner without an energy component
    /// passes both tests.
    /// </summary>
    bool HasMinEnergyForActivation(Ability ability) =>
        !energy.Exists() || ability.Settings.minEnergyRequired * Percent < energy.GetCurrentEnergy();

    /// <summary>
    /// A held power needs enough for this frame only, any other the full cost. With a cost of 10
    /// and frames of 0.02 seconds that is 0.2 against 10.
    /// </summary>
    bool HasEnergyToConsume(Ability ability) => !energy.Exists()
        || ability.GetEnergyConsumation() * (ability.Settings.isButtonPress ? Time.Delta : 1) <= energy.CurrentEnergy;
}
