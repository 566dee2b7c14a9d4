namespace App.Bosses;

/// <summary>A stream of acid that grows ahead of a mouth. It sets people alight, and nobody stays on a bicycle in it.</summary>
public sealed class BossAcidCannon : Component
{
    /// <summary>Metres a second: the stream grows, its aim sways, and a rider flies.</summary>
    const float Growth = 8, Sway = 40, Throw = 8;

    const float RiderDamage = 5;

    /// <summary>How far the aim sways up and down.</summary>
    const float LowestPulse = -1, HighestPulse = 5;

    /// <summary>Whoever animates the boss opens and closes it.</summary>
    public bool IsShooting;

    /// <summary>Stretched to the length of the stream, for those who look for faults.</summary>
    public Transform? waterFlowObject;
    public ParticleSystem? waterFlowParticles;

    /// <summary>Metres.</summary>
    public float MaxDistance = 10;
    public int layerMask = Layers.Seen;
    public bool debug;

    /// <summary>Answers for the fires.</summary>
    public SceneObject? owner;

    public float Distance { get; private set; }

    public float Pulse { get; private set; } = LowestPulse;

    /// <summary>The aim rises again.</summary>
    public bool PulseBool { get; private set; }

    protected override void OnFirstFrame() => Clear();

    /// <summary>The next one grows from the mouth again.</summary>
    protected override void OnDisabled() => Clear();

    protected override void OnPhysicsStep()
    {
        if (IsShooting)
            Flow();
        else if (Distance > 0)
            Clear();
    }

    void Clear()
    {
        waterFlowObject.OrNull()?.Object.Active = false;
        waterFlowParticles.OrNull()?.Stop();
        Distance = 0;
    }

    void Flow()
    {
        if (Distance == 0)
            waterFlowParticles.OrNull()?.Play();
        Distance = MathF.Min(MaxDistance, Distance + Growth * Time.Delta);
        waterFlowObject.OrNull()?.Object.Active = debug;
        // Longer than it is, or a stream that has only just begun would sway straight up and down.
        var way = Transform.Forward * (Distance + 2) - Transform.Up * Pulse;
        var isHit = PhysicsQuery.Ray(Transform.Position, way, out var hit, Distance, layerMask, Triggers.Ignore);
        Stretch(isHit ? hit.Distance : Distance);
        if (!isHit)
            return;
        PulseBool = Pulse > LowestPulse && (Pulse >= HighestPulse || PulseBool);
        Pulse += (PulseBool ? -Sway : Sway) * Time.Delta;
        Burn(hit.Collider);
    }

    void Stretch(float length)
    {
        if (waterFlowObject.Exists())
            waterFlowObject.LocalScale = waterFlowObject.LocalScale with { Z = length };
    }

    void Burn(Collider hit)
    {
        if (WhoIs.Resolve(hit, WhoIs.Masks.Flamethrower) is not { IsEmpty: false } found)
            return;
        if (found.Compare(WhoIs.Masks.AllRagdollableHumans))
            found.GameObject!.Find<HumanFireManager>().OrNull()?.StartFire(owner, acidType: true);
        else if (found.Compare(WhoIs.Masks.AllStreetVehicles)
            && found.GameObject!.Find<VehicleComponents>().OrNull() is { Driver: { } rider } vehicle)
        {
            vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: true);
            rider.Find<RagdollHelper>().OrNull()?.SetRagdollVelocity(Transform.Forward * Throw);
            rider.Find<Health>().OrNull()?.ApplyDamage(RiderDamage, 0, null);
        }
    }
}
