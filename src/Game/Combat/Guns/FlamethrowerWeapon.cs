namespace App.Weapons;

/// <summary>Burns whatever stands in its flame, for as long as there is fuel.</summary>
public sealed class FlamethrowerWeapon : Component, IWeapon
{
    const int FullTank = 100;

    /// <summary>Fuel a second.</summary>
    const float AmmoDecreaseSpeed = 16;

    /// <summary>Seconds.</summary>
    const float ReloadDuration = 2.5f;

    /// <summary>What a second in the flame does; people burn from 1 on.</summary>
    const float HumanHeatSpeed = 1.4f, VehicleDamagePerSec = 100;

    /// <summary>Metres by which the flame goes into what stops it.</summary>
    const float Overlap = 0.2f;

    /// <summary>Metres between the nozzle and whoever holds it, and before the nozzle from which on it is turned to a point.</summary>
    const float ArmLength = 0.5f;

    /// <summary>Full tanks that come with a new one.</summary>
    const int CommonReserve = 10;

    public bool infiniteAmmo;

    /// <summary>The flame ends at the first obstacle.</summary>
    public bool testRaycast = true;
    public ParticlesGroup? flameParticles;

    /// <summary>The nozzle. Its size along z is the length of the flame.</summary>
    public Transform flameOuter = null!;

    /// <summary>The room of the flame, there only while it burns.</summary>
    public TriggerStaySensor flameCollider = null!;
    public int layerMask = Layers.Seen;

    /// <summary>In metres.</summary>
    public float maxDistance = 15;
    public Transform? leftHandPosition;
    public AudioClip? fireClip, reloadClip;

    /// <summary>The name that players read.</summary>
    public string gunName = "Flamethrower";

    readonly HashSet<Transform> checkedFlameTransforms = [];
    readonly DurationTimer reloadTimer = new();
    AudioSource audioSource = null!;
    SceneObject? owner;
    Action? onReload;
    float ammo;
    int ammoReserve;
    double lastShootTime = -1;

    public float Range => maxDistance;

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => GunType.Flamethrower;

    public bool IsAutomat() => true;

    /// <summary>What is nearer than the nozzle would turn the flame round.</summary>
    public void FocusMissileOuterTo(Vector3 point)
    {
        if (Vector3.Dot(point - flameOuter.Position, Transform.Forward) > ArmLength)
            flameOuter.LookAt(point);
        else
            flameOuter.LocalRotation = Quaternion.Identity;
    }

    public void Shoot() => lastShootTime = Time.ExactNow;

    public Transform? GetLeftHandPosition() => leftHandPosition;

    // A flame is not a row of shots: nobody is ever told of one.
    public void RegisterOnShot(Action handler) { }

    public void UnregisterOnShot(Action handler) { }

    public void RegisterOnReload(Action handler) => onReload += handler;

    public void UnregisterOnReload(Action handler) => onReload -= handler;

    public int GetAmmo() => (int)MathF.Round(ammo);

    public void SetAmmo(int ammo) => this.ammo = ammo;

    public void SetAmmoReserve(int reserve) => ammoReserve = reserve;

    public int GetAmmoReserve() => ammoReserve;

    public int GetAmmoCommonReserve() => CommonReserve;

    public string GetGunName() => gunName;

    public bool Shooting() => lastShootTime >= Time.ExactNow - Time.Delta && ammo > 0;

    public void SetOwner(SceneObject owner) => this.owner = owner;

    protected override void OnCreated()
    {
        audioSource = this.GetComponentSafe<AudioSource>()!;
        flameCollider.Stay += Burn;
        flameCollider.Object.Active = false;
    }

    protected override void OnDestroyed() => flameCollider.Stay -= Burn;

    protected override void OnDisabled() => PutOut();

    protected override void OnPhysicsStep() => checkedFlameTransforms.Clear();

    protected override void OnFrame()
    {
        Refuel();
        if (!Shooting())
        {
            PutOut();
            return;
        }
        ammo = MathF.Max(0, ammo - AmmoDecreaseSpeed * Time.Delta);
        if (ammo == 0)
            return;
        if (fireClip is not null && !audioSource.IsPlaying)
        {
            (audioSource.clip, audioSource.loop) = (fireClip, true);
            audioSource.Play();
        }
        if (!flameCollider.Object.Active)
        {
            flameCollider.Object.Active = true;
            flameParticles.OrNull()?.Play();
        }
        var length = FlameLength();
        flameOuter.LocalScale = flameOuter.LocalScale with { Z = length };
        // Whoever stands nearer than the nozzle burns as well.
        var room = flameCollider.Transform;
        (room.LocalPosition, room.LocalScale) = (new(0, 0, -ArmLength / length), new(1, 1, 1 + ArmLength / length));
    }

    void Refuel()
    {
        if (infiniteAmmo)
            ammo = FullTank;
        else if (ammo == 0 && !reloadTimer.Running() && ammoReserve > 0)
        {
            reloadTimer.Run(ReloadDuration);
            if (reloadClip is not null)
            {
                audioSource.Stop();
                audioSource.PlayOneShot(reloadClip);
            }
            onReload?.Invoke();
        }
        if (!reloadTimer.TryFinish())
            return;
        if (ammoReserve <= 0)
            return;
        ammo = FullTank;
        ammoReserve--;
    }

    void PutOut()
    {
        if (flameCollider.Object.Active)
        {
            flameParticles.OrNull()?.Stop();
            flameCollider.Object.Active = false;
        }
        if (!reloadTimer.Running() && audioSource.IsPlaying)
            audioSource.Stop();
    }

    float FlameLength() =>
        testRaycast && PhysicsQuery.Ray(
            flameOuter.Position, flameOuter.Forward, out var hit, maxDistance - Overlap, layerMask, Triggers.Ignore)
            ? hit.Distance + Overlap : maxDistance;

    /// <summary>Each thing once a physics step, however many colliders it has in the flame.</summary>
    void Burn(Collider other)
    {
        BurstWindow(FragmentablePart.TryGetFragmentablePart(other));
        var found = WhoIs.Resolve(other, WhoIs.Masks.Flamethrower);
        if (found.IsEmpty || found.GameObject == owner)
            return;
        var thing = found.GameObject!;
        var isNew = checkedFlameTransforms.Add(thing.Transform);
        if (thing.TryFind(out VehicleComponents? vehicle))
            Heat(vehicle.GetPersonByCollider(other, isNew));
        if (!isNew)
            return;
        if (found.Compare(WhoIs.Masks.AllRagdollableHumans))
            Heat(thing);
        else if (found.Compare(WhoIs.Masks.AllVehicles))
        {
            if (other.Object.Tag == Tags.VehicleCollider)
                BurstWindow(other.Find<FragmentablePart>());
            thing.Find<Health>().OrNull()?.ApplyDamage(VehicleDamagePerSec * Time.Delta, 0, owner);
        }
        else
            Plants.At(other).OrNull()?.Burn();
    }

    void Heat(SceneObject? person) =>
        person.OrNull()?.Find<HumanFireManager>().OrNull()?.Heat(HumanHeatSpeed * Time.Delta, owner);

    void BurstWindow(FragmentablePart? window)
    {
        const float Force = 2;
        if (window.Exists())
            window.Explode(Transform.Position - window.Transform.Position, Force);
    }
}
