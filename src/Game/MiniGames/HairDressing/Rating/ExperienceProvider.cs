namespace App.Minigames.HairDressing;

/// <summary>Experience for a haircut, by its stars.</summary>
public sealed class ExperienceProvider : ProviderBase<PerStarSettingBase>;
