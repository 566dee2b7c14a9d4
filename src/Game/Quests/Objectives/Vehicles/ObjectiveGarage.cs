namespace App.Quests;

/// <summary>Put the quest's vehicle into a garage. Others may be kept there, too.</summary>
public sealed class ObjectiveGarage : GameplayObjective
{
    public GarageManager? garage;

    /// <summary>The number of one that another part of the scene brings.</summary>
    public int garageNum;

    protected override void OnActivated()
    {
        garage = garage.OrNull() ?? World.FindAll<GarageManager>().Find(one => one.garageNum == garageNum);
        if (garage.Exists())
            garage.VehicleGaraged += OnVehicleGaraged;
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsVehicleUseless)
            Fail();
    }

    protected override void OnDeactivated()
    {
        if (garage.Exists())
            garage.VehicleGaraged -= OnVehicleGaraged;
    }

    void OnVehicleGaraged(VehicleComponents vehicle)
    {
        if (vehicle == data!.Vehicle)
            Finish();
    }
}
