using App.Player;

namespace App.Util;

/// <summary>
/// For somebody whom the city can't do without: however badly he was hurt, and wherever that has thrown him, he is soon back at his own
/// place, well and on his feet.
/// </summary>
public sealed class ComesRound : Component, IRemovable
{
    /// <summary>Seconds for which he lies, or is gone.</summary>
    public float rest = 8;

    /// <summary>Metres from his place at which he counts as being there: and with others on it.</summary>
    const float OneStep = 0.5f, FewSteps = 2.5f;

    /// <summary>Seconds from one blow to the next, and some.</summary>
    const float Blow = 2;

    /// <summary>Seconds between two looks at him, also while he rests because nobody is near.</summary>
    const float Interval = 0.5f;

    Health health = null!;
    RagdollHelper ragdoll = null!;
    Body body = null!;
    (Vector3 Position, Quaternion Rotation) place;
    bool isFirm, isAwaited;

    bool IsWell => !health.Dead() && Vector3.Distance(ragdoll.Whereabouts, place.Position) is var way
        && (way < OneStep || way < FewSteps && Find<GivesWay>().OrNull() is { IsPlaceFree: false });

    protected override void OnCreated()
    {
        health = this.GetComponentSafe<Health>()!;
        ragdoll = this.GetComponentSafe<RagdollHelper>()!;
        body = this.GetComponentSafe<Body>()!;
        place = (Transform.Position, Transform.Rotation);
        isFirm = body.isKinematic;
        // He has been awaited since he fell, but death takes its full time.
        health.OnDie += (_, _) => StopWaiting();
        // Whoever sits has fallen off his chair, and would sit down again beside it.
        if (!Find<GivesWay>().Exists())
            ragdoll.OnStandUpDone += ComeBack;
        Invoke(Look, Interval, Interval);
    }

    /// <summary>Something has swallowed him.</summary>
    public void Remove()
    {
        Object.Active = false;
        ComeBackLater();
    }

    /// <summary>Or a step or two beside the car that has stopped there, and goes back when it has left.</summary>
    public void TakePlace() => Transform.SetPose(PhysicsUtils.IsInVehicle(place.Position)
        ? PhysicsUtils.RoomToStand(place.Position, Vector3.Transform(Vector3.UnitZ, place.Rotation), FewSteps)
        : place.Position, place.Rotation);

    void Look()
    {
        if (!IsWell)
            ComeBackLater();
        // He has got up and gone back by himself.
        else if (isAwaited && Object.Active)
            StopWaiting();
    }

    void ComeBackLater()
    {
        if (isAwaited)
            return;
        isAwaited = true;
        Invoke(ComeBack, rest);
    }

    void StopWaiting()
    {
        isAwaited = false;
        CancelInvoke(ComeBack);
    }

    void ComeBack()
    {
        isAwaited = false;
        // Nobody springs up unhurt under somebody's fists.
        if (!health.Dead() && health.AttackedRecently(Blow))
        {
            ComeBackLater();
            return;
        }
        Object.Active = true;
        // Whatever was done to him is over: he burns no more, nor is he of ice.
        foreach (var part in FindAllBelow<IResetable>(includeInactive: true))
            part.ResetStates();
        body.isKinematic = isFirm;
        TakePlace();
    }
}
