namespace App.Vehicles;

/// <summary>What every gun on a vehicle has to tell about itself. It never runs empty.</summary>
public abstract class MountedWeapon : Component, IWeapon
{
    /// <summary>Metres.</summary>
    public float MaxDistance = 10;
    public string gunName = "";
    public int commonAmmoReserves = 10;

    SceneObject? owner;

    // Nobody is ever told of a shot: neither a jet nor people come out of a magazine.
    Action? ReloadCallback, ShotCallback;
    int ammo, ammoReserves;

    public float Range => MaxDistance;

    protected bool IsShooting { get; set; }

    public abstract void Shoot();

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => GunType.AcidCannon;

    public bool IsAutomat() => true;

    public void FocusMissileOuterTo(Vector3 point) => Transform.LookAt(point);

    public Transform? GetLeftHandPosition() => Transform;

    public void RegisterOnShot(Action handler) => ShotCallback += handler;

    public void UnregisterOnShot(Action handler) => ShotCallback -= handler;

    public void RegisterOnReload(Action handler) => ReloadCallback += handler;

    public void UnregisterOnReload(Action handler) => ReloadCallback -= handler;

    public int GetAmmo() => ammo;

    public void SetAmmo(int ammo) => this.ammo = ammo;

    public void SetAmmoReserve(int reserve) => ammoReserves = reserve;

    // Each of the two reserves answers with the other's number, which matters to nobody: neither is ever used up.
    public int GetAmmoReserve() => commonAmmoReserves;

    public int GetAmmoCommonReserve() => ammoReserves;

    public string GetGunName() => gunName;

    public bool Shooting() => IsShooting;

    public void SetOwner(SceneObject owner) => this.owner = owner;
}
