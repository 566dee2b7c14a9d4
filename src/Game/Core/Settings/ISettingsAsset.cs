namespace App.Core;

public interface ISettingsAsset
{
    /// <summary>Appends all entries in their order.</summary>
    void GetSettings(List<SettingsItem> list);
}
