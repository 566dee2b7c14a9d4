namespace App.AI;

/// <summary>Ends a ride as the player's customer when the taxi is gone or the job is over.</summary>
sealed class TaxiRide(BehaviourModules modules, VehicleDrivers drivers)
{
    readonly MissionManager? missionManager = ServiceLocator.Get<MissionManager>();

    /// <summary>He is out of an exploding one before it is gone.</summary>
    bool HasTaxi => modules.TaxiStopper.CarRigidbody.OrNull()?.Find<Health>().OrNull()?.Dead() == false;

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

    /// <summary>He gives up or can't go on. Means nothing to whoever is no customer.</summary>
    public void Fail(int reasonTextID = JobFailure.PassengerLost)
    {
        if (modules.TaxiStopper.Enabled)
            missionManager.OrNull()?.FailMission(modules.TaxiStopper.MissionKey, HasTaxi ? reasonTextID : JobFailure.VehicleLost);
    }
}
