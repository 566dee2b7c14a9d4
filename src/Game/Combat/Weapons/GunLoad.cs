namespace App.Weapons;

/// <summary>An amount of ammunition for one weapon kind.</summary>
public struct GunLoad(GunType gunType, int ammo, int reserveAmmo, bool isFromGameEvent = false)
{
    public GunType gunType = gunType;

    /// <summary>Rounds in the magazine; for grenades and bombs, pieces.</summary>
    public int ammo = ammo;

    public int reserveAmmo = reserveAmmo;

    /// <summary>A festival lends the weapon; it doesn't become the player's own.</summary>
    public bool isFromGameEvent = isFromGameEvent;

    public readonly int GetTotalAmmo() => ammo + reserveAmmo;
}
