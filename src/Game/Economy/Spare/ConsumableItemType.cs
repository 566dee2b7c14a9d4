namespace App.Settings.Consumables;

/// <summary>What a consumable restores.</summary>
public enum ConsumableItemType
{
    Health = 0,
    Armor = 1,
}
