namespace App.GUI;

/// <summary>Shows on the button for vehicles what kind of one stands there.</summary>
public sealed class VehicleButtonSnippet : BaseSnippet
{
    Image? image;

    protected override void OnInitialize() => image = Find<Image>();

    protected override void OnRefresh(bool force)
    {
        if (image.Exists() && VarIsDirty(vars.vehicleType))
            image.picture = SettingsManager.GameSettings.GetVehicleIcon((VehicleType)vars.vehicleType.Value);
    }
}
