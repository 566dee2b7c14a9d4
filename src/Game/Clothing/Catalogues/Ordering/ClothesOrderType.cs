namespace App.Clothing;

/// <summary>How a shop sorts its clothes.</summary>
public enum ClothesOrderType
{
    Order = 10,
    Price = 20,
}
