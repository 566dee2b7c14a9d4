namespace App.Clothing;

/// <summary>What clothes are loaded for.</summary>
public enum LoadType
{
    /// <summary>Everything from the catalogue that is worn.</summary>
    Weared = 1,

    /// <summary>What lies next to the shown item of one kind.</summary>
    InShop = 2,
}
