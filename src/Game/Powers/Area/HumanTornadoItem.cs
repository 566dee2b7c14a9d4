namespace App.Powers;

public sealed class HumanTornadoItem : TornadoItemBase
{
    const float CaughtDrag = 1;

    RagdollHelper? ragdoll;
    RagdollInteractor? interactor;
    Health? health;

    /// <summary>The dead are silent.</summary>
    public override IReadOnlyList<AudioClip> KillSounds => interactor.Exists() && health.Exists() && !health.Dead() ? interactor.deathSoundClips : [];

    protected override float TornadoLift => Tornado.HumanTornadoLift;

    protected override Vector3 RotateAxis => Tornado.HumanRotationAxis;

    protected override void OnInitialized()
    {
        if (!TryFind(out ragdoll) || ragdoll.BodyParts.Count == 0)
            return;
        interactor = Find<RagdollInteractor>();
        health = Find<Health>();
        ragdoll.Ragdolled = true;
        foreach (var part in ragdoll.BodyParts)
            part.rigidbody!.drag = CaughtDrag;
        HolderRigidBody = Chance.Of(ragdoll.BodyParts).rigidbody;
        Mass = ragdoll.GetTotalBodyMass();
        SetRecoverFromRagdoll(canRecover: false);
    }

    protected override void OnReleased()
    {
        foreach (var part in ragdoll!.BodyParts)
            if (part.rigidbody.Exists())
                part.rigidbody.drag = part.dragOriginal;
        SetRecoverFromRagdoll(canRecover: true);
    }

    void SetRecoverFromRagdoll(bool canRecover)
    {
        if (interactor.Exists())
            interactor.standUpBlocked = !canRecover;
    }
}
