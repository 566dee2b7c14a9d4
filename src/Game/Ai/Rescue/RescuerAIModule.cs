namespace App.AI;

/// <summary>Kneels down beside the dead and revives them, then returns to the ambulance.</summary>
public sealed class RescuerAIModule : CrewAIModule
{
    const float WorkDistance = 0.8f;

    /// <summary>Seconds on the knees; half of them brings the body back.</summary>
    const float HealDuration = 5;
    const float HealthBroughtBack = 0.5f;

    /// <summary>
    /// Metres beside and above him from which he helps somebody who lies on a wall or a bus, after so many seconds of trying to get nearer.
    /// </summary>
    const float ArmsLength = 2.2f, Roof = 3.5f, Attempt = 2;

    readonly DurationTimer healTimer = new(), attemptTimer = new();

    /// <summary>Whom he has saved still needs him for a moment.</summary>
    public override bool IsDue => base.IsDue || AnimatorHandler.Rescue;

    protected override NavmeshWalkerSpeed SentSpeed => NavmeshWalkerSpeed.Run;

    protected override void Work()
    {
        if (DeathTarget.IsValid && !AnimatorHandler.Rescue && (IsAtTarget(WorkDistance) || HasTriedLongEnough()))
            KneelDown();
        if (DeathTarget.IsValid && healTimer.Done(progress: 0.5f))
            Revive(DeathTarget.Health!);
        if (healTimer.Done())
        {
            StopWork();
            DeathTarget = FindTarget();
            if (DeathTarget.IsValid)
                GoToTarget(NavmeshWalkerSpeed.Run);
        }
        // On his knees he goes nowhere.
        if (!DeathTarget.IsValid && !AnimatorHandler.Rescue)
            LookFurther();
    }

    protected override DeathTarget FindTarget() =>
        Monitor.OrNull()?.FindHealthTarget(ComponentsRoot.Position, SearchDistance) ?? default;

    protected override void StopWork()
    {
        AnimatorHandler.Rescue = false;
        healTimer.Stop();
        attemptTimer.Stop();
    }

    bool HasTriedLongEnough()
    {
        var way = DeathTarget.TargetTransform!.Position - ComponentsRoot.Position;
        if (Maths.Flat(way).Length() > ArmsLength || MathF.Abs(way.Y) > Roof)
            attemptTimer.Stop();
        else if (!attemptTimer.Running())
            attemptTimer.Run(Attempt);
        return attemptTimer.TryFinish();
    }

    void KneelDown()
    {
        AnimatorHandler.Rescue = true;
        Walker.Stop();
        healTimer.Run(HealDuration);
    }

    void Revive(Health patient)
    {
        patient.ResetHealth(HealthBroughtBack);
        patient.Find<LimbController>().OrNull()?.ResetStates();
        patient.FindBelow<CharacterIce>().OrNull()?.ResetStates();
        patient.FindBelow<HeadExplosion>().OrNull()?.Undo();
        // He may have breathed himself what his patient died of.
        AnimatorHandler.Choke = 0;
        if (patient.TryFind(out PlayerAnimatorHandler? body))
            body.Choke = 0;
    }
}
