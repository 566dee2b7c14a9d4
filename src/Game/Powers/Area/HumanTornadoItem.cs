namespace App.Powers;

/// <summary>Somebody in the tornado.</summary>
public sealed class HumanTornadoItem : TornadoItemBase
{
    const float CaughtDrag = 1;

    RagdollHelper? ragdoll;
    RagdollInteractor? interactor;
    Health? health;

    /// <summary>The dead are silent.</summary>
    public override IReadOnlyList<AudioClip> KillSounds => interactor.Exists() && health.Exists() && !health.Dead()
        ? interactor.deathSoundClips : [];

    /// <summary>He may hang by an arm that never does.</summary>
    protected override SceneObject Trunk => ragdoll!.pelvis!.Object;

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
        SetLimbsSolid(false);
        HolderRigidBody = Chance.Of(ragdoll.BodyParts).rigidbody;
        Mass = ragdoll.GetTotalBodyMass();
        SetRecoverFromRagdoll(canRecover: false);
    }

    protected override void OnFall() => SetLimbsSolid(true);

    protected override void OnReleased()
    {
        SetLimbsSolid(true);
        foreach (var part in ragdoll!.BodyParts)
            if (part.rigidbody.Exists())
                part.rigidbody.drag = part.dragOriginal;
        SetRecoverFromRagdoll(canRecover: true);
    }

    /// <summary>In the air only his trunk meets others: four hundred arms and legs that get caught
    /// in each other would hold up the game.</summary>
    void SetLimbsSolid(bool areSolid)
    {
        foreach (var part in ragdoll!.BodyParts)
            if (part.rigidbody.Exists() && part.transform != ragdoll.pelvis)
                part.rigidbody.detectCollisions = areSolid;
    }

    void SetRecoverFromRagdoll(bool canRecover)
    {
        if (interactor.Exists())
            interactor.standUpBlocked = !canRecover;
    }
}
