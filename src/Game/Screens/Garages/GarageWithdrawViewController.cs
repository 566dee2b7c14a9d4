namespace App.GUI;

/// <summary>Chooses which vehicles come out of the garage, as many as there is room for.</summary>
public sealed class GarageWithdrawViewController : BaseController<GarageWithdrawView, IGarageManagerContext>
{
    readonly List<ItemData> data = new(16);

    protected override void OnInitialize()
    {
        view.Data = data;
        view.Spawn = Spawn;
        view.Close = () => viewsManager.BackNestedView();
        view.ItemSelected = OnItemSelected;
    }

    protected override void OnShow(bool resume)
    {
        data.Clear();
        foreach (var vehicle in context.OrNull()?.StoredVehicles ?? [])
        {
            // Chosen the last time, and left in the garage after all.
            context!.CancelVehicleWithdraw(vehicle);
            data.Add(new() { Settings = vehicle });
        }
        if (data.Count == 1)
            Toggle(data[0]);
        UpdateAvailability();
    }

    void OnItemSelected(ItemData item)
    {
        Toggle(item);
        UpdateAvailability();
    }

    void Toggle(ItemData item)
    {
        if (!context.Exists() || !item.IsSelected && !context.CanWithdrawVehicle(item.Settings))
            return;
        item.IsSelected = !item.IsSelected;
        if (!item.IsSelected)
        {
            context.CancelVehicleWithdraw(item.Settings);
            return;
        }
        context.PrepareVehicleWithdraw(item.Settings);
        // Whoever presses Enter now wants to drive it, not to leave it here.
        Selection.Select(view.buttonSpawn.OrNull()?.Object);
    }

    void UpdateAvailability()
    {
        foreach (var item in data)
            item.IsDisabled = !item.IsSelected && context.OrNull()?.CanWithdrawVehicle(item.Settings) != true;
        view.canSpawn.Value = data.Exists(item => item.IsSelected);
        view.DataChanged = true;
    }

    void Spawn()
    {
        context.OrNull()?.SpawnVehicles();
        viewsManager.ShowLastGameplayView();
    }

    /// <summary>A row of the list.</summary>
    public sealed class ItemData
    {
        public VehicleSettingsItem Settings { get; init; } = null!;

        public bool IsSelected { get; set; }

        /// <summary>No parking place is left for it.</summary>
        public bool IsDisabled { get; set; }
    }
}
