namespace App.Player;

/// <summary>Shows the hero at a dress stand.</summary>
public sealed class ClothesShopCamera : Component
{
    public DressStand? DressStand { get; set; }

    public void SetClothesKind(ClothesKind clothesKind, PlayerModel playerModel) { } // open
}
