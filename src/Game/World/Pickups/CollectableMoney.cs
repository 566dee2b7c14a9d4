namespace App.Util;

public sealed class CollectableMoney : CollectableItem
{
    public int value;
}
