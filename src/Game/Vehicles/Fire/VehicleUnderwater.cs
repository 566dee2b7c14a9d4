namespace App.Vehicles;

/// <summary>Shuts a vehicle down while it is under water.</summary>
public class VehicleUnderwater : CustomWaterUpforce; // open
