namespace App.Core;

/// <summary>A catalogue whose entries can be listed without knowing their kind.</summary>
public interface ISettingsAsset
{
    /// <summary>Appends all entries in their order.</summary>
    void GetSettings(List<SettingsItem> list);
}
