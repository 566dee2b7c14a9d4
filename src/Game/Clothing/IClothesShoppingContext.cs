namespace App.Clothing;

/// <summary>A place where the hero can try things on.</summary>
public interface IClothesShoppingContext
{
    DressStand? DressStand { get; }
}
