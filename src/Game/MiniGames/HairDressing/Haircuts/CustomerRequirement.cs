namespace App.Minigames.HairDressing;

/// <summary>What a customer wants, and for how many seconds he waits for it.</summary>
public sealed record CustomerRequirement(HairDefinition HairDefinition, int WaitingTime = 60)
{
    const int WishText = 11011;

    public string GetRequirementText() => LocalizationManager.GetLocalizedText(WishText).FormatWith(
        Word(HairDefinition.HairLengthType), Word(HairDefinition.HairCutLookType), Word(HairDefinition.HairType),
        Word(HairDefinition.HairCutPriceType));

    static string Word(Enum attribute) => LocalizationManager.GetEnumText(attribute).ToLowerInvariant();
}
