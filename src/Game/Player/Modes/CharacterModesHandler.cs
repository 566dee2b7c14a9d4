/*
 * Tells what a person is doing by asking the mode components on him each time; it stores only the
 * lists and references that OnCreated fills. GetRunningMode names a single mode by importance,
 * while CanBegin and the CanRun methods hand a set of permitted modes to
 * ContainsRunningProvidersFlags. The vehicle methods and TryStopAll walk the same providers to
 * start or stop them.
 */
namespace App.Player;

/// <summary>Knows what a person is doing and what may be started meanwhile.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed class CharacterModesHandler : Component
{
    /// <summary>In the order in which they sit on the person: the first that can begin does.</summary>
    readonly List<ICharacterModeProvider> providers = new(20);

    /// <summary>What counts when several run at once, most telling first.</summary>
    ICharacterModeProvider[] byImportance = [];
    PlayerController? playerController;
    FlyController? flyController;
    SwimController? swimController;

    /// <summary>
    /// Somebody without a PlayerController counts as controlled.
    /// </summary>
    bool IsControlled => !playerController.Exists() || playerController.controlled;

    protected override void OnCreated()
    {
        FindAll(providers);
        playerController = Find<PlayerController>();
        flyController = Find<FlyController>();
        swimController = Find<SwimController>();
        // Parts that the person lacks are dropped, so GetRunningMode need not check for them. The
        // order decides: if CarDriver and ShotController both run, the car's mode is reported.
        byImportance =
        [
            .. ((ICharacterModeProvider?[])
            [
                this.GetComponentSafe<BikeDriver>(), this.GetComponentSafe<CarDriver>(), this.GetComponentSafe<BicycleDriver>(),
                this.GetComponentSafe<GyroboardDriver>(), this.GetComponentSafe<SkateboardDriver>(), Find<HelicopterDriver>(),
                Find<TankDriver>(), Find<MechDriver>(), Find<AirplaneDriver>(), Find<AdvancedFightController>(),
                this.GetComponentSafe<ShotController>(), Find<GrenadeThrowController>(), Find<GlideController>(),
                Find<ClimbController>(), Find<RopeController>(),
            ]).Where(mode => mode.Exists())!,
        ];
    }

    public CharacterMode GetRunningMode()
    {
        foreach (var mode in byImportance)
            if (mode.Running())
                return mode.CharacterMode;
        // Reached only when nothing in byImportance runs, so a shot fired in flight hides the
        // flying.
        if (flyController.Exists() && flyController.Running())
            return CharacterMode.Fly;
        if (swimController.Exists() && swimController.Running())
            return CharacterMode.Swim;
        return IsControlled ? CharacterMode.Default : CharacterMode.Uncontrolled;
    }

    /// <summary>
    /// Whether something may begin now that bears these modes; Default stands for a controlled person who does nothing else.
    /// </summary>
    public bool ContainsRunningProvidersFlags(CharacterMode runningFlags)
    {
        var isBusy = false;
        foreach (var provider in providers)
            if (provider.Running())
            {
                isBusy = true;
                // Fits when the provider's mode has no bit outside the permitted ones: with
                // Default | Glider | Mount, a running Glider passes and a running Swim does not.
                // One that fits is enough, even if another runs that does not.
                if ((provider.CharacterMode & ~runningFlags) == 0)
                    return true;
            }
        // Default must not let somebody through who is busy with a mode that is not permitted.
        if (isBusy)
            return false;
        if ((runningFlags & CharacterMode.Default) != 0)
            return IsControlled;
        // Idle and without control, he matches only a request for Uncontrolled alone.
        return runningFlags == CharacterMode.Uncontrolled && !IsControlled;
    }

    /// <summary>
    /// Throws for a mode without a line in ModeTable, such as Swim.
    /// </summary>
    public bool CanBegin(CharacterMode mode) => ContainsRunningProvidersFlags(ModeTable.From(mode));

    /// <summary>
    /// The first test refuses a second start: with Glider and Gun both running, CanBegin alone
    /// would agree because of Glider.
    /// </summary>
    public bool CanRunShotController() =>
        !ContainsRunningProvidersFlags(CharacterMode.Gun) && CanBegin(CharacterMode.Gun);

    public bool CanRunMeleeWeaponController() => ContainsRunningProvidersFlags(CharacterMode.Default);

    public bool IsRunningAnyVehicleDrivers()
    {
        foreach (var provider in providers)
            if (provider is ICharacterModeVehicleDriver && provider.Running())
                return true;
        return false;
    }

    /// <summary>Answers whether there was one to stop.</summary>
    public bool StopRunningVehicleDrivers()
    {
        var hasStopped = false;
        foreach (var provider in providers)
            if (provider is ICharacterModeVehicleDriver && provider.Running())
            {
                provider.Stop();
                hasStopped = true;
            }
        return hasStopped;
    }

    /// <param name="onlyThrowOutDriver">The seat stays empty then.</param>
    /// <param name="useTargetTrigger">Only through the door to which he has walked.</param>
    public bool TryRunVehicleDrivers(bool onlyThrowOutDriver, bool useTargetTrigger = false)
    {
        foreach (var provider in providers)
            if (provider is ICharacterModeVehicleDriver driver)
            {
                // Run returns nothing, so Running tells whether it took hold; if not, the next
                // driver has its turn.
                driver.Run(onlyThrowOutDriver, useTargetTrigger, isPassenger: false);
                if (driver.Running())
                    return true;
            }
        return false;
    }

    public void TryStopAll()
    {
        foreach (var provider in providers)
            if (provider.Running())
                provider.Stop();
        // Asked separately, so that flying ends even if the loop has not stopped it.
        if (flyController.Exists() && flyController.Running())
            flyController.Stop();
    }

    public IEnumerable<ICharacterModeProvider> GetRunningCharacterModeProvider() =>
        GetCharacterModeProviders<ICharacterModeProvider>(isOnlyRunning: true);

    /// <summary>
    /// Lazy: Running is asked only as the caller walks on, so a mode that has stopped meanwhile is
    /// left out.
    /// </summary>
    public IEnumerable<T> GetCharacterModeProviders<T>(bool isOnlyRunning) where T : ICharacterModeProvider
    {
        foreach (var provider in providers)
            if (provider is T found && (!isOnlyRunning || provider.Running()))
                yield return found;
    }
}
