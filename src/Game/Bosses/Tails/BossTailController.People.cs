/*
 * Takes one person through snap, carry, meal and spitting out. The phase is kept in the timers:
 * HandlePerson runs each frame and, unless a meal is under way, lets Bring move the tip or start
 * the next phase. A caught person is a ragdoll whose pelvis is made kinematic and placed at the
 * tip. The ways out lead through ResetTarget, which has LetGoPerson undo this.
 */
namespace App.Bosses;

/// <summary>People are eaten.</summary>
public sealed partial class BossTailController
{
    /// <summary>Seconds for which somebody lies who was spat out.</summary>
    const float SecondsDown = 2;

    RagdollInteractor? targetRagdollInteractor;
    /// <summary>
    /// Null until the snap has caught a ragdoll, so HandlePerson doesn't take somebody who still
    /// stands for one who was taken away.
    /// </summary>
    BodyPart? targetRagdollPelvis;

    void HandlePerson(Health person)
    {
        // A power has taken him out of the claw.
        if (targetRagdollPelvis is not null && !person.Find<RagdollHelper>()!.VeryRagdolled)
        {
            // Cleared before the reset so that LetGoPerson leaves the body as the power has set
            // it, and frees only the interactor.
            targetRagdollPelvis = null;
            ResetTarget();
            return;
        }
        // Must come before Bring: a meal that is done is no longer running, so Bring would be
        // called and could snap again.
        if (eatingTimer.Done())
        {
            EatingCompleted();
            return;
        }
        if (!eatingTimer.Running())
            Bring(person);
        if (targetRagdollPelvis is { } pelvis && (moveToMouthTimer.Running() || eatingTimer.Running()))
            pelvis.transform.Position = SnappedBonePosition.Position;
    }

    void Bring(Health person)
    {
        var tip = IkTarget.Transform;
        // Later phases are asked first, because the timer of the opening clip is not stopped when
        // the snap begins and could start it again.
        if (moveToMouthTimer.Done())
        {
            tip.Position = MouthPosition.Transform.Position;
            moveToMouthTimer.Stop();
            StartEating(person);
        }
        else if (moveToMouthTimer.Running())
            tip.Position = Maths.Lerp(ikTargetInitSnapPosition, MouthPosition.Transform.Position, moveToMouthTimer.GetProgress());
        else if (snapTargetTimer.Done())
            SnapCompleted();
        else if (snapTargetTimer.Running())
            tip.Position = person.Transform.Position - SnappedBonePosition.LocalPosition;
        else if (!clips.IsPlaying && preSnappingAnimationTimer.Done())
            StartSnap();
    }

    void SnapCompleted()
    {
        snapTargetTimer.Stop();
        IKTargetAreaDamage.HitNow(owner.Object);
        // Bring measures the way to the mouth from here, so the tip doesn't jump when the carry
        // begins.
        ikTargetInitSnapPosition = IkTarget.Transform.Position;
        // Asked only after the blow, for that may change whether there is still somebody to carry.
        if (targetHealth.Exists())
            StartMoveToMouth(targetHealth);
        else
            ResetTarget();
    }

    void StartMoveToMouth(Health person)
    {
        if (!person.TryFind(out RagdollHelper? ragdoll) || ragdoll.bodyParts.Count == 0)
        {
            ResetTarget();
            return;
        }
        targetRagdollInteractor = person.Find<RagdollInteractor>();
        targetRagdollInteractor.OrNull()?.standUpBlocked = true;
        // HandlePerson lets go of anybody who has a pelvis here but isn't VeryRagdolled, so this
        // comes before the pelvis is set.
        if (!ragdoll.VeryRagdolled)
            ragdoll.Ragdolled = true;
        targetRagdollPelvis = ragdoll.bodyParts[0];
        targetRagdollPelvis.rigidbody!.isKinematic = true;
        moveToMouthTimer.Run(MoveToMouthDuration);
    }

    void StartEating(Health person)
    {
        owner.PlayAttackSound();
        if (person.Object == owner.Player.Object)
            person.ApplyDamage(DamageAmount, 0, null);
        else
            person.Kill(0, null);
        eatingTimer.Run(EatingDuration);
        OnEating?.Invoke(this);
    }

    void EatingCompleted()
    {
        eatingTimer.Stop();
        owner.Heal(HealAmount);
        if ((targetRagdollPelvis?.rigidbody).OrNull() is { } pelvis)
        {
            // A kinematic body ignores forces, so this comes before the push. With a SpitOutForce
            // of 10 he leaves at 10 metres a second forward and 5 up, whatever his mass.
            pelvis.isKinematic = false;
            pelvis.AddForce(owner.Transform.Forward * SpitOutForce + Vector3.UnitY * (SpitOutForce / 2), ForceMode.VelocityChange);
        }
        OnSpitting?.Invoke(this);
        ResetTarget();
    }

    /// <summary>Whatever phase he was in, he can get up again.</summary>
    void LetGoPerson()
    {
        // With nobody caught both fields are null and nothing happens, so LetGo can call this for
        // things as well.
        if ((targetRagdollPelvis?.rigidbody).OrNull() is { } pelvis)
            pelvis.isKinematic = false;
        if (targetRagdollInteractor.OrNull() is { } interactor)
        {
            interactor.standUpBlocked = false;
            interactor.SetStandUpTimer(SecondsDown);
        }
        (targetRagdollPelvis, targetRagdollInteractor) = (null, null);
    }
}
