namespace App.Weapons;

/// <summary>
/// A gun that sends off bullets, rays or rockets: in a hand, on a vehicle, on a machine. It keeps its own pace, magazine and
/// reload.
/// </summary>
public sealed partial class WeaponLauncher : WeaponBase, IWeapon
{
    /// <summary>The name that players read.</summary>
    public string gunName = "";
    public GunType gunType;
    public bool isAutomat;
    public Transform? leftHandPosition;

    /// <summary>Only every so many bullets of one shot leave a mark, so that a wall isn't hidden by dust.</summary>
    public int impactParticlesDensity = 1;

    /// <summary>Reloads, locks on and turns its barrels. Racks write it; a gun that is held by hand needs it set.</summary>
    public bool OnActive;

    /// <summary>Aims through the pointer on the screen, not along the muzzle.</summary>
    public bool OnScreenAiming;

    /// <summary>The muzzles, used in turn.</summary>
    public Transform[] MissileOuter = [];

    /// <summary>What is fired.</summary>
    public SceneObject? Missile;

    /// <summary>Half the seconds between two shots.</summary>
    public float FireRate = 0.1f;

    /// <summary>How far a bullet strays, in hundredths of its way.</summary>
    public float Spread = 1;

    /// <summary>Pushes projectiles that fly by force.</summary>
    public float ForceShoot = 8000;

    /// <summary>Bullets a shot.</summary>
    public int NumBullet = 1;

    /// <summary>The reserve that comes with a new gun.</summary>
    public int AmmoCommonReserve = 20;
    public int AmmoReserve = 20;
    public int Ammo = 10;
    public int AmmoMax = 10;
    public bool InfinityAmmo;

    /// <summary>Seconds.</summary>
    public float ReloadTime = 1;

    /// <summary>The case that flies out, and where.</summary>
    public SceneObject? Shell;
    public float ShellLifeTime = 4;
    public Transform[] ShellOuter = [];
    public int ShellOutForce = 300;

    /// <summary>The light of the shot.</summary>
    public SceneObject? Muzzle;
    public float MuzzleLifeTime = 2;

    public AudioClip[] SoundGun = [];
    public AudioClip? SoundReloading, SoundReloaded;

    /// <summary>Of the gun itself.</summary>
    public Animator? weaponAnimator;

    /// <summary>In metres.</summary>
    public float range;

    public AudioSource? audioSource;

    public event Action? OnShot;
    public event Action? OnReload;

    public float Range => range;

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => gunType;

    public bool IsAutomat() => isAutomat;

    public Transform? GetLeftHandPosition() => leftHandPosition;

    public void RegisterOnShot(Action handler) => OnShot += handler;

    public void UnregisterOnShot(Action handler) => OnShot -= handler;

    public void RegisterOnReload(Action handler) => OnReload += handler;

    public void UnregisterOnReload(Action handler) => OnReload -= handler;

    public int GetAmmo() => Ammo;

    public void SetAmmo(int ammo) => Ammo = ammo;

    public void SetAmmoReserve(int reserve) => AmmoReserve = reserve;

    public int GetAmmoReserve() => AmmoReserve;

    public int GetAmmoCommonReserve() => AmmoCommonReserve;

    public string GetGunName() => gunName;

    public bool Shooting() => false;

    public void SetOwner(SceneObject owner) => Owner = owner;

    protected override void OnCreated() => smartPooler = ServiceLocator.Get<SmartPooler>();

    protected override void OnFirstFrame()
    {
        if (!Owner.Exists())
            // Helicopters of the police hang below others, who would be blamed for their shots.
            Owner = (FindAbove<VehicleComponents>().OrNull()?.Object).OrNull() ?? Object.Root;
        if (!audioSource.Exists())
            audioSource = Object.AddUniqueComponent<AudioSource>();
    }

    protected override void OnFrame()
    {
        if (OnActive)
        {
            TurnBarrels();
            if (Seeker)
                SeekTarget();
            CheckLock();
            Reload();
        }
        SetShootAnimation(false);
    }
}
