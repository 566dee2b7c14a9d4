namespace App.Core;

/// <summary>What one row of a loot table leads to.</summary>
public enum LootItemType
{
    /// <summary>A real reward.</summary>
    Item = 0,
    Nothing = 1,
    /// <summary>Stands for a draw from another table.</summary>
    Table = 2,
}
