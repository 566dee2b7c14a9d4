namespace App.Quests;

/// <summary>Decides what a box holds.</summary>
public interface ILootGenerator
{
    /// <summary>In the order in which it comes out.</summary>
    /// <param name="isTestMode">Counts for nothing yet.</param>
    List<ILootTableItem> GetLoots(ILootBoxSettingsItem? box, bool isTestMode);
}
