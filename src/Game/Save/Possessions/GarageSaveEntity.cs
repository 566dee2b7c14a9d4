namespace App.Save;

/// <summary>The vehicles in one garage.</summary>
public sealed class GarageSaveEntity : CloudSaveEntity<GarageSaveEntity>
{
    /// <summary>Where garages for a single vehicle kept its id.</summary>
    const string OldVehicleKey = "prefabTid";

    public GarageSaveEntity(string parentKey, int garageID)
    {
        GenerateEntityKey(parentKey, $"garage{garageID}");
        GarageID = garageID;
    }

    public int GarageID { get; }

    /// <summary>Catalogue ids, one entry a vehicle: two of a kind stand here twice.</summary>
    public List<string> Vehicles { get; } = new(4);

    /// <summary>Stand behind its open door. They are in it again when the game ends before somebody drives them out.</summary>
    public List<string> Unlocked { get; } = new(4);

    /// <summary>The caller saves.</summary>
    public void AddVehicleID(string vehicleID) => Vehicles.Add(vehicleID);

    public void RemoveVehicleID(string vehicleID) => Vehicles.Remove(vehicleID);

    public override void LoadData()
    {
        base.LoadData();
        Vehicles.AddRange(Unlocked);
        Unlocked.Clear();
        TryMergeOldData();
    }

    public override void Delete()
    {
        base.Delete();
        DeleteParam(OldVehicleKey);
    }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("vehicles", Vehicles);
        values.Value("unlocked", Unlocked);
    }

    protected override string Describe() => "Stored Vehicles: " + string.Concat(Vehicles.Select(id => id + ", "));

    protected override void OnCloudDataMerge(GarageSaveEntity cloudData)
    {
        if (cloudData.GarageID == GarageID)
            Vehicles.AddRangeUnique(cloudData.Vehicles);
    }

    void TryMergeOldData()
    {
        var vehicleID = GetString(OldVehicleKey);
        if (vehicleID == "")
            return;
        SaveParam(OldVehicleKey, "");
        AddVehicleID(vehicleID);
        Save();
    }
}
