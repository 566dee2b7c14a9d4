namespace App.Vehicles;

/// <summary>
/// What the dents of a vehicle do to it: they cost health while somebody drives, throw the driver out through the windscreen
/// and knock wheels off. A tank flattens it.
/// </summary>
public sealed class Deformation : VehicleDeformationBase
{
    /// <summary>Makes the designer's figures of the sensitivity handy.</summary>
    const float SensitivityScale = 0.3f;

    const float DroppedWheelRadius = 0.001f;

    /// <summary>Metres a second that a crash costs which pushes in the frame, and with which the driver flies at most.</summary>
    const float CrushSpeed = 33, FastestFlight = 14;

    /// <summary>Metres: from the middle of the nose to the windscreen, but at a corner only deep enough for the wheel there.</summary>
    const float CrushRadius = 1.7f, CrushDepth = 1.2f;

    /// <summary>The share of the wheels' limit to which a car that isn't in flames is crushed at most.</summary>
    const float WheelsHold = 0.95f;

    /// <summary>Metres from his seat to where he has come through the windscreen.</summary>
    static readonly Vector3 OverBonnet = new(0, 1, 1.2f);

    /// <summary>Metres by which something ten metres above a vehicle may be off, as long as that stands level.</summary>
    const float Level = 1;

    /// <summary>Seconds in which all parts that touch belong to one crash.</summary>
    const float CrashDuration = 0.5f;

    /// <summary>
    /// Metres a second of the hardest hit that costs nothing where sheet metal is already pushed in as far as it goes; and the share of the
    /// health that one at the last speed costs there.
    /// </summary>
    const float HarmlessHit = 8, FullHit = 40, CostOfFullHit = 0.14f;

    /// <summary>The mean bend of a part, over the sensitivity, at which it is lost altogether.</summary>
    public float damageCoeficient = 0.065f;
    public float healthSensitivity = 1;

    /// <summary>Whose mesh tells about seat and wheels.</summary>
    public ImpactDeformable? body;

    /// <summary>What is seen of the wheels, in the order of the colliders.</summary>
    public SceneObject[] wheels = [];
    public Wheel[] wheelColliders = [];

    /// <summary>Metres that a wheel arch must be pushed in for the wheel to fall off.</summary>
    public float wheelDropLimit = 1;

    /// <summary>Metres ahead of the driver's seat.</summary>
    public float sitPointAnchorOffset = 1;

    /// <summary>Metres that the body must be pushed in there to throw the driver out.</summary>
    public float sitPointKickOutSensitivity = 0.1f;

    /// <summary>Fall off with him.</summary>
    public DropOff[] kickOutRelated = [];
    public FragmentablePart? windshield;
    public bool isWreck;

    /// <summary>Seconds from the last dent to its consequences.</summary>
    public float lateDamageDelay = 0.3f;

    readonly Action lateDamage;
    readonly List<DeformationData> parts = new(16);
    readonly List<BoxCollider> colliders = [];
    (Vector3 Center, Vector3 Size)[] collidersBackup = [];
    float[] wheelRadiuses = [];
    BodyAnchor seatAnchor;
    BodyAnchor[] wheelAnchors = [];
    Body rigid = null!;
    Vector3 velocityBeforeLastDamage;
    float mainColliderVolume, lastTotalDamagePercentage, crushedAt = float.MinValue, hardestHit;
    bool applyToHealth = true, isKickedOut;

    public Deformation() => lateDamage = LateDamage;

    bool IsCrashing => Time.Now < crushedAt + CrashDuration;

    /// <summary>A tank has been over it.</summary>
    public bool isTankSquashAreaCollision { get; set; }

    protected override void OnCreated()
    {
        rigid = this.GetComponentSafe<Body>()!;
        foreach (var part in this.GetComponentSafe<DeformationController>()!.GetDeformables())
        {
            parts.Add(DeformationData.Of(part));
            if (!isWreck)
                part.OnDeform += OnDeform;
        }
        // Before anybody sits in it, whose own colliders are none of these.
        FindAllBelow(colliders, includeInactive: true);
        collidersBackup = [.. colliders.Select(box => (box.center, box.size))];
    }

    protected override void OnDestroyed()
    {
        foreach (var (part, _) in parts)
        {
            part.OnDeform -= OnDeform;
            // A panel that was left behind somewhere waits for nothing any more.
            if (part.Exists() && !part.Object.Active && part.Object.Tag == Tags.FallenVehiclePart)
                part.Object.Destroy();
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        wheelRadiuses = [.. wheelColliders.Select(wheel => wheel.radius)];
        mainColliderVolume = DeformationData.VolumeOf(FindAll<Collider>().Aggregate(
            new Bounds(Transform.Position, Transform.Position), static (whole, collider) => whole.With(collider.Bounds)));
        if (isWreck)
            return;
        if (!body.Exists())
        {
            Log.Error($"{Object.Name} body reference is missing");
            return;
        }
        if (Vehicle.sitPoint.Exists())
            seatAnchor = new(body, Vehicle.sitPoint.Position + Transform.Forward * sitPointAnchorOffset + Transform.Up * 0.5f);
        wheelAnchors = [.. wheels.Select(wheel => new BodyAnchor(body, BeyondWheel(wheel)))];
    }

    /// <summary>Any part has a new dent. A series of them is looked at once, when it is over.</summary>
    public void OnDeform(ImpactDeformable part)
    {
        if (!IsCrashing)
            velocityBeforeLastDamage = rigid.Velocity;
        applyToHealth = Vehicle.Driver.Exists();
        CancelInvoke(lateDamage);
        Invoke(lateDamage, lateDamageDelay);
    }

    public void LateDamage()
    {
        if (body.Exists())
        {
            if (!isKickedOut && Vehicle.Driver.Exists() && seatAnchor.MovedBy(body) > sitPointKickOutSensitivity)
                ThrowDriverOut();
            for (var i = 0; i < wheelAnchors.Length; i++)
                if (wheelAnchors[i].MovedBy(body) > wheelDropLimit)
                    DropWheel(i);
        }
        var total = 0f;
        foreach (var (part, volume) in parts)
            if (part.Exists() && part.StructuralDamage > 0)
                total += volume / mainColliderVolume * GetDamage(part);
        // Else a car whose nose is pushed in could run into walls for ever.
        var least = Maths.InverseLerp(HarmlessHit, FullHit, hardestHit) * CostOfFullHit * healthSensitivity;
        var damage = Health.MaxHealth * MathF.Max(total - lastTotalDamagePercentage, least);
        (lastTotalDamagePercentage, hardestHit) = (total, 0);
        if (applyToHealth && damage > 0)
            Health.ApplyDamage(damage, DamageTypes.HitByVehicle, null);
    }

    /// <summary>The share of a part that its bends have cost, 0 to 1.</summary>
    public float GetDamage(ImpactDeformable part) =>
        Math.Clamp(part.AverageStructuralDamage * healthSensitivity * SensitivityScale / damageCoeficient, 0, 1);

    public void Crash()
    {
        if (isTankSquashAreaCollision)
            return;
        isTankSquashAreaCollision = true;
        OnTankSquashAreaTrigger();
    }

    /// <summary>A tank is on top of it.</summary>
    public void OnTankSquashAreaTrigger()
    {
        applyToHealth = false;
        for (var i = 0; i < wheels.Length; i++)
            DropWheel(i);
        if (isWreck)
            return;
        People.Kill();
        DestroyDoors();
        windshield.OrNull()?.Disintegrate();
        Vehicle.carSounds.OrNull()?.crash.OrNull()?.Play();
        PressDown();
        Squash();
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        hardestHit = MathF.Max(hardestHit, SpeedOfBlow(collision));
        if (!isWreck && !IsCrashing && body.Exists() && !body.IsDisabled && SpeedLostIn(collision) > CrushSpeed)
            CrushFrame(collision);
        // An empty one rolls over nobody.
        if (IsTankCollision || collision.OtherObject.FindAbove<TankManager>().OrNull() is not { Active: true })
            return;
        IsTankCollision = true;
        foreach (var (part, _) in parts)
            Soften(part);
        foreach (var box in colliders)
            if (box.Exists())
                // The hull itself would hold the tank's belly.
                Flatten(box, times: box.Object == Object ? 2 : 1);
    }

    /// <summary>What breaks gives way, and a lighter car is pushed along.</summary>
    float SpeedLostIn(in Collision collision)
    {
        var closing = Vector3.Dot(Maths.Flat(collision.RelativeVelocity), collision.Normal);
        if (closing <= CrushSpeed || collision.Other.FindAbove<BreakableItem>().Exists())
            return 0;
        return collision.OtherBody.OrNull() is { } other ? closing * other.mass / (other.mass + rigid.mass) : closing;
    }

    /// <summary>One deep dent in the middle of what was hit: before the windscreen, or at a wheel.</summary>
    void CrushFrame(in Collision collision)
    {
        crushedAt = Time.Now;
        var flight = -Maths.Flat(collision.RelativeVelocity);
        velocityBeforeLastDamage = flight * MathF.Min(1, FastestFlight / flight.Length());
        body!.Crush(collision.Points.Middle, collision.Normal * DepthOfCrush(), CrushRadius);
    }

    /// <summary>
    /// Without a wheel a car crawls or no longer steers. That only happens to one whose flames tell that it is done for: else its driver
    /// would look for the fault in himself.
    /// </summary>
    float DepthOfCrush() => Find<VehicleExplosion>().OrNull()?.IsBlazing == true
        ? CrushDepth : MathF.Min(CrushDepth, wheelDropLimit * WheelsHold);

    protected override void OnRepair()
    {
        base.OnRepair();
        IsTankCollision = isTankSquashAreaCollision = isKickedOut = false;
        // The next dents count from the mended body on.
        lastTotalDamagePercentage = 0;
        CancelInvoke(lateDamage);
        EnableDoors(true);
        for (var i = 0; i < colliders.Count; i++)
            if (colliders[i].Exists())
                (colliders[i].center, colliders[i].size) = collidersBackup[i];
            else
                Log.Info($"Missing Collider at index {i}");
        for (var i = 0; i < wheels.Length; i++)
        {
            wheels[i].SetActiveSafe(true);
            if (wheelColliders[i].Exists())
                wheelColliders[i].radius = wheelRadiuses[i];
        }
    }

    /// <summary>The arch over a wheel: a little farther out than that, seen from the middle.</summary>
    Vector3 BeyondWheel(SceneObject wheel)
    {
        var aside = body!.Transform.Position - wheel.Transform.Position;
        return wheel.Transform.Position - aside * 0.3f - Maths.SafeNormalize(aside) * 0.2f;
    }

    void ThrowDriverOut()
    {
        isKickedOut = true;
        foreach (var panel in kickOutRelated)
            if (panel.Exists())
                panel.Now();
        windshield.OrNull()?.Disintegrate();
        var ragdoll = Vehicle.Driver.OrNull()?.Find<RagdollHelper>();
        Vehicle.ThrowOffDriver(relocateCharacter: true);
        if (!ragdoll.Exists())
            return;
        ragdoll.Transform.Position = Vehicle.sitPoint!.Position + Transform.Forward * OverBonnet.Z + Transform.Up * OverBonnet.Y;
        ragdoll.SetRagdollVelocity(velocityBeforeLastDamage);
    }

    void DropWheel(int index)
    {
        wheels[index].SetActiveSafe(false);
        if (wheelColliders[index].Exists())
            wheelColliders[index].radius = DroppedWheelRadius;
    }

    /// <summary>Sheet metal under tracks gives way like foil, to the sides more than down, and loose panels come off at once.</summary>
    static void Soften(ImpactDeformable part)
    {
        (part.Hardness, part.RandomFactorDeformation, part.DeformationsScale) = (0.12f, 0.35f, new(1.5f, 0.9f, 1.5f));
        if (part.TryFind(out DropOff? panel))
            panel.impactLimit = 0.02f;
    }

    /// <summary>Halves a box along the axis that stands upright and lets it down, so that a tank can roll over it.</summary>
    void Flatten(BoxCollider box, int times)
    {
        var above = Transform.Position + Vector3.UnitY * 10 - box.Transform.Position;
        // A tank that climbs onto it tilts it. Then none of its axes is level, and their signs choose the side that gives.
        var (up, ahead, right) = (Side(box.Transform.Up), Side(box.Transform.Forward), Side(box.Transform.Right));
        var (scale, shift) = (up, ahead, right) switch
        {
            (-1, 1, 1) => (new Vector3(1, 1, 0.5f), new Vector3(0, 0, -0.2f)),
            (1, 1, 1) => (new Vector3(1, 0.5f, 1), new Vector3(0, -0.2f, 0)),
            (1, -1, 1) => (new Vector3(1, 1, 0.5f), new Vector3(0, 0, 0.2f)),
            (1, 1, -1) => (new Vector3(0.5f, 1, 1), new Vector3(0.2f, 0, 0)),
            _ => (Vector3.One, Vector3.Zero),
        };
        for (var i = 0; i < times; i++)
            (box.size, box.center) = (box.size * scale, box.center + shift);

        // Whoever only brushes past a tank on a level street keeps his form.
        int Side(Vector3 axis) => Vector3.Dot(axis, above) is var side && MathF.Abs(side) < Level ? 0 : Math.Sign(side);
    }
}
