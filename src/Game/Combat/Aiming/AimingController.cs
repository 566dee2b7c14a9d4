namespace App.Weapons;

/// <summary>The hero looks through the scope of his gun.</summary>
public sealed class AimingController : Component, IResetable
{
    public bool CanAim { get; private set; } // open

    public bool IsAiming { get; private set; } // open

    public void ResetStates() { } // open
}
