using System.Collections;

namespace App.Vehicles;

/// <summary>
/// Street furniture that falls when a vehicle hits it hard enough, and lies for a while. It only becomes a body then: a city has
/// thousands of them.
/// </summary>
public class BreakableItem : Component, IBreakableProp
{
    /// <summary>Seconds.</summary>
    const float DestroyTime = 30, LaserDamageInterval = 2, BurningTime = 8;

    /// <summary>
    /// Seconds in which it falls. What holds a vehicle after that is wedged, and lets it through: one that is slower, in metres a second.
    /// </summary>
    const float FallingTime = 1, Held = 3;

    /// <summary>Metres above the ground at which its foot lies, too: what is thrown far may come down on its tip.</summary>
    const float FootHeight = 0.5f;

    /// <summary>Kilogram metres a second.</summary>
    internal const float MaxMomentum = 40000, LaserMomentum = 20000;

    /// <summary>The share of a hit that counts for things that only tanks can crush.</summary>
    const float TankShare = 0.125f;

    /// <summary>So much of a vehicle's momentum pushes a prop with one newton second.</summary>
    internal const float MomentumPerImpulse = 50;

    /// <summary>By how much a vehicle counts more whose driver keeps his foot down: he gets through, and must not stop first.</summary>
    const float FootDown = 3;

    /// <summary>Kilograms from which on a vehicle feels all of a prop's weight: a lamp would nearly stop a motorbike.</summary>
    const float Car = 600;

    /// <summary>
    /// Before the player it flies faster than he drives on, by this factor, and aside and up by these shares of his speed: else he would
    /// drive through it. So many radians a second it tips aside.
    /// </summary>
    const float Ahead = 1.15f, Aside = 0.35f, Upwards = 0.15f, Tipping = 2.5f;

    /// <summary>Metres a second of a vehicle in the city. What it doesn't break then holds it.</summary>
    const float City = 14;

    /// <summary>On its pieces, as of a small car.</summary>
    const float BurstForce = 800;

    /// <summary>Kilograms, from the moment in which it breaks loose.</summary>
    public float mass = 15;

    /// <summary>How many times its weight a vehicle feels that tears it out of the ground.</summary>
    public float rooted = 1.8f;

    /// <summary>Kilogram metres a second.</summary>
    public float breakMomentum = 4000;
    public bool tankObject, ignoreLaser;

    /// <summary>It only tips over and keeps its place.</summary>
    public bool holdOnPlace;
    public Transform? centerOfMassOverride;

    /// <summary>The part that touches the ground when it has fallen, in its own frame. Without one it stays a body to the end.</summary>
    public Vector3? tip;

    /// <summary>It bursts instead of falling.</summary>
    public FragmentableObject? fragmentablePrefab;
    public AudioManager.AudioData audio = new();
    public AudioClip? fallingSound, fallSound;

    readonly DurationTimer nextLaserDamageTimer = new();
    AudioManager.Audio? audioFalling;
    Trigger? ground;
    bool isBroken, isHeld;
    float yieldsAt = float.MaxValue;

    /// <summary>Newton seconds with which a vehicle has hit it, and pushed since; see <see cref="FootDown"/>.</summary>
    float pressed;

    /// <summary>The player's vehicle, before which it flies.</summary>
    Body? sweeper;

    public event Action<BreakableItem>? Broken;

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!collision.OtherBody.Exists())
            StopNobody(collision);
        else if (!isBroken)
        {
            var momentum = MomentumOf(collision, tankObject);
            pressed = IsPushed(collision.OtherBody) && FallsBefore(collision.OtherBody) ? momentum * FootDown : momentum;
            TryBreak(collision, momentum);
        }
    }

    protected override void OnCollisionStay(Collision collision)
    {
        if (!collision.OtherBody.Exists() || collision.OtherObject.Root.Tag != Tags.Vehicle)
            return;
        if (Time.Now >= yieldsAt && collision.OtherBody.Velocity.Length() < Held)
            LetThrough(collision.OtherBody);
        else if (!isBroken)
            Press(collision);
    }

    /// <summary>A player who came too softly to break it, and keeps his foot down, gets through all the same.</summary>
    void Press(in Collision collision)
    {
        if (!IsPushed(collision.OtherBody!))
            return;
        pressed += collision.Impulse * FootDown * (tankObject ? TankShare : 1);
        TryBreak(collision, pressed);
    }

    static bool IsPushed(Body vehicle) => PlayersPush.DirectionOf(vehicle) != Vector3.Zero;

    void TryBreak(in Collision collision, float momentum)
    {
        if (pressed < breakMomentum
            || WhoIs.ResolveCollision(collision, WhoIs.Masks.AllVehicles) is not { IsEmpty: false } vehicle)
            return;
        isBroken = true;
        GiveWay(collision, mass * rooted * MathF.Min(1, collision.OtherBody!.mass / Car));
        var direction = Maths.SafeNormalize(Transform.Position - vehicle.Transform!.Position);
        momentum = MathF.Min(momentum, MaxMomentum);
        if (TryBurst(direction * collision.OtherBody!.mass))
            collision.OtherBody.AddForce(collision.OtherBody.Transform.Forward * momentum);
        else
        {
            DynamicState(Maths.Flat(direction), momentum);
            if (PlayersPush.IsBehind(collision.OtherBody))
                SweepAside(collision.OtherBody!);
        }
    }

    /// <summary>
    /// The player drives right behind it, and would stop with it. It flies past whatever breaks under him next, and lets him through where
    /// a wall holds it.
    /// </summary>
    void StopNobody(in Collision obstacle)
    {
        if (!sweeper.Exists() || obstacle.Other.Object.Layer == Layers.Ground)
            return;
        if (obstacle.Other.Find<IBreakableProp>().Exists())
        {
            LetThrough(obstacle.Other);
            Find<Body>()!.Velocity = -obstacle.RelativeVelocity;
        }
        else
            LetThrough(sweeper);
    }

    void LetThrough(Component other)
    {
        foreach (var own in FindAllBelow<Collider>())
            foreach (var part in other.FindAllBelow<Collider>())
                own.IgnoreCollision(part);
    }

    void SweepAside(Body vehicle)
    {
        sweeper = vehicle;
        var way = Maths.Flat(vehicle.Velocity);
        var aside = Maths.SafeNormalize(Vector3.Cross(Vector3.UnitY, way));
        aside *= Vector3.Dot(Transform.Position - vehicle.Transform.Position, aside) < 0 ? -1 : 1;
        var body = Find<Body>()!;
        body.AddForce(way * Ahead + (aside * Aside + Vector3.UnitY * Upwards) * way.Length(), ForceMode.VelocityChange);
        body.AddTorque(Vector3.Cross(Vector3.UnitY, aside) * Tipping, ForceMode.VelocityChange);
    }

    public void DestroyByForce(Vector3 force, float massModifier)
    {
        if (TryBurst(Maths.SafeNormalize(force) * BurstForce))
            return;
        var body = Release();
        PlaySound(audio.Clip);
        body.AddForce(force * (massModifier > 0 ? body.mass * massModifier : 1));
        Object.Destroy(DestroyTime);
    }

    internal bool IsBroken => isBroken;

    /// <summary>Its driver doesn't have to get past it.</summary>
    internal bool FallsBefore(Body vehicle) => !tankObject && breakMomentum < vehicle.mass * City;

    /// <summary>By a vehicle so heavy that nothing holds under it.</summary>
    public void RollOver(Body vehicle)
    {
        if (isBroken)
            return;
        isBroken = true;
        var momentum = Maths.Flat(vehicle.Velocity) * vehicle.mass;
        if (!TryBurst(momentum))
            DynamicState(Maths.SafeNormalize(momentum), MathF.Min(momentum.Length(), MaxMomentum));
    }

    /// <summary>A beam can push it again and again, unless it bursts.</summary>
    /// <param name="isHot">Its pieces burn.</param>
    public void OnLaserDamage(bool isHot = true)
    {
        if (ignoreLaser || nextLaserDamageTimer.InProgress())
            return;
        var direction = ServiceLocator.GetCamera()!.Transform.Forward;
        if (TryBurst(direction * BurstForce, isHot ? BurningTime : 0))
            return;
        DynamicState(direction, LaserMomentum);
        nextLaserDamageTimer.Run(LaserDamageInterval);
    }

    /// <summary>From now on it is a body that falls.</summary>
    public void DynamicState(Vector3 direction, float momentum)
    {
        ground = FindBelow<Trigger>().OrNull() ?? FeelGround();
        if (ground.Exists())
            ground.Enter = ground.Stay = Land;
        var body = Release();
        body.detection = DetectionMode.Continuous;
        if (centerOfMassOverride.Exists())
            body.centerOfMass = centerOfMassOverride.LocalPosition;
        body.AddForce(direction * MathF.Min(momentum / MomentumPerImpulse, FragmentableObject.FASTEST_PIECE * mass), ForceMode.Impulse);
        PlaySound(audio.Clip);
        audioFalling = PlaySound(fallingSound);
        Object.Destroy(DestroyTime);
        if (holdOnPlace && !isHeld)
            StartRoutine(Hold(Transform.Position));
    }

    /// <summary>Once, however it breaks.</summary>
    void TellBroken()
    {
        Broken?.Invoke(this);
        Broken = null;
    }

    /// <summary>It turns into a body now.</summary>
    protected virtual void OnDynamicState() { }

    internal static float MomentumOf(in Collision collision, bool isForTanks) =>
        collision.RelativeVelocity.Length() * collision.OtherBody!.mass * (isForTanks ? TankShare : 1);

    /// <summary>
    /// The vehicle was stopped and turned as by a wall, before anybody knew that this would break. It gets back what the prop's weight
    /// did not take.
    /// </summary>
    internal static void GiveWay(in Collision collision, float propMass)
    {
        var vehicle = collision.OtherBody!;
        var share = propMass / (vehicle.mass + propMass);
        vehicle.Velocity = collision.RelativeVelocity * (1 - share);
        vehicle.AngularVelocity = Vector3.Lerp(collision.OtherSpin, vehicle.AngularVelocity, share);
    }

    /// <summary>Only its pieces are left, if it has any. Else it has to fall.</summary>
    /// <param name="burning">Seconds; the pieces stay black.</param>
    bool TryBurst(Vector3 force, float burning = 0)
    {
        if (!fragmentablePrefab.Exists())
            return false;
        TellBroken();
        var pieces = ServiceLocator.Get<FragmentableObjectCache>(showError: true).OrNull()?.Get(fragmentablePrefab);
        if (pieces.Exists())
        {
            pieces.Spawn(Transform.Position, Transform.Rotation, Transform.LocalScale);
            pieces.Burn(burning, showBurnedObject: false);
            pieces.Disintegrate(force);
        }
        PlaySound(audio.Clip);
        Object.Active = false;
        Object.Destroy();
        return true;
    }

    /// <summary>It lies where it landed, and nobody stumbles over it.</summary>
    void Land(Collider other)
    {
        if (other.Object.Layer != Layers.Ground || !IsFootDown())
            return;
        audioFalling?.Stop();
        audioFalling = null;
        ground!.SetActiveCollider(false);
        ground.Enter = ground.Stay = null;
        isHeld = false;
        Object.Components.Add(new Felled());
        PlaySound(fallSound);
    }

    bool IsFootDown() => PhysicsQuery.Ray(Transform.Position + Vector3.UnitY, -Vector3.UnitY, out _, 1 + FootHeight,
        Layers.Mask(Layers.Ground), Triggers.Ignore);

    Body Release()
    {
        TellBroken();
        OnDynamicState();
        yieldsAt = Time.Now + FallingTime;
        Object.Loosen();
        var body = Object.AddUniqueComponent<Body>();
        body.mass = mass;
        body.isKinematic = false;
        return body;
    }

    Trigger? FeelGround()
    {
        if (tip is not { } place)
            return null;
        // A little thicker than itself, or it would lie there and not feel it.
        var thickness = Find<CapsuleCollider>().OrNull()?.radius ?? 0;
        var feeler = new SceneObject("Tip")
        {
            Layer = Layers.IgnoreRaycast, Transform = { LocalPosition = place },
            Components = { new SphereCollider { radius = MathF.Max(0.2f, thickness + 0.05f), isTrigger = true }, new Trigger() },
        };
        Object.Children.Add(feeler);
        return feeler.Find<Trigger>();
    }

    /// <summary>No frame callback: thousands of these stand in the city.</summary>
    IEnumerator Hold(Vector3 place)
    {
        isHeld = true;
        while (isHeld && holdOnPlace)
        {
            yield return null;
            Transform.Position = place;
        }
    }

    AudioManager.Audio? PlaySound(AudioClip? clip) =>
        ServiceLocator.Get<AudioManager>().OrNull()?.Play(clip, Transform.Position, audio.Distance.Min, audio.Distance.Max);
}
