namespace App.AI;

/// <summary>
/// Looks into dead bodies for as long as they lie there, then returns to the police car. While a hero on foot is wanted he goes
/// where he was seen last, and searches the place.
/// </summary>
public sealed class PoliceAIModule : CrewAIModule
{
    const float WorkDistance = 2;

    /// <summary>Metres around the hero's last place that are searched, and by which it moves before he turns there.</summary>
    const float SearchedDistance = 12, PlaceSlack = 4;

    /// <summary>Seconds for which he stands in one way.</summary>
    static readonly FloatRange poseDuration = new(4, 6);

    readonly DurationTimer blendInvestigateTimer = new();
    Manhunt? manhunt;
    CrimeManager? crimeManager;
    Vector3 searchedPlace;

    public override bool IsDue => base.IsDue || IsSearching;

    bool IsSearching => manhunt.OrNull()?.Sends(ComponentsRoot, hasCar: MyVehicle.Exists()) == true;

    /// <summary>The hero sits in his car, before his eyes.</summary>
    bool IsRobbed => (MyVehicle.OrNull()?.GetCurrentDriver()).OrNull() is { isPlayer: true } thief
        && Vector3.Distance(thief.Transform.Position, ComponentsRoot.Position) < SearchDistance;

    protected override NavmeshWalkerSpeed SentSpeed => NavmeshWalkerSpeed.Walk;

    /// <summary>While somebody flees there is no time to lose.</summary>
    protected override NavmeshWalkerSpeed ReturnSpeed =>
        manhunt.OrNull() is { IsOn: true } ? NavmeshWalkerSpeed.Run : NavmeshWalkerSpeed.Walk;

    protected override void OnCreated()
    {
        base.OnCreated();
        manhunt = ServiceLocator.Get<Manhunt>();
        crimeManager = ServiceLocator.Get<CrimeManager>();
    }

    protected override void Work()
    {
        if (DeathTarget.IsValid && !AnimatorHandler.Investigate && IsAtTarget(WorkDistance))
            Investigate();
        else if (!DeathTarget.IsValid && AnimatorHandler.Investigate)
            StopWork();
        if (blendInvestigateTimer.Done())
        {
            blendInvestigateTimer.Run(poseDuration.GetRandomValue());
            AnimatorHandler.InvestigateBlend.BlendTo(AnimatorHandler.InvestigateBlend.TargetValue == 0 ? 1 : 0);
        }
        AnimatorHandler.InvestigateBlend.Update(Time.Delta);
        if (DeathTarget.IsValid)
            return;
        if (IsRobbed)
            crimeManager.OrNull()?.ExpectArrest();
        if (IsSearching)
            SearchForHero(manhunt!.LastPlace);
        else
            LookFurther();
    }

    protected override DeathTarget FindTarget() => Monitor.OrNull()?.FindAnyTarget(ComponentsRoot.Position, SearchDistance) ?? default;

    protected override void StopWork()
    {
        AnimatorHandler.Investigate = false;
        blendInvestigateTimer.Stop();
        DeathTarget = default;
    }

    void SearchForHero(Vector3 place)
    {
        // He may be on a roof or in the air.
        if (Maths.Flat(place - ComponentsRoot.Position).Length() < SearchedDistance)
        {
            if (!Walker.CompareCommand(this, NavmeshWalkerState.RandomWalk))
                Walker.GoRandom(this, NavmeshWalkerSpeed.Walk);
        }
        else if (!Walker.CompareCommand(this, NavmeshWalkerState.GoToPosition) || Vector3.Distance(searchedPlace, place) > PlaceSlack)
        {
            searchedPlace = place;
            Walker.GoToPosition(this, place, NavmeshWalkerSpeed.Run);
        }
    }

    void Investigate()
    {
        AnimatorHandler.InvestigateBlend.ForceValue(Chance.Range(0, 2));
        AnimatorHandler.Investigate = true;
        Walker.Stop();
        blendInvestigateTimer.Run(poseDuration.GetRandomValue());
    }
}
