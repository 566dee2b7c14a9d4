namespace App.Weapons;

/// <summary>Everything that can be fired or swung, by a person or from a vehicle.</summary>
public interface IWeapon : IEngineObject
{
    /// <summary>Effective range in metres.</summary>
    float Range { get; }

    /// <summary>The object with the weapon's model; holders show and hide the weapon by it alone.</summary>
    SceneObject GetGameObject();

    GunType GetGunType();

    /// <summary>True when the weapon is asked to shoot in every frame the trigger is held, not only in the first.</summary>
    bool IsAutomat();

    void FocusMissileOuterTo(Vector3 point);

    /// <summary>A request; the weapon decides by its cadence, ammunition and reload.</summary>
    void Shoot();

    /// <summary>Where the holder's left hand grips the weapon, or null.</summary>
    Transform? GetLeftHandPosition();

    void RegisterOnShot(Action handler);
    void UnregisterOnShot(Action handler);
    void RegisterOnReload(Action handler);
    void UnregisterOnReload(Action handler);

    int GetAmmo();
    void SetAmmo(int ammo);
    void SetAmmoReserve(int reserve);
    int GetAmmoReserve();

    /// <summary>The reserve that comes with a newly bought weapon of this kind.</summary>
    int GetAmmoCommonReserve();

    string GetGunName();

    /// <summary>True while a continuous stream (flame, beam) leaves the weapon in this frame.</summary>
    bool Shooting();

    void SetOwner(SceneObject owner);
}
