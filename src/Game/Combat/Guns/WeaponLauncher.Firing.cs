/*
 * Fires the gun and runs its reload. Shoot checks ammunition and pace, then Fire aims, finds where
 * the flight starts, pops flash, bullets and shell from the pooler and raises OnShot. While
 * OnActive is set, OnFrame calls TurnBarrels and Reload. The two paths meet in Ammo, which Fire
 * lowers and FillMagazine refills, and in torqueTemp, which Fire sets and TurnBarrels wears down.
 */
namespace App.Weapons;

/// <summary>The shot, and what has to happen before the next one.</summary>
public sealed partial class WeaponLauncher
{
    static readonly NameHash shootAnimHash = "shoot";

    /// <summary>Metres above the feet of whoever holds it.</summary>
    const float ShoulderHeight = 1.35f;

    /// <summary>What the next shot is aimed at.</summary>
    Vector3 focus = new(float.MaxValue);

    SmartPooler? smartPooler;
    Vector3 torqueTemp;
    /// <summary>
    /// Time of the last shot plus FireRate. Shoot adds FireRate once more: with 0.1, a shot at 10.0
    /// stores 10.1 and the next can go after 10.2.
    /// </summary>
    float nextFireTime;
    float reloadTimeTemp;

    /// <summary>The muzzle of the next shot.</summary>
    int currentOuter;

    public bool Reloading { get; private set; }

    /// <summary>What is left of the reload, 1 down to 0.</summary>
    public float ReloadingProcess { get; private set; }

    Transform CurrentMuzzle => MissileOuter.Length > 0 ? MissileOuter[currentOuter] : Transform;

    /// <summary>
    /// Turns only the muzzle whose turn it is. Fire then moves on to the next, so with several
    /// muzzles call this before each shot.
    /// </summary>
    public void FocusMissileOuterTo(Vector3 point)
    {
        focus = point;
        if (MissileOuter.Length > 0)
            CurrentMuzzle.LookAt(point);
    }

    public void Shoot()
    {
        if (InfinityAmmo)
            Ammo = 1;
        if (Ammo >= 1 && Time.Now > nextFireTime + FireRate)
            Fire();
        // Set even if no shot went off. OnFrame clears it every frame, so it lasts only while
        // Shoot keeps being called.
        SetShootAnimation(true);
    }

    public void SetShootAnimation(bool isShooting) => weaponAnimator.OrNull()?.SetBool(shootAnimHash, isShooting);

    void Fire()
    {
        FindAimPoint();
        torqueTemp = TorqueSpeedAxis;
        Ammo--;
        // Read before currentOuter moves on, so that the bullets leave from the muzzle that
        // FocusMissileOuterTo has turned.
        var (position, rotation) = (CurrentMuzzle.Position, CurrentMuzzle.Rotation);
        var (start, ahead) = FindStart(position);
        if (MissileOuter.Length > 0)
            currentOuter = (currentOuter + 1) % MissileOuter.Length;
        if (smartPooler.Exists())
        {
            ShowMuzzle(position, rotation);
            // A density of 3 lets bullets 0, 3 and 6 leave marks; 0 can't be a divisor, so it
            // stands for the first bullet only.
            for (var i = 0; i < NumBullet && Missile.Exists(); i++)
                SendOff(start, ahead, emitsParticles: impactParticlesDensity == 0 ? i == 0 : i % impactParticlesDensity == 0);
            EjectShell();
        }
        if (SoundGun.Length > 0)
            audioSource.OrNull()?.PlayOneShot(SoundGun.GetRandom());
        nextFireTime = Time.Now + FireRate;
        Scares.Add(position);
        OnShot?.Invoke();
    }

    void ShowMuzzle(Vector3 position, Quaternion rotation)
    {
        // Through a scope nobody sees it, and it could not go back before that closes.
        if (!Muzzle.Exists() || !CurrentMuzzle.Object.ActiveInHierarchy)
            return;
        var flash = smartPooler!.Pop(Muzzle, position, rotation, out var poolable);
        flash.SetParent(CurrentMuzzle.Object);
        if (poolable.IsNew)
            poolable.UpdatePushTime(MuzzleLifeTime);
    }

    /// <summary>Whoever stands nearer than the muzzle is hit as well, and no stretched arm shoots through a wall.</summary>
    (Vector3 Start, Vector3 Ahead) FindStart(Vector3 muzzle)
    {
        if (leftHandPosition.Exists() && Owner.Exists())
        {
            var shoulder = Owner.Transform.Position + Vector3.UnitY * ShoulderHeight;
            // Until something sets focus, its huge coordinates square to infinity, so it never
            // counts as nearer.
            var isFocusNearer = Vector3.DistanceSquared(shoulder, focus) < Vector3.DistanceSquared(shoulder, muzzle);
            // The owner's layer is masked out, or the line could end at the body it starts in.
            // With a wall in between, the bullet starts at the shoulder and flies towards the
            // muzzle, into that wall.
            if (isFocusNearer || PhysicsQuery.Line(shoulder, muzzle, out _, RayShoot.Mask & ~(1 << Owner.Layer), Triggers.Ignore))
                return (shoulder, Vector3.Normalize((isFocusNearer ? focus : muzzle) - shoulder));
        }
        return (muzzle, CurrentMuzzle.Forward);
    }

    void SendOff(Vector3 position, Vector3 ahead, bool emitsParticles)
    {
        var direction = ahead
            + new Vector3(Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread)) / 100;
        var bullet = smartPooler!.Pop(Missile!, position, Maths.LookRotation(ahead));
        bullet.Transform.Forward = direction;
        if (bullet.TryFind(out DamageBase? damage))
        {
            (damage.smartPooler, damage.Owner, damage.TargetTag, damage.IgnoreTag) = (smartPooler, Owner, TargetTag, IgnoreTag);
            damage.emitImpactParticles = emitsParticles;
            if (damage is RayShoot ray)
                ray.Cast();
        }
        if (bullet.TryFind(out WeaponBase? projectile))
            (projectile.Owner, projectile.Target, projectile.TargetTag, projectile.IgnoreTag) =
                (Owner, target.OrNull() ?? Target, TargetTag, IgnoreTag);
        if (RigidbodyProjectile && bullet.TryFind(out Body? body))
        {
            // Overwrites the speed that a reused projectile may have kept, and passes on that of a
            // moving owner.
            body.Velocity = Owner.Exists() && Owner.TryFind(out Body? carrier) ? carrier.Velocity : Vector3.Zero;
            body.AddForce(direction * ForceShoot);
        }
    }

    void EjectShell()
    {
        if (!Shell.Exists())
            return;
        // Some guns have fewer openings for cases than muzzles.
        var outer = ShellOuter.Length > 0 ? ShellOuter[currentOuter % ShellOuter.Length] : Transform;
        var shell = smartPooler!.Pop(Shell, outer.Position, Quaternion.Normalize(new(Chance.OnSphere(), Chance.Value)),
            out var poolable);
        if (poolable.IsNew)
            poolable.UpdatePushTime(ShellLifeTime);
        shell.Find<ShellCase>().OrNull()?.Fly(outer.Forward);
        if (!shell.TryFind(out Body? body))
            return;
        body.Velocity = body.AngularVelocity = Vector3.Zero;
        body.AddForce(outer.Forward * ShellOutForce);
    }

    void TurnBarrels()
    {
        if (!TorqueObject.Exists())
            return;
        TorqueObject.Transform.LocalRotation *= Maths.Euler(torqueTemp * Time.Delta);
        // Takes off the share Time.Delta: at 50 frames a second 2% a frame, which leaves about 36%
        // after a second without shots.
        torqueTemp = Maths.Lerp(torqueTemp, Vector3.Zero, Time.Delta);
    }

    void Reload()
    {
        if (Reloading)
        {
            ReloadingProcess = (reloadTimeTemp + ReloadTime - Time.Now) / ReloadTime;
            if (Time.Now >= reloadTimeTemp + ReloadTime)
                FillMagazine();
        }
        else if (Ammo <= 0)
        {
            // Without reserve this runs every frame and keeps restarting the lock timer, which
            // holds off a new lock.
            Unlock();
            if (AmmoReserve >= 1)
                BeginReload();
        }
    }

    void BeginReload()
    {
        Reloading = true;
        reloadTimeTemp = Time.Now;
        audioSource.OrNull()?.PlayOneShot(SoundReloading);
        OnReload?.Invoke();
    }

    void FillMagazine()
    {
        Reloading = false;
        audioSource.OrNull()?.PlayOneShot(SoundReloaded);
        // With AmmoMax 10 and 7 in reserve, Ammo becomes 7 and the reserve 0. Ammo is replaced,
        // not added to, as a reload starts only once it is used up.
        Ammo = Math.Min(AmmoMax, AmmoReserve);
        AmmoReserve -= Ammo;
    }
}
