namespace App.Vehicles;

/// <summary>A stream of acid from a tank: it burns people and washes riders off what they ride.</summary>
public sealed class AcidCannon : Component
{
    /// <summary>A bar as long as the stream, for designers: seen only with <see cref="debug"/>.</summary>
    public Transform? waterFlowObject;

    /// <summary>The stream itself, acid in spite of its name.</summary>
    public ParticleSystem? waterFlowParticles;

    /// <summary>Metres.</summary>
    public float MaxDistance = 10;
    public int layerMask = Layers.Seen;
    public bool debug;

    /// <summary>Metres a second by which the stream grows, and by which its end wanders up and down.</summary>
    const float Growth = 8, Wandering = 40;

    /// <summary>How far below the middle the end of the stream wanders, in metres at the end of its way.</summary>
    const float Highest = -1, Lowest = 5;

    /// <summary>Metres beyond its end at which it is that far from the middle: else a short stream would shoot up and down.</summary>
    const float Beyond = 2;

    /// <summary>Metres a second, and what it costs a rider.</summary>
    const float WashingSpeed = 8, RiderDamage = 5;

    TankManager? tank;
    VehicleComponents? vehicle;
    AudioSource? sound;

    /// <summary>Metres that the stream reaches so far, and that its end hangs below the middle.</summary>
    float Distance, Pulse = Highest;

    /// <summary>The end is on its way down.</summary>
    bool PulseBool;
    bool isClear;

    protected override void OnFirstFrame()
    {
        (tank, vehicle, sound) = (FindAbove<TankManager>(), FindAbove<VehicleComponents>(), Find<AudioSource>());
        Clear();
    }

    protected override void OnPhysicsStep()
    {
        if (tank.OrNull()?.Active == true)
            Control(InputUtils.TankMinigun.IsPressed);
        else if (!isClear)
            Clear();
    }

    public void Control(bool isFiring)
    {
        if (!isFiring)
        {
            Clear();
            return;
        }
        if (isClear)
            sound.OrNull()?.Play();
        isClear = false;
        vehicle.OrNull()?.Aim();
        Distance = MathF.Min(Distance + Time.Delta * Growth, MaxDistance);
        if (waterFlowParticles.OrNull() is { IsPlaying: false } stream)
            stream.Play();
        waterFlowObject.OrNull()?.Object.Active = debug;
        var way = Maths.SafeNormalize(Transform.Forward * (Distance + Beyond) - Transform.Up * Pulse);
        var isHitting = PhysicsQuery.Ray(Transform.Position, way, out var hit, Distance, layerMask, Triggers.Ignore);
        if (debug && waterFlowObject.Exists())
            waterFlowObject.LocalScale = waterFlowObject.LocalScale with { Z = isHitting ? hit.Distance : Distance };
        Wander();
        if (isHitting)
            Strike(hit.Collider);
    }

    public void Clear()
    {
        isClear = true;
        Distance = 0;
        waterFlowObject.OrNull()?.Object.Active = false;
        waterFlowParticles.OrNull()?.Stop();
        sound.OrNull()?.Stop();
    }

    void Wander()
    {
        if (Pulse <= Highest)
            PulseBool = true;
        else if (Pulse >= Lowest)
            PulseBool = false;
        Pulse += Time.Delta * (PulseBool ? Wandering : -Wandering);
    }

    void Strike(Collider collider)
    {
        var found = WhoIs.Resolve(collider, WhoIs.Masks.Flamethrower);
        if (found.IsEmpty)
            return;
        if (found.Compare(WhoIs.Masks.AllRagdollableHumans))
            found.GameObject.OrNull()?.Find<HumanFireManager>().OrNull()?.StartFire(tank!.Owner, acidType: true);
        else if (found.Compare(WhoIs.Masks.AllStreetVehicles) && found.GameObject!.TryFind(out VehicleComponents? ride))
            WashOff(ride);
    }

    void WashOff(VehicleComponents ride)
    {
        if (!ride.Driver.Exists())
            return;
        var rider = ride.Driver.Object;
        ride.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false);
        rider.Find<RagdollHelper>().OrNull()?.SetRagdollVelocity(Transform.Forward * WashingSpeed);
        rider.Find<Health>().OrNull()?.ApplyDamage(RiderDamage, 0, tank!.Owner);
    }
}
