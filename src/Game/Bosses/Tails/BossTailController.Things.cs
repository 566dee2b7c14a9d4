namespace App.Bosses;

/// <summary>Animals and vehicles are thrown.</summary>
public sealed partial class BossTailController
{
    /// <summary>Metres above the target, and above the boss when he sees nobody to throw at.</summary>
    const float ThrowHeight = 1, BlindThrowHeight = 2;

    bool isCarried;

    void HandleThing(Health thing)
    {
        if (isCarried && !IsInClaw(thing))
            ResetTarget();
        else if (isCarried)
        {
            // Up over the back, and round.
            IkTarget.Transform.Position = Maths.Lerp(
                ikTargetInitSnapPosition, Transform.TransformPoint(ikTargetInitPos),
                Maths.SmoothStep(preSnappingAnimationTimer.GetProgress()));
            if (!clips.IsPlaying && preSnappingAnimationTimer.Done())
                Throw(thing);
        }
        else if (snapTargetTimer.Done())
            Take(thing);
        else
            IkTarget.Transform.Position = Maths.Lerp(ikTargetInitSnapPosition, thing.Transform.Position, snapTargetTimer.GetProgress());
    }

    void Take(Health thing)
    {
        IkTarget.Transform.Position = thing.Transform.Position;
        snapTargetTimer.Stop();
        isCarried = true;
        ikTargetInitSnapPosition = IkTarget.Transform.Position;
        thing.Object.SetParent(IkTarget);
        // Bicycles have an agent, too, but fall by themselves.
        if (thing.Find<NavigationAgent>().Exists() && !thing.Find<VehicleComponents>().Exists())
            thing.Object.AddUniqueComponent<Hurled>();
        if (thing.TryFind(out Body? body))
            body.isKinematic = true;
        Swing();
    }

    /// <summary>A dog may be called away, or go home, and a car may be cleared off the street.</summary>
    bool IsInClaw(Health thing) => thing.Object.Parent == IkTarget && thing.Object.ActiveInHierarchy;

    void Throw(Health thing)
    {
        LetGo(thing);
        var place = Transform.Position;
        var aim = (aiController.CurrentTarget.OrNull() is { } target && target != thing.Object
            ? target : owner.Player.Object).Transform.Position;
        var way = aiController.SpecialAttacksManager.SHARED_RaycastCondition
            ? aim - place + Vector3.UnitY * ThrowHeight : place - owner.Transform.Position + Vector3.UnitY * BlindThrowHeight;
        if (thing.TryFind(out Body? body))
            body.AddForce(Maths.SafeNormalize(way) * (Vector3.Distance(place,
                aim) * DistanceThrowMultiplier * VehicleThrowForce * body.mass), ForceMode.Impulse);
        ResetTarget();
    }

    void LetGo(Health? released)
    {
        LetGoPerson();
        if (!isCarried)
            return;
        isCarried = false;
        if (!released.Exists())
            return;
        if (released.Object.Parent == IkTarget)
            released.Object.SetParent(null);
        // Another tail may have snatched it.
        if (released.Object.Parent.OrNull()?.ActiveInHierarchy != true && released.TryFind(out Body? body))
            body.isKinematic = false;
    }
}
