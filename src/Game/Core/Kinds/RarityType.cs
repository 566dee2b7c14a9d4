namespace App.Core;

/// <summary>How rare something is in loot boxes.</summary>
public enum RarityType : byte
{
    Common = 0,
    Rare = 1,
    Epic = 2,
    Legendary = 3,
}
