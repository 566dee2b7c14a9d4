/*
 * Waits in OnFrame for the health to run out, then lets Fall hand the helicopter over to physics
 * and start a timer. The timer or a hard enough collision, whichever comes first, calls Explode,
 * which puts out and kills the driver, switches on the wreck destroyer and sets off the explosion.
 * The flags running and exploded only ever go from false to true, so each stage happens once.
 */
namespace App.Vehicles;

/// <summary>Lets a helicopter without any health left spin down in flames and burst, when it hits something or a little later.</summary>
public sealed class HelicopterCrashAnimation : Component
{
    public float rigidbodyDrag = 0.1f, rigidbodyAngularDrag = 0.1f;

    /// <summary>Seconds.</summary>
    public float explosionDelay = 5;
    public SceneObject? rotorFireGO;

    /// <summary>From its engine, as from that of any damaged vehicle.</summary>
    public SceneObject? smoke;

    /// <summary>Metres a second lost at once that it doesn't bear.</summary>
    const float ExplosionImpuls = 5;

    /// <summary>Radians a second squared.</summary>
    const float Spin = 100;

    readonly DurationTimer explosionTimer = new();
    Body body = null!;
    AudioSource? audioSource;
    Health? health;
    IExplosion? explosion;
    VehicleComponents? vehicleComponents;
    WreckDestroyer? wreckDestroyer;
    bool running, exploded;

    bool IsPlayers => Find<HelicopterManager>() is var manager && manager.Exists() && manager.active;

    public bool Running() => running;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        audioSource = Find<AudioSource>();
        health = FindBelow<Health>(includeInactive: true);
        explosion = Find<IExplosion>();
        vehicleComponents = Find<VehicleComponents>();
        wreckDestroyer = FindBelow<WreckDestroyer>(includeInactive: true);
        wreckDestroyer.OrNull()?.Enabled = false;
    }

    protected override void OnFrame()
    {
        if (!running && health.Exists() && health.Dead())
            Fall();
        // Without a Health the comparison with null is false, so there is no smoke; once it falls,
        // the rotor fire takes over.
        smoke.SetActiveSafe(!running && health.OrNull()?.GetCurrentHealth() <= VehicleExplosion.SmallFire);
        if (explosionTimer.Done())
            Explode();
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        // Impulse divided by mass is the change of speed: 12000 on 2000 kg makes 6 m/s, which
        // bursts it, while 8000 makes 4 and doesn't.
        if (running && !exploded && collision.Impulse / body.mass > ExplosionImpuls)
            Explode();
    }

    void Fall()
    {
        // Set first, as OnFrame would otherwise begin the fall again on each frame that finds the
        // health dead.
        running = true;
        Find<SplineFollower>().OrNull()?.Enabled = false;
        // Its floor above the streets would catch it.
        if (IsPlayers)
            ServiceLocator.GetGameObject(Tags.HeliGroundCollider, showError: true).OrNull()?.Find<Collider>().OrNull()?.Enabled = false;
        rotorFireGO.SetActiveSafe(true);
        (body.isKinematic, body.useGravity, body.frozen) = (false, true, FrozenAxes.None);
        (body.drag, body.angularDrag) = (rigidbodyDrag, rigidbodyAngularDrag);
        // One push at the start, not a steady one, and the same for any mass; from then on
        // rigidbodyAngularDrag wears the spin down.
        body.AddRelativeTorque(Vector3.UnitY * Spin, ForceMode.Acceleration);
        vehicleComponents.OrNull()?.handleTrigger.OrNull()?.Object.Active = false;
        explosionTimer.Run(explosionDelay);
    }

    void Explode()
    {
        // Stopped before the check, so that after a burst by collision the timer doesn't run on.
        explosionTimer.Stop();
        if (exploded)
            return;
        exploded = true;
        // Kills whomever KickOffCurrentDriver returns, after he is out; with nobody aboard the
        // rest still happens.
        if ((vehicleComponents.OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false)).OrNull() is { } driver)
            driver.Find<Health>().OrNull()?.Kill(0, null);
        wreckDestroyer.OrNull()?.Enabled = true;
        audioSource.OrNull()?.Enabled = false;
        explosion.OrNull()?.Explode();
    }
}
