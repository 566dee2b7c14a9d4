namespace App.Minigames.HairDressing;

/// <summary>All that can be said about a haircut in a few words.</summary>
public sealed record HairDefinition(
    HairLengthType HairLengthType, HairType HairType, HairCutPriceType HairCutPriceType, HairCutLookType HairCutLookType);
