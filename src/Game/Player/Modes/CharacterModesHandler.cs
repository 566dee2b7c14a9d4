namespace App.Player;

/// <summary>Knows what a person is doing and what may be started meanwhile.</summary>
public sealed class CharacterModesHandler : Component
{
    public CharacterMode GetRunningMode() => default; // open

    /// <summary>
    /// Whether something may begin now that bears these modes; Default stands for a controlled person who does nothing else.
    /// </summary>
    public bool ContainsRunningProvidersFlags(CharacterMode runningFlags) => false; // open

    public bool CanRunShotController() => false; // open

    public bool CanRunMeleeWeaponController() => false; // open

    public bool IsRunningAnyVehicleDrivers() => false; // open

    /// <summary>Answers whether there was one to stop.</summary>
    public bool StopRunningVehicleDrivers() => false; // open

    public bool TryRunVehicleDrivers(bool onlyThrowOutDriver) => false; // open

    public void TryStopAll() { } // open

    public IEnumerable<ICharacterModeProvider> GetRunningCharacterModeProvider() => []; // open

    public IEnumerable<T> GetCharacterModeProviders<T>(bool isOnlyRunning) where T : ICharacterModeProvider => []; // open
}
