namespace App.Quests;

/// <summary>A vehicle that the player can be given, by its id in the catalogue.</summary>
public interface ICollectableVehicleID : ICollectableItem
{
    string VehicleID { get; }
}

public interface ICollectableAirplane : ICollectableVehicleID;

public interface ICollectableCar : ICollectableVehicleID;

public interface ICollectableSkateboard : ICollectableVehicleID;

public interface ICollectableTank : ICollectableVehicleID;

public interface ICollectableMotorbike : ICollectableVehicleID;

public interface ICollectableMech : ICollectableVehicleID;
