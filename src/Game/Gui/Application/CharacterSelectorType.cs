namespace App.GUI;

/// <summary>What the button for clothes opens.</summary>
public enum CharacterSelectorType
{
    ClothesShop = 0,
    CharacterSelector = 1,
}
