namespace App.Vehicles;

/// <summary>Looks into dead bodies, and lets its officer out when he sees a player who is wanted badly.</summary>
public sealed class PoliceCarAI : CrewVehicleAI
{
    /// <summary>More of them, and the police get out of their cars.</summary>
    const int StarsForOneOnFoot = 2;

    AIScanner? scanner;
    CrimeManager? crimeManager;

    protected override float FirstCheck => 2;

    protected override float CheckInterval => 5;

    protected override float StopDistance => 17;

    protected override bool IsAlarmed =>
        crimeManager.OrNull() is { starCount: > StarsForOneOnFoot } && scanner.OrNull() is { HasTrackToPlayer: true };

    protected override void OnCreated()
    {
        base.OnCreated();
        scanner = FindBelow<AIScanner>(includeInactive: true);
        crimeManager = ServiceLocator.Get<CrimeManager>();
    }

    protected override DeathTarget FindTarget() => Monitor.OrNull()?.FindAnyTarget(Transform.Position, SearchDistance) ?? default;

    protected override void Brief(Transform driver)
    {
        base.Brief(driver);
        if (scanner.Exists())
            driver.FindBelow<AIScanner>(includeInactive: true).OrNull()?.UpdateByOtherScanner(scanner);
    }
}
