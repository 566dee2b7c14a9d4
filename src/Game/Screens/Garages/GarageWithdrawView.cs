/*
 * Draws the controller's vehicles as a list of rows and reports clicks through actions. Data is
 * the very list that the controller refills, so a change in it goes unnoticed until DataChanged is
 * set; the next OnRefresh then redraws the rows and clears the flag. Rows are reused and not
 * destroyed.
 */
namespace App.GUI;

using ItemData = GarageWithdrawViewController.ItemData;

/// <summary>The vehicles in a garage, to choose those that come out.</summary>
public sealed class GarageWithdrawView : BaseView
{
    public readonly BoolVar canSpawn = new();

    public Button? buttonSpawn, buttonClose;

    /// <summary>Holds nothing but rows.</summary>
    public SceneObject listRect = null!;
    public SceneObject? imageSpawnDisabled;
    public GaragedVehicleItemControl template = null!;

    readonly List<GaragedVehicleItemControl> rows = new(16);

    public List<ItemData> Data { get; set; } = [];

    /// <summary>The rows are drawn anew with the next picture.</summary>
    public bool DataChanged { get; set; }

    public Action? Spawn { get; set; }

    public Action? Close { get; set; }

    public Action<ItemData>? ItemSelected { get; set; }

    public override PanelType GetViewType() => PanelType.GarageWithdraw;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonSpawn, () => Spawn);
        Bind(buttonClose, () => Close);
        // With nothing chosen the button is locked and the picture for the disabled state lies in
        // its place.
        Bind(canSpawn, isReady =>
        {
            imageSpawnDisabled.SetActiveSafe(!isReady);
            buttonSpawn.OrNull()?.interactable = isReady;
        });
    }

    protected override void OnRefresh(bool force)
    {
        if (!force && !DataChanged)
            return;
        DataChanged = false;
        // Rows are added as needed and never removed: after five vehicles, a garage with three
        // keeps five rows, of which the last two are switched off and hold null.
        while (rows.Count < Data.Count)
        {
            var row = template.Instantiate(listRect);
            row.Selected = data => ItemSelected?.Invoke(data);
            row.Initialize();
            rows.Add(row);
        }
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Object.Active = i < Data.Count;
            // Assigned even when the item is the same object, since the setter redraws the row and
            // the item's flags may have changed.
            rows[i].Data = i < Data.Count ? Data[i] : null;
        }
    }
}
