namespace App.Clothing;

public enum DependencyItemType
{
    /// <summary>A part of something to wear.</summary>
    Clothes = 1,

    /// <summary>The vest over it.</summary>
    Armor = 2,
}
