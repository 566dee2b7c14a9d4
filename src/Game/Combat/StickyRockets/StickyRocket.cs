namespace App.Weapons;

/// <summary>A small rocket that sits on a car or a person. Once lit it pushes its target about until it goes off.</summary>
public sealed partial class StickyRocket : Component
{
    /// <summary>Metres a second up to which the target is lifted.</summary>
    const float LiftSpeed = 4;

    /// <summary>Seconds for which the lift goes on after the rocket last pushed upwards, and how many of them are over at first.</summary>
    const float LiftTime = 0.5f, LiftHeadStart = 0.2f;

    public float thrustForceOnHumans = 1000, thrustForceOnCars = 3000;

    VehicleComponents? vehicleComponents;
    RagdollHelper? ragdollHelper;
    Body? targetRigidbody;
    RagdollInteractor? victim;
    Damage? charge;
    Vector3 thrustDirection;
    float force, lastThrustUpwardsTime;
    bool isAttachedToCar;

    /// <summary>Who stuck it on answers for what it does.</summary>
    public SceneObject? Owner { get; set; }

    /// <summary>It burns.</summary>
    public bool Launched { get; private set; }

    public void Init(Transform parent, Body rigidbody, TargetColliderInfo info)
    {
        charge = this.GetComponentSafe<Damage>();
        charge.OrNull()?.Enabled = false;
        (isAttachedToCar, ragdollHelper, vehicleComponents) = (info.isCar, info.ragdollHelper, info.vehicleComponents);
        force = isAttachedToCar ? thrustForceOnCars : thrustForceOnHumans;
        targetRigidbody = rigidbody;
        thrustDirection = Vector3.UnitY;
        Transform.SetPose(info.hit.Point, Maths.LookRotation(AdjustDirection(info.hit.Normal)));
        Object.SetParent(parent.Object);
    }

    public void Launch()
    {
        if (Launched)
            return;
        Launched = true;
        LeavePane();
        lastThrustUpwardsTime = Time.Now - LiftHeadStart;
        Find<AudioSource>().OrNull()?.Play();
        FindBelow<ParticleSystem>().OrNull()?.Play();
        targetRigidbody.OrNull()?.detection = DetectionMode.Continuous;
        EnableTargetRagdoll();
        if (ragdollHelper.Exists() && ragdollHelper.TryFind(out ThrowOutVictimSounds? voice) && !voice.IsScreaming())
            voice.Play();
        if (charge.Exists())
            (charge.Owner, charge.Enabled) = (Owner, true);
    }

    /// <summary>The first of several that goes off bursts the window, which would take the others along unexploded.</summary>
    void LeavePane()
    {
        if (isAttachedToCar && Object.Parent.OrNull()?.Find<FragmentablePart>().Exists() == true)
            Object.SetParent(targetRigidbody.OrNull()?.Object);
    }

    /// <summary>Whoever carries it is thrown about, and off what he rides.</summary>
    public void EnableTargetRagdoll()
    {
        if (isAttachedToCar)
            return;
        vehicleComponents.OrNull()?.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false);
        if (!ragdollHelper.Exists())
            return;
        ragdollHelper.Ragdolled = true;
        if (ragdollHelper.TryFind(out victim))
            victim.standUpBlocked = true;
    }

    protected override void OnPhysicsStep()
    {
        if (!Launched || !targetRigidbody.Exists())
            return;
        thrustDirection = -Transform.Forward;
        targetRigidbody.AddForceAt(thrustDirection * force, Transform.Position);
        if (thrustDirection.Y >= 0)
            lastThrustUpwardsTime = Time.Now;
        if (targetRigidbody.Velocity.Y < LiftSpeed && Time.Now < lastThrustUpwardsTime + LiftTime)
            targetRigidbody.AddForceAt(Vector3.UnitY * force, Transform.Position);
    }

    /// <summary>Whoever survives it gets up, and somebody who goes back to his pool doesn't take it along.</summary>
    protected override void OnDisabled()
    {
        victim.OrNull()?.standUpBlocked = false;
        Object.Destroy();
    }
}
