namespace App.Core;

public enum RarityType : byte
{
    Common = 0,
    Rare = 1,
    Epic = 2,
    Legendary = 3,
}
