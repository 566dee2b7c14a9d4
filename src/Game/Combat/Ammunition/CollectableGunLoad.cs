/*
 * Holds a pickup's load, which CollectableGunLoadFactory fills from the gun's launcher.
 */
namespace App.Weapons;

/// <summary>Ammunition that lies about.</summary>
public sealed class CollectableGunLoad : CollectableItem, ICollectableWeapon
{
    public GunLoad gunLoad;

    public GunLoad GunLoad => gunLoad;

    public AmmoSettings? AmmoSettings => null;

    /// <summary>
    /// The flag lives inside gunLoad, so assigning another load afterwards replaces it.
    /// </summary>
    public void SetIsFromGameEvent(bool isFromGameEvent) => gunLoad.isFromGameEvent = isFromGameEvent;
}
