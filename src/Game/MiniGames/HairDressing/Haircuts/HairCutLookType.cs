namespace App.Minigames.HairDressing;

public enum HairCutLookType
{
    /// <summary>In a colour with which one can be born.</summary>
    [LocalizedEnumValue(11004)] Nice = 0,

    /// <summary>In any other.</summary>
    [LocalizedEnumValue(11003)] Marvelous = 1,
}
