namespace App.Vehicles;

/// <summary>Throws off the track what a train runs into.</summary>
public sealed class TrainBumper : Component
{
    /// <summary>Metres a second.</summary>
    public float minSpeedToRagdoll = 5;

    /// <summary>Times the train's speed.</summary>
    public float throwVehicleForce = 20, throwCharacterForce = 20;

    /// <summary>Seconds between two looks at what stays in its way.</summary>
    public float collisionStayFrequencyCheck = 0.1f;

    public int collisionLayers = Layers.Mask(Layers.Player, Layers.Enemy, Layers.Impact);

    /// <summary>Whoever rides in this car is no obstacle.</summary>
    public MovingPlatformGeneric? assignedPlatform;

    /// <summary>Nothing moves what is heavier, in kilograms.</summary>
    const float Immovable = 10000;

    /// <summary>Below this a train stands, in metres a second.</summary>
    const float Standstill = 0.1f;

    /// <summary>Metres a second from which on whoever is hit flies ahead, and not to a side.</summary>
    const float Fast = 8;

    /// <summary>Health that a vehicle loses with each hit.</summary>
    const float VehicleDamage = 15;

    readonly List<Collider> thisColliders = [], playerColliders = [];
    readonly DurationTimer triggerStayTimer = new();
    AudioSource? audio;
    SplineTrainManager trainManager = null!;

    /// <summary>For those who ride on the train.</summary>
    public void SetCollisionIgnore(Collider collider, bool isIgnored)
    {
        foreach (var own in thisColliders)
            own.IgnoreCollision(collider, isIgnored);
    }

    public void SetCollisionIgnore(IReadOnlyList<Collider> colliders, bool isIgnored)
    {
        foreach (var collider in colliders)
            SetCollisionIgnore(collider, isIgnored);
    }

    /// <summary>The hero has stepped off and can be hit again.</summary>
    public void ResetPlayer() => SetCollisionIgnore(playerColliders, false);

    protected override void OnCreated()
    {
        FindAll(thisColliders);
        audio = Find<AudioSource>();
        trainManager = FindAbove<SplineTrainManager>(includeInactive: true)!;
        triggerStayTimer.Run(collisionStayFrequencyCheck);
    }

    protected override void OnFirstFrame()
    {
        ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.FindAllBelow(playerColliders, includeInactive: true);
        if (!IsInLayerMask(Layers.Player))
            SetCollisionIgnore(playerColliders, true);
    }

    protected override void OnTriggerEnter(Contact contact) => Process(contact.Other);

    protected override void OnTriggerStay(Contact contact)
    {
        if (!triggerStayTimer.Done() || !IsInLayerMask(contact.Other.Object.Layer))
            return;
        triggerStayTimer.Run(collisionStayFrequencyCheck);
        Process(contact.Other);
    }

    bool IsInLayerMask(int layer) => (collisionLayers & 1 << layer) != 0;

    /// <summary>Sensors reach farther than who carries them.</summary>
    void Process(Collider other)
    {
        if (!other.isTrigger && other.TryFindAbove(out Body? body) && IsInLayerMask(body.Object.Layer))
            Hit(body, other);
    }

    void Hit(Body body, Collider touched)
    {
        var speed = trainManager.Speed;
        if (speed < Standstill)
            return;
        var (health, ragdoll) = (body.FindAbove<Health>(), body.FindAbove<RagdollHelper>());
        if (health.Exists() && assignedPlatform.OrNull()?.Carries(health) == true)
            return;
        var way = Transform.Forward;
        if (speed > minSpeedToRagdoll && ragdoll.Exists() && !ragdoll.Ragdolled && !ragdoll.StandingUp)
            way = KnockOver(ragdoll, health, speed);
        if (!WhoIs.Compare(touched, WhoIs.Masks.AllVehicles) || body.mass >= Immovable)
            return;
        health.OrNull()?.ApplyDamage(VehicleDamage, DamageTypes.HitByVehicle, Object);
        body.Velocity = way * speed * throwVehicleForce;
    }

    /// <summary>Answers which way he flies: ahead of a fast train, to the side of a slow one.</summary>
    Vector3 KnockOver(RagdollHelper ragdoll, Health? health, float speed)
    {
        ragdoll.Ragdolled = true;
        if (audio.OrNull() is { IsPlaying: false } thud)
            thud.Play();
        var share = speed / trainManager.MaxSpeed;
        health.OrNull()?.ApplyDamage(share < 0.25f ? 60 : share < 0.5f ? 100 : 160, DamageTypes.HitByVehicle, Object);
        var side = Transform.Right * (Chance.Range(0, 2) == 0 ? 1 : -1);
        var isFast = speed > Fast;
        var way = Transform.Forward + side * (isFast ? 0.15f : 0.5f);
        ragdoll.SetRagdollVelocity(way * speed * throwCharacterForce * (isFast ? 1 : 1.7f));
        return way;
    }
}
