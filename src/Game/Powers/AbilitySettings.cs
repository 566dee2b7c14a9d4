namespace App.Powers;

/// <summary>The catalogue of powers.</summary>
public sealed class AbilitySettings : SettingsAsset<AbilitySettingsItem>
{
    /// <summary>Powers that can be ready at the same time.</summary>
    public const int MaxAbilities = 3;
}
