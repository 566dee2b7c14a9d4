namespace App.Minigames.HairDressing;

/// <summary>What a customer wants to look like.</summary>
public enum HairCutLookType
{
    /// <summary>In a colour with which one can be born.</summary>
    [LocalizedEnumValue(11004)] Nice = 0,

    /// <summary>In any other.</summary>
    [LocalizedEnumValue(11003)] Marvelous = 1,
}
