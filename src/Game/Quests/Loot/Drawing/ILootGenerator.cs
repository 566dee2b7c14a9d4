namespace App.Quests;

/// <summary>Decides what a box holds.</summary>
public interface ILootGenerator
{
    /// <summary>In the order in which it comes out.</summary>
    List<ILootTableItem> GetLoots(ILootBoxSettingsItem? box, bool isTestMode);
}
