namespace App.AI;

/// <summary>Ends a ride as the player's customer when the taxi is gone or the job is over.</summary>
sealed class TaxiRide(BehaviourModules modules)
{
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
        modules.WalkFreely();
    }

    /// <summary>Means nothing to whoever is no customer.</summary>
    public void Fail()
    {
        if (modules.TaxiStopper.Enabled)
            missionManager.OrNull()?.FinishMission(modules.TaxiStopper.MissionKey, success: false);
    }
}
