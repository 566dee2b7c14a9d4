namespace App.Vehicles;

/// <summary>A vehicle in the catalogue.</summary>
public class VehicleSettingsItem : SettingsItem, ICollectableItem
{
    public VehicleType type;
    public string name = "";

    /// <summary>Path of the template whose body dents, for stronger devices.</summary>
    public string deformablePrefab = "";
    public string nonDeformablePrefab = "";

    /// <summary>Needs a large place in a garage.</summary>
    public bool isOversize;

    /// <summary>Given by the catalogue.</summary>
    public VehicleCategory Category { get; internal set; }

    public string CollectResultMessage { get; set; } = "";
}
