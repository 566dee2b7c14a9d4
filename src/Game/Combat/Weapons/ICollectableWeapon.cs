namespace App.Weapons;

/// <summary>A weapon that the player can be given.</summary>
public interface ICollectableWeapon : ICollectableItem
{
    int NameID { get; }
    GunLoad GunLoad { get; }

    /// <summary>What it brings when its finder already owns the weapon; null: all of <see cref="GunLoad"/>.</summary>
    AmmoSettings? AmmoSettings { get; }

    void SetIsFromGameEvent(bool isFromGameEvent);
}
