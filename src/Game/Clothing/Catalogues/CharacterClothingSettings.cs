namespace App.Clothing;

/// <summary>The clothes of one edition's hero.</summary>
public sealed class CharacterClothingSettings : ClothingSettingsBase<CharacterClothingItemSettingsItem>
{
    /// <summary>Counts for nothing yet.</summary>
    public GameTitle gameTitle;
}
