namespace App.AI;

/// <summary>Ends a ride as the player's customer when the taxi is gone or the job is over.</summary>
sealed class TaxiRide(BehaviourModules modules, VehicleDrivers drivers)
{
    const int FrightenedTextID = 320906;

    /// <summary>Seconds for which he says why he leaves.</summary>
    const float Farewell = 5;

    readonly MissionManager? missionManager = ServiceLocator.Get<MissionManager>();

    public void Watch()
    {
        var customer = modules.TaxiStopper;
        if (!customer.Enabled)
            return;
        if (!customer.CarRigidbody.Exists())
            Fail();
        else if (missionManager.Exists() && missionManager.CompareMission(customer.MissionKey))
            return;
        customer.Enabled = false;
        // Whoever still sits there sets out when he has got out, with all that he carries.
        if (!drivers.IsAnyRunning)
            modules.WalkFreely();
    }

    /// <summary>Means nothing to whoever is no customer, and answers whether he was one.</summary>
    public bool Fail() => modules.TaxiStopper.Enabled
        && missionManager.OrNull()?.FinishMission(modules.TaxiStopper.MissionKey, success: false) == true;

    /// <summary>The vehicle has suffered too much for his taste.</summary>
    public void Flee()
    {
        if (Fail())
            ServiceLocator.Get<MissionLabel>().OrNull()?.Show(LocalizationManager.GetLocalizedText(FrightenedTextID), Farewell);
    }
}
