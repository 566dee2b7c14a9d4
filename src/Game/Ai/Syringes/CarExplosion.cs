/*
 * Goes through two phases with one car. SetTarget remembers its health, its wheels and their
 * scale, and marks it with SyringeCarRepair; OnFrame then enlarges the wheels for three seconds
 * and calls Burst once. Burst hides the wheels, damages and lifts the car, throws out its driver
 * and knocks over people nearby. Afterwards OnFrame only waits until the car's health is full
 * again, and RepairWheelsAndDestroy then restores the wheels and removes the remains along with
 * this object.
 */
namespace App.AI;

/// <summary>Swells the wheels of a car until they burst, which throws out the driver and everybody around off his feet.</summary>
public sealed class CarExplosion : Component
{
    const float explosionTime = 3;

    /// <summary>Of the full health: what a burst costs the car, and its driver.</summary>
    const float CarDamage = 0.25f, DriverDamage = 0.2f;

    /// <summary>Seconds for which somebody lies whom the burst has thrown over.</summary>
    const float ShortestFall = 3, LongestFall = 7;

    /// <summary>The share of <see cref="sizeCurve"/> by which wheels grow.</summary>
    const float Swelling = 1 / 1.5f;

    /// <summary>By how much the wheels are larger, over the seconds since the hit.</summary>
    public Curve sizeCurve = [];
    public SceneObject? explosionTemplate, smokeTemplate;

    /// <summary>Where people and vehicles are looked for.</summary>
    public int targetMask = Layers.Mask(Layers.Default, Layers.Impact, Layers.Enemy);
    public AudioClip[] humanImpacts = [];

    /// <summary>Metres.</summary>
    public float impulseRadius = 10;

    /// <summary>Metres a second.</summary>
    public float hitUpPower = 5;

    readonly List<SceneObject> explosions = [], smokes = [];
    readonly List<GravityTarget> targets = new(16);
    readonly List<Collider> colliders = new(64);
    SmartPooler? smartPooler;
    AudioSource? audioSource;
    SceneObject? target;
    Health carHealth = null!;
    CarController carController = null!;
    Vector3 wheelScaleIni;
    float time;
    bool exploded;

    /// <summary>
    /// The component that SetTarget adds is the whole memory of a hit: a car counts as hit for as
    /// long as it carries it.
    /// </summary>
    public static bool WasCarHitBefore(SceneObject car) => car.TryFind<SyringeCarRepair>(out _);

    /// <summary>Only a car whose wheels never burst; for others it is gone at once.</summary>
    public void SetTarget(SceneObject car)
    {
        // At least one wheel is needed, because the scale of the first is kept as the scale of
        // them all.
        if (WasCarHitBefore(car) || !car.TryFind(out Health? health) || !car.TryFind(out CarController? controller)
            || controller.m_WheelMeshes.Length == 0)
        {
            Object.Destroy();
            return;
        }
        (target, carHealth, carController) = (car, health, controller);
        (time, exploded, wheelScaleIni) = (0, false, controller.m_WheelMeshes[0].Transform.LocalScale);
        Transform.Position = car.Transform.Position;
        audioSource.OrNull()?.Play();
        car.Add<SyringeCarRepair>().SetWheelExplosionController(this);
        Enabled = true;
    }

    public void RepairWheelsAndDestroy()
    {
        foreach (var wheel in carController.m_WheelMeshes)
            if (wheel.Exists())
            {
                wheel.Transform.LocalScale = wheelScaleIni;
                wheel.Active = true;
            }
        foreach (var remains in explosions.Concat(smokes))
            if (remains.Exists())
                remains.Destroy();
        Object.Destroy();
    }

    protected override void OnCreated()
    {
        smartPooler = ServiceLocator.Get<SmartPooler>(showError: true);
        audioSource = Find<AudioSource>();
        Enabled = target.Exists();
    }

    protected override void OnFrame()
    {
        if (!target.Exists())
            return;
        if (exploded)
        {
            // Somebody has had it mended, or its next life begins.
            if (carHealth.GetCurrentHealthNumeric() == carHealth.MaxHealth)
                RepairWheelsAndDestroy();
            return;
        }
        time += Time.Delta;
        // Each size is reckoned from the first scale, not from the current one, so growth does not
        // pile up. A curve value of 0.6 gives 0.6 / 1.5 = 0.4, a wheel 1.4 times its size.
        foreach (var wheel in carController.m_WheelMeshes)
            wheel.Transform.LocalScale = wheelScaleIni + wheelScaleIni * (sizeCurve.At(time) * Swelling);
        if (time > explosionTime)
            Burst(target);
    }

    void Burst(SceneObject car)
    {
        // From now on OnFrame takes the waiting branch, so that the wheels burst only once.
        exploded = true;
        audioSource.OrNull()?.Stop();
        foreach (var wheel in carController.m_WheelMeshes)
            BurstWheel(wheel);
        // A quarter of the full health, 100 of 400. It also brings an undamaged car below its
        // maximum; otherwise OnFrame would take it for mended in the next frame.
        carHealth.ApplyDamage(carHealth.MaxHealth * CarDamage, 0, null);
        // An impulse of mass times speed lifts light and heavy cars alike: 1200 kg times 5 is
        // 6000, which adds 5 metres a second.
        if (car.TryFind(out VehicleComponents? vehicle) && car.TryFind(out Body? body))
            body.AddForce(Vector3.UnitY * (body.mass * hitUpPower), ForceMode.Impulse);
        if ((vehicle.OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false)).OrNull() is { } driver)
            Anger(driver.Object);
        if (GetTargetsInRadius(Transform.Position, impulseRadius, targets))
            foreach (var person in targets)
                Throw(person);
        targets.Clear();
    }

    void BurstWheel(SceneObject wheel)
    {
        if (smartPooler.Exists() && explosionTemplate.Exists())
            explosions.Add(smartPooler.Pop(explosionTemplate, wheel.Transform.Position, Quaternion.Identity));
        if (smartPooler.Exists() && smokeTemplate.Exists())
        {
            var smoke = smartPooler.Pop(smokeTemplate, wheel.Transform.Position, Quaternion.Identity);
            // Hangs on the wheel's parent to move along with the car; on the wheel itself it would
            // vanish when that is switched off below.
            smoke.SetParent(wheel.Parent);
            smokes.Add(smoke);
        }
        wheel.Active = false;
    }

    static void Anger(SceneObject driver)
    {
        driver.FindBelow<AggressionTracker>().OrNull()?.SetAggresion();
        if (driver.TryFind(out Health? health))
            health.ApplyDamage(health.MaxHealth * DriverDamage, 0, null);
    }

    void Throw(GravityTarget person)
    {
        TryDoRagdoll(person.Owner!);
        person.Throw(Maths.SafeNormalize(person.Owner!.Transform.Position - Transform.Position), 1);
    }

    static void TryDoRagdoll(SceneObject person)
    {
        // Both parts are asked for before anything changes. Whoever lacks one does not go limp,
        // but Throw pushes him all the same.
        if (!person.TryFind(out RagdollHelper? ragdoll) || !person.TryFind(out RagdollInteractor? interactor))
            return;
        ragdoll.Ragdolled = true;
        interactor.SetStandUpTimer(Chance.Range(ShortestFall, LongestFall));
    }

    /// <summary>All people around. Whoever drives is thrown out of his vehicle for that.</summary>
    bool GetTargetsInRadius(Vector3 position, float radius, List<GravityTarget> list)
    {
        PhysicsQuery.OverlapSphere(position, radius, colliders, targetMask, Triggers.Ignore);
        // Vehicles come first, so that a collider of theirs yields whoever was thrown out; a null
        // is dropped by AddHumanTarget.
        foreach (var collider in colliders)
            if (WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles).GameObject.OrNull() is { } vehicle)
                AddHumanTarget(vehicle.TryKickOffDriver(), list);
            else
                AddHumanTarget(WhoIs.Resolve(collider, WhoIs.Masks.AllHumans).GameObject, list);
        return list.Count > 0;
    }

    /// <summary>Everybody but the hero.</summary>
    void AddHumanTarget(SceneObject? person, List<GravityTarget> list)
    {
        // One body may have many colliders, hence the look into the list; a second entry would
        // throw him twice.
        if (person.Exists() && person.Layer != Layers.Player && person.Tag != Tags.Player && !list.Holds(person))
            list.Add(new HumanGravityTarget(humanImpacts) { Owner = person });
    }
}
