namespace App.Weapons;

/// <summary>Aims the muzzle of a gun in the hands of somebody who is not the player.</summary>
public sealed class AimShot : Component
{
    /// <summary>Seconds between two looks at the target.</summary>
    public float AimLate = 0.3f;
}
