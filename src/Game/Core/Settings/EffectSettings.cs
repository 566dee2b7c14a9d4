/*
 * Holds references to effects rather than the effects themselves; each may be null, so check
 * before loading one.
 */
namespace App.Core;

/// <summary>Effects on bodies, loaded when first needed.</summary>
public sealed class EffectSettings
{
    public AssetReference? HumanFireEffectAddress;
    public AssetReference? HumanFireSmallEffectAddress;
    public AssetReference? HumanAcidEffectAddress;
    public AssetReference? HumanElectricityEffectAddress;
    public AssetReference? HumanLargeBloodEffect;
    public AssetReference? LevelUpEffectAddress;
}
