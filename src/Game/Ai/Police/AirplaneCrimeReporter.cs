namespace App.AI;

/// <summary>Whoever takes this aeroplane for the first time is wanted for it.</summary>
public sealed class AirplaneCrimeReporter : Component
{
    public int numberOfStars = 3;

    CrimeManager? crimeManager;

    protected override void OnCreated()
    {
        crimeManager = ServiceLocator.Get<CrimeManager>(showError: true);
        ServiceLocator.SubscribeMessage(MessageID.Airplane.Enter, this, Report);
    }

    void Report(object? sender, object? data)
    {
        if (data is not VehicleComponents taken || taken.Object != Object)
            return;
        ServiceLocator.UnsubscribeMessage(MessageID.Airplane.Enter, this, Report);
        if (numberOfStars < 1 || !crimeManager.Exists())
            return;
        crimeManager.criminalityValue += crimeManager.CrimeOf(numberOfStars);
        // Once stolen, it is gone when he leaves it far behind.
        Find<AirplaneController>().OrNull()?.EnableDistanceDestroy = true;
    }
}
