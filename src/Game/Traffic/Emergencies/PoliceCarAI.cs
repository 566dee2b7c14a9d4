namespace App.Traffic;

/// <summary>
/// Looks into dead bodies; chases a wanted hero who drives, and lets its officer out where he has stopped, or where one sees him
/// on foot and wants him badly.
/// </summary>
public sealed class PoliceCarAI : CrewVehicleAI
{
    /// <summary>More of them, and the police get out of their cars for a hero on foot.</summary>
    const int StarsForOneOnFoot = 2;

    /// <summary>Metres a second and seconds: slower for so long, he has stopped.</summary>
    const float Standing = 2, StandingDuration = 0.8f;

    /// <summary>Metres a second of somebody who drives off after all.</summary>
    const float Fleeing = 4;

    /// <summary>Metres to him at which the officer gets out.</summary>
    const float ArrestDistance = 16;

    /// <summary>Metres by which it may roll on from where it stops for somebody on foot.</summary>
    const float LeftScene = 50;

    /// <summary>Seconds for which somebody who has left his car is still the one who was chased.</summary>
    const float LeftDuration = 8;

    readonly DurationTimer standingTimer = new(), leftTimer = new();
    PlayerModel player = null!;
    AIScanner? scanner;
    Manhunt? hunt;
    TrailWay? trail;
    VehicleComponents? quarry, leftBehind;
    Vector3 searchedPlace, scene;
    bool isAtScene;

    protected override float FirstCheck => 2;

    protected override float CheckInterval => 5;

    protected override float StopDistance => 17;

    /// <summary>
    /// Whoever drives is chased, and only got at when he stands or runs from his car. For somebody on foot the officer gets out where
    /// he sees him, or where he is to look for him.
    /// </summary>
    protected override bool IsAlarmed => isAtScene || HasTrack && (quarry.Exists()
        ? standingTimer.Done() && IsNear(quarry)
        : hunt!.Stars > StarsForOneOnFoot || leftTimer.InProgress() && IsNear(leftBehind));

    protected override bool IsInVain => quarry.Exists() && quarry.Speed > Fleeing;

    bool HasTrack => hunt.OrNull() is { Stars: > 0 } && scanner.OrNull() is { HasTrackToPlayer: true };

    protected override void OnCreated()
    {
        base.OnCreated();
        player = ServiceLocator.GetPlayerModel();
        scanner = FindBelow<AIScanner>(includeInactive: true);
        hunt = ServiceLocator.Get<Manhunt>();
        if (hunt.Exists())
            trail = new(Transform, hunt);
    }

    /// <summary>Whoever drives it next begins another chase.</summary>
    public override void ResetStates()
    {
        base.ResetStates();
        (quarry, leftBehind, isAtScene) = (null, null, false);
        leftTimer.Stop();
    }

    /// <summary>Whoever chases has no time for the dead.</summary>
    protected override DeathTarget FindTarget() => FindCall() is null && Monitor.Exists()
        ? Monitor.FindAnyTarget(Transform.Position, SearchDistance) : default;

    protected override Vector3? FindCall() =>
        hunt.OrNull() is { IsOn: true } wanted && (quarry.Exists() || wanted.Stars > StarsForOneOnFoot) ? wanted.LastPlace : null;

    /// <summary>Below whoever flies it keeps to the lanes.</summary>
    private protected override IWay? FindWay(IWay? present) =>
        quarry.Exists() && trail is not null && !hunt!.IsOutOfReach && (present == trail || trail.TryJoin(quarry)) ? trail : null;

    protected override void Watch()
    {
        var chased = quarry;
        quarry = player.PlayerMonitor.OrNull() is { } hero && hero.IsSittingInAnyVehicle() ? hero.GetVehicle() : null;
        if (chased.Exists() && !quarry.Exists())
        {
            leftBehind = chased;
            leftTimer.Run(LeftDuration);
        }
        if (!quarry.Exists() || quarry.Speed > Standing)
            standingTimer.Stop();
        else if (!standingTimer.Running())
            standingTimer.Run(StandingDuration);
        if (HasTrack)
            hunt!.Report();
        if (DeathTarget.IsValid && FindCall() is not null)
            DeathTarget = default;
        isAtScene = !quarry.Exists() && FindCall() is { } place
            && Vector3.Distance(FindScene(place), Transform.Position) < (isAtScene ? LeftScene : SceneDistance);
    }

    /// <summary>Only once for each place.</summary>
    Vector3 FindScene(Vector3 place)
    {
        if (place != searchedPlace)
            (searchedPlace, scene) = (place, SceneOf(place));
        return scene;
    }

    bool IsNear(VehicleComponents? car) => car.Exists() && Vector3.Distance(car.Transform.Position, Transform.Position) < ArrestDistance;

    protected override void Brief(Transform driver)
    {
        base.Brief(driver);
        if (scanner.Exists())
            driver.FindBelow<AIScanner>(includeInactive: true).OrNull()?.UpdateByOtherScanner(scanner);
    }
}
