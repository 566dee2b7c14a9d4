namespace App.Minigames.HairDressing;

public sealed class ExperienceProvider : ProviderBase<PerStarSettingBase>;
