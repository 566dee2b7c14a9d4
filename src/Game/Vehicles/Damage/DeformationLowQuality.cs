namespace App.Vehicles;

/// <summary>Damage of a vehicle whose meshes stay as they are.</summary>
public sealed class DeformationLowQuality : VehicleDeformationBase; // open
