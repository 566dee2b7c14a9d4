namespace App.Util;

/// <summary>Cash that lies in the street.</summary>
public sealed class CollectableMoney : CollectableItem
{
    public int value;
}
