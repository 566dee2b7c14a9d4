namespace App.Minigames.HairDressing;

/// <summary>Players know the limits of each by its name.</summary>
public enum HairCutPriceType
{
    [LocalizedEnumValue(11007)] Cheap = 0,
    [LocalizedEnumValue(11009)] MediumExpensive = 1,
    [LocalizedEnumValue(11008)] Expensive = 2,
    [LocalizedEnumValue(11010)] VeryExpensive = 3,
}
