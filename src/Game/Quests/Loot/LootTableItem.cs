namespace App.Quests;

/// <summary>One row of a loot table.</summary>
public sealed class LootTableItem
{
    public string lootItemID = "";

    /// <summary>The row's weight against the others'.</summary>
    public float probability = 100;

    /// <summary>Given every time, outside the draw.</summary>
    public bool isAlways;

    /// <summary>Given at most once an opening.</summary>
    public bool isUnique = true;
}
