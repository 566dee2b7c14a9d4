namespace App.Quests;

/// <summary>What a loot box is for.</summary>
public enum BoxByUse : byte
{
    None = 0,
    Shop = 1,
    Test = 2,
    Christmas = 3,
}
