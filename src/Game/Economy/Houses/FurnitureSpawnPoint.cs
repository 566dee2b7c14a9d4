namespace App.Houses;

/// <summary>A piece of furniture stands there, facing the same way.</summary>
public sealed class FurnitureSpawnPoint : SpawnPoint
{
    const string ShoppingZonePointName = "FurnitureShoppingZonePoint";

    /// <summary>Of the furniture catalogue.</summary>
    [FurnitureItemID] public string itemID = "";

    /// <summary>Unique among what is sold piece by piece in its house: saves rely on it.</summary>
    public string spawnPointID = "";

    /// <summary>Stands here only after it was bought.</summary>
    public bool isPremium;

    /// <summary>Takes the place of the catalogue's price when above 0.</summary>
    public int priceOverride;

    public Transform? shoppingZonePosition;

    /// <summary>It is only looked at.</summary>
    public bool disableInteraction;

    public Vector3 ShoppingZonePosition => GetShoppingZonePosition();

    public Vector3 GetShoppingZonePosition() =>
        (shoppingZonePosition.OrNull() ?? Marked(ShoppingZonePointName).OrNull() ?? Transform).Position;

    /// <summary>A place that a designer marked with an object directly below.</summary>
    public Transform? Marked(string name)
    {
        foreach (var child in Object.Children)
            if (child.Name == name)
                return child.Transform;
        return null;
    }
}
