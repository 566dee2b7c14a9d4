namespace App.Minigames.HairDressing;

/// <summary>The tip.</summary>
public sealed class PrivateBonusProvider : ProviderBase<PerStarSettingBase>;
