namespace App.Shop;

public sealed class GarageControlZone : InteractiveShoppingZone; // open
