namespace App.Quests;

/// <summary>A chance in a loot table, and what a draw gives.</summary>
public interface ILootTableItem
{
    ILootItemSettingsItem? LootItemSettingsItem { get; }
    float Probability { get; }
    bool IsAlways { get; }
    bool IsUnique { get; }

    /// <summary>Where the row begins and ends on the line from which the present draw picks a point.</summary>
    float FromProbability { get; set; }
    float ToProbability { get; set; }
    int PositionID { get; set; }
}
