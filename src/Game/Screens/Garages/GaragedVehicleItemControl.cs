/*
 * Shows one vehicle with its icon, name and marks for chosen and disabled, and reports a click
 * with the item it holds. Setting Data redraws the row each time. Initialize comes first, as it
 * finds the button that Refresh locks or frees.
 */
namespace App.GUI;

using ItemData = GarageWithdrawViewController.ItemData;

/// <summary>A vehicle in the list of a garage.</summary>
public sealed class GaragedVehicleItemControl : Component
{
    public SceneObject? imageDisabled, imageSelected;
    public Image? imageIcon;
    public Label text = null!;

    Button? button;

    public Action<ItemData>? Selected { get; set; }

    public ItemData? Data
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public void Initialize()
    {
        button = FindBelow<Button>(includeInactive: true);
        // Data is read at the click, so a reused row reports the vehicle it shows now, and an
        // empty row reports nothing.
        button.AddClickListener(() =>
        {
            if (Data is not null)
                Selected?.Invoke(Data);
        });
    }

    void Refresh()
    {
        imageSelected.SetActiveSafe(Data is { IsSelected: true });
        imageDisabled.SetActiveSafe(Data is { IsDisabled: true });
        // A vehicle with an empty name goes by its ID.
        text.text = Data is null ? "" : Data.Settings.name != "" ? Data.Settings.name : Data.Settings.ID;
        if (Data is null)
            return;
        button.OrNull()?.interactable = !Data.IsDisabled;
        if (imageIcon.Exists())
        {
            imageIcon.picture = SettingsManager.GameSettings.GetVehicleIcon(Data.Settings.type);
            imageIcon.Enabled = imageIcon.picture is not null;
        }
    }
}
