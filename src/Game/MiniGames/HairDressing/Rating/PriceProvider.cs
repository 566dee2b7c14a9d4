namespace App.Minigames.HairDressing;

/// <summary>What the salon earns with a haircut.</summary>
public sealed class PriceProvider : ProviderBase<PerStarSettingBase>;
