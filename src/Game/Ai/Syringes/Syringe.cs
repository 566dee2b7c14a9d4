/*
 * Fires single darts at whatever VirtualTarget reports as hit. Shoot only notes the time; OnFrame
 * reloads first, then calls Fire while that note is fresh and the pause after the last dart is
 * over. Fire sorts the hit into a person, a rider or a vehicle: people get a HeadExplosion, cars a
 * CarExplosion, both popped from the pool and started by their SetTarget. A dart that meets
 * something within range also draws a trail, plays a sound and costs a round.
 */
namespace App.AI;

/// <summary>
/// A dart gun. People whom it hits choke until their heads burst, riders after they were thrown off; the wheels of a car swell and burst.
/// </summary>
public sealed class Syringe : Component, IWeapon
{
    const float ReloadDuration = 2, Pause = 2, TrailTime = 3;

    /// <summary>Rounds that never end.</summary>
    const float Plenty = 10000;

    /// <summary>Of the movements of choking, the one that ends in death.</summary>
    const int Choking = 201;

    const int TauntOnceIn = 4;

    public AudioClip[] watchYourHeadClip = [], fireClip = [];
    public AudioSource? audioSource;
    public AudioClip? reloadClip;
    public bool infiniteAmmo;

    /// <summary>Metres.</summary>
    public float maxDistance = 50;

    /// <summary>Seconds between two shots of those who ask for it.</summary>
    public float fireSpeed = 3;
    public float ammo = 1;
    public int ammoReserve;

    /// <summary>Metres a second by which a car that is hit jumps.</summary>
    public float hitUpPower = 1;
    public SceneObject headExplosionTemplate = null!, carExplosionTemplate = null!, trailTemplate = null!;
    public Transform bulletOut = null!;
    public Transform? leftHandPosition;

    readonly DurationTimer reloadTimer = new();
    SmartPooler? smartPooler;
    VirtualTarget? virtualTarget;
    SceneObject? owner;
    /// <summary>
    /// The lowest value stands for no request yet, so nothing is fired before the first Shoot.
    /// </summary>
    double lastShootTime = double.MinValue;
    /// <summary>
    /// blockedFor is a point in physics time, not a length. The low lastFireTime lets
    /// ShootPauseIsCorrect agree before the first dart.
    /// </summary>
    float lastFireTime = float.MinValue, blockedFor;

    Action? OnShot, OnReload;

    public float Range => maxDistance;

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => GunType.HeadCracker;

    public string GetGunName() => "Head Cracker";

    public bool IsAutomat() => false;

    public Transform? GetLeftHandPosition() => leftHandPosition;

    public void SetOwner(SceneObject owner) => this.owner = owner;

    /// <summary>Its darts find what the player looks at by themselves.</summary>
    public void FocusMissileOuterTo(Vector3 point) { }

    /// <summary>The shot itself follows in the next frame.</summary>
    public void Shoot() => lastShootTime = Time.ExactNow;

    /// <summary>
    /// A request holds for the length of one frame: with frames of 0.02 seconds, a Shoot at 10.00
    /// counts until 10.02. Without a round it lapses.
    /// </summary>
    public bool Shooting() => lastShootTime >= Time.ExactNow - Time.Delta && ammo > 0;

    public bool ShootPauseIsCorrect() => Time.Now - lastFireTime >= fireSpeed;

    public int GetAmmo() => (int)MathF.Round(ammo);

    public void SetAmmo(int ammo) => this.ammo = ammo;

    public int GetAmmoReserve() => ammoReserve;

    public void SetAmmoReserve(int reserve) => ammoReserve = reserve;

    public int GetAmmoCommonReserve() => 1;

    public void RegisterOnShot(Action handler) => OnShot += handler;

    public void UnregisterOnShot(Action handler) => OnShot -= handler;

    public void RegisterOnReload(Action handler) => OnReload += handler;

    public void UnregisterOnReload(Action handler) => OnReload -= handler;

    /// <summary>Draws the way of a dart to somebody's head.</summary>
    public void RenderTrail(SceneObject target) =>
        RenderTrail((target.Find<PlayerAnimatorHandler>().OrNull()?.Animator.GetBone(HumanBone.Head)).OrNull()?.Position
            ?? target.Transform.Position);

    protected override void OnFirstFrame()
    {
        smartPooler = ServiceLocator.Get<SmartPooler>(showError: true);
        virtualTarget = ServiceLocator.Get<VirtualTarget>(showError: true);
        audioSource = this.GetComponentSafe<AudioSource>();
    }

    protected override void OnFrame()
    {
        Reload();
        if (Time.PhysicsNow >= blockedFor && Shooting())
            Fire();
    }

    void Reload()
    {
        // Endless rounds are filled up again in every frame, so the empty state that starts the
        // timer is not reached.
        if (infiniteAmmo)
            ammo = Plenty;
        else if (ammo == 0 && !reloadTimer.Running() && ammoReserve > 0)
        {
            reloadTimer.Run(ReloadDuration);
            audioSource.OrNull()?.PlayOneShot(reloadClip);
        }
        if (!reloadTimer.TryFinish())
            return;
        // The reserve can be changed from outside while the timer runs, so it is looked at again.
        if (ammoReserve <= 0)
            return;
        ammo = 1;
        ammoReserve--;
    }

    void Fire()
    {
        if (!virtualTarget.Exists() || !smartPooler.Exists())
            return;
        var hit = virtualTarget.Hit;
        // Measured from the muzzle. A shot at nothing or too far away ends here, without a sound,
        // a pause or the loss of a round.
        if (!hit.Collider.Exists() || Vector3.Distance(hit.Point, bulletOut.Position) > maxDistance)
            return;
        // Its windows, too.
        var vehicle = WhoIs.Resolve(hit.Collider, WhoIs.Masks.AllVehicles).GameObject.OrNull()
            ?? hit.Collider.FindAbove<VehicleComponents>().OrNull()?.Object;
        // FindPerson may throw a rider off while it looks, so it is more than a question. The
        // vehicle itself is hit only if no person comes of it.
        if (FindPerson(hit.Collider, vehicle).OrNull() is { } person)
            HitPerson(person);
        else if (vehicle.Exists())
            HitCar(vehicle);
        RenderTrail(hit.Point);
        PlayAny(fireClip);
        // Shooting can still be true in the following frame; this pause keeps one request from
        // firing two darts.
        blockedFor = Time.PhysicsNow + Pause;
        lastFireTime = Time.Now;
        ammo--;
    }

    /// <summary>Also whoever rides on what was hit; he is thrown off.</summary>
    static SceneObject? FindPerson(Collider collider, SceneObject? vehicle)
    {
        if (WhoIs.Resolve(collider, WhoIs.Masks.AllHumans).GameObject.OrNull() is { } person)
            return person;
        if (collider.Object.Root.Layer == Layers.Enemy)
            return collider.Object.Root;
        // Only an open vehicle gives up its rider. Without Health he is thrown off too, but not
        // returned, and the vehicle takes the hit instead.
        return vehicle.Exists() && vehicle.TryFind(out VehicleComponents? hub) && hub.IsOpen
            && hub.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false).OrNull() is { } rider
            && rider.TryFind<Health>(out _)
                ? rider.Object : null;
    }

    void HitPerson(SceneObject person)
    {
        // A Choke other than 0 means that he is choking already, so another dart starts no second
        // effect; it still clears his aggression.
        if (person.TryFind(out PlayerAnimatorHandler? animator) && animator.Choke == 0)
        {
            animator.Choke = Choking;
            Pop(headExplosionTemplate, person).Find<HeadExplosion>()!.SetTarget(person, owner, explosionTime: 0, pumping: true);
        }
        person.FindBelow<AggressionTracker>().OrNull()?.ClearAggresion();
        if (Chance.OneIn(TauntOnceIn))
            PlayAny(watchYourHeadClip);
    }

    void HitCar(SceneObject car)
    {
        if (!car.TryFind(out Health? health) || health.Dead() || !car.TryFind<CarController>(out _))
            return;
        if (car.TryFind(out Body? body))
            body.AddForce(Vector3.UnitY * (body.mass * hitUpPower), ForceMode.Impulse);
        // CarExplosion destroys itself on a car that was hit before, so a second dart makes the
        // car jump but leaves its wheels alone.
        Pop(carExplosionTemplate, car).Find<CarExplosion>()!.SetTarget(car);
    }

    SceneObject Pop(SceneObject template, SceneObject target) =>
        smartPooler!.Pop(template, target.Transform.Position, Quaternion.Identity);

    void RenderTrail(Vector3 to)
    {
        var from = bulletOut.Position;
        // Height is dropped so that the owner turns without tilting. A shot straight up or down
        // leaves no direction, and he stays as he stands.
        var way = Maths.Flat(to - from);
        if (owner.Exists() && way != Vector3.Zero)
            owner.Transform.EulerAngles = owner.Transform.EulerAngles with { Y = Maths.EulerOf(Maths.LookRotation(way)).Y };
        var trail = smartPooler!.Pop(trailTemplate, from, Quaternion.Identity, out var poolable);
        trail.Find<PathTrailRenderer>()!.RenderPath(from, to);
        poolable.UpdatePushTime(TrailTime);
    }

    void PlayAny(AudioClip[] clips)
    {
        // An empty array means silence, as there would be nothing to choose from.
        if (clips.Length > 0)
            audioSource.OrNull()?.PlayOneShot(Chance.Of(clips));
    }
}
