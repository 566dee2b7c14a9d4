/*
 * Makes a person limp so that a power can hold, float and drop him as a ragdoll. OnSetOwner
 * gathers the body parts that have a rigidbody and picks two of them, one to hold him by and one
 * that takes the spin and reports collisions. OnActivate starts the ragdoll and the listening;
 * OnReset gives back drag, standing up and detectors, but doesn't end the ragdoll itself.
 */
namespace App.Powers;

/// <summary>Somebody who hangs limp in the air by one part of his body.</summary>
public sealed class HumanGravityTarget(AudioClip[] impactSounds) : GravityTarget(impactSounds)
{
    const float HoverDrag = 1;

    readonly List<BodyPart> bodyParts = new(16);
    readonly List<CollisionDetector> detectors = new(16);
    Body? holdRigidbody;
    RagdollHelper? helper;
    RagdollInteractor? interactor;

    public override Body? HoldRigidbody => holdRigidbody;

    public override IReadOnlyList<AudioClip> KillSounds => interactor.Exists() ? interactor.deathSoundClips : [];

    protected override void OnSetOwner(SceneObject owner)
    {
        helper = owner.Find<RagdollHelper>();
        interactor = owner.Find<RagdollInteractor>();
        bodyParts.Clear();
        if (!helper.Exists())
            return;
        foreach (var part in helper.BodyParts)
            if (part.rigidbody.Exists())
                bodyParts.Add(part);
        if (bodyParts.Count == 0)
            return;
        // Chosen by chance, so he may hang by a hand one time and by a foot the next.
        holdRigidbody = Chance.Of(bodyParts).rigidbody;
        // The pelvis if it has a rigidbody, otherwise some other part by chance; the list isn't
        // empty here, so one is found.
        Rigidbody = (bodyParts.Find(part => part.transform == helper.pelvis) ?? Chance.Of(bodyParts)).rigidbody;
        Mass = helper.GetTotalBodyMass();
    }

    protected override void OnActivate()
    {
        if (helper.Exists())
            helper.Ragdolled = true;
        if (interactor.Exists())
            interactor.standUpBlocked = true;
        // The count keeps a second activation without a reset from adding another detector, which
        // would report each impact twice.
        if (Rigidbody.Exists() && detectors.Count == 0)
            detectors.Add(Detect(Rigidbody, HitGround));
    }

    protected override void OnReset()
    {
        // He may be let go while he still hovers.
        OnZeroGravityChanged(isActive: false);
        if (interactor.Exists())
            interactor.standUpBlocked = false;
        for (var i = detectors.Count - 1; i >= 0; i--)
            Forget(detectors[i]);
        detectors.Clear();
    }

    protected override void OnZeroGravityChanged(bool isActive)
    {
        // Hovering sets the same drag on each part; leaving it restores each part's own value.
        foreach (var part in bodyParts)
            if (part.rigidbody.Exists())
                part.rigidbody.drag = isActive ? HoverDrag : part.dragOriginal;
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (State == GravityState.ZeroGravity)
            Rigidbody!.AddTorque(Vector3.UnitY * (Mass * deltaTime));
    }

    /// <summary>All parts alike: the joints would not survive a blow to one of them.</summary>
    protected override void Push(Vector3 velocity)
    {
        // VelocityChange ignores mass, so a light hand and a heavy trunk gain the same speed.
        foreach (var part in bodyParts)
            part.rigidbody.OrNull()?.AddForce(velocity, ForceMode.VelocityChange);
    }

    void HitGround(CollisionDetector detector)
    {
        // Bumps while he is held or hovers don't count as impacts.
        if (State == GravityState.Falling)
            CollisionHit?.Invoke(this, detector.Collision);
    }
}
