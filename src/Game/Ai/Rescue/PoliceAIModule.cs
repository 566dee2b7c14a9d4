/*
 * Starts the investigating pose once he is within two metres of a valid body, and ends it when
 * that body is no longer valid. The animator's Investigate flag holds whether he is at work, so
 * each change happens once. A timer meanwhile swings the pose between two blend values, and
 * without a valid target he looks further in the same frame.
 */
namespace App.AI;

/// <summary>Looks into dead bodies for as long as they lie there, then returns to the police car.</summary>
public sealed class PoliceAIModule : CrewAIModule
{
    const float WorkDistance = 2;

    /// <summary>Seconds for which he stands in one way.</summary>
    static readonly FloatRange poseDuration = new(4, 6);

    readonly DurationTimer blendInvestigateTimer = new();

    protected override NavmeshWalkerSpeed SentSpeed => NavmeshWalkerSpeed.Walk;

    /// <summary>While somebody flees there is no time to lose.</summary>
    protected override NavmeshWalkerSpeed ReturnSpeed =>
        ServiceLocator.Get<Manhunt>().OrNull() is { IsOn: true } ? NavmeshWalkerSpeed.Run : NavmeshWalkerSpeed.Walk;

    protected override void OnFrame()
    {
        if (DeathTarget.IsValid && !AnimatorHandler.Investigate && IsAtTarget(WorkDistance))
            Investigate();
        else if (!DeathTarget.IsValid && AnimatorHandler.Investigate)
            StopWork();
        if (blendInvestigateTimer.Done())
        {
            blendInvestigateTimer.Run(poseDuration.GetRandomValue());
            // Goes by the value being blended to, not the one reached, so 0 and 1 alternate even
            // if a blend is still under way.
            AnimatorHandler.InvestigateBlend.BlendTo(AnimatorHandler.InvestigateBlend.TargetValue == 0 ? 1 : 0);
        }
        AnimatorHandler.InvestigateBlend.Update(Time.Delta);
        if (!DeathTarget.IsValid)
            LookFurther();
    }

    /// <summary>
    /// Remains count here as well as whole bodies; without a monitor the empty target comes back,
    /// which is never valid.
    /// </summary>
    protected override DeathTarget FindTarget() => Monitor.OrNull()?.FindAnyTarget(ComponentsRoot.Position, SearchDistance) ?? default;

    protected override void StopWork()
    {
        AnimatorHandler.Investigate = false;
        blendInvestigateTimer.Stop();
        DeathTarget = default;
    }

    void Investigate()
    {
        AnimatorHandler.InvestigateBlend.ForceValue(Chance.Range(0, 2));
        AnimatorHandler.Investigate = true;
        Walker.Stop();
        blendInvestigateTimer.Run(poseDuration.GetRandomValue());
    }
}
