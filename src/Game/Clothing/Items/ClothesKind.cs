namespace App.Clothing;

/// <summary>Where on the body something is worn; of each kind one at a time.</summary>
public enum ClothesKind
{
    Unsorted = 0,
    Shirt = 1,
    Pants = 2,
    Hat = 3,
    Glasses = 4,
    Mask = 5,
    Face = 6,
    Skin = 7,
    Outfit = 8,
    Scarf = 9,
    Bag = 10,
    Holster = 11,
    Pocket = 12,
    Hair = 13,
    Wrist = 14,
    Elbow = 15,
    Shorts = 16,
    Beard = 17,
    TattooFace = 18,
    TattooArm = 19,
    TattooChest = 20,
    TattooBack = 21,
    Knee = 22,
    Body = 23,
    MiddleShorts = 24,
    Backpack = 25,
    Armor = 26,
}
