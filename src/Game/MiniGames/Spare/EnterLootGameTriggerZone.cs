namespace App.Minigames.TriggerZones;

/// <summary>Keeps quiet in an edition without loot.</summary>
public sealed class EnterLootGameTriggerZone : EnterMiniGameTriggerZone
{
    protected override void OnStartInititalize_Internal()
    {
        if (GameConfigProvider.Instance.GameConfig.IsAllowedLoots)
            base.OnStartInititalize_Internal();
    }
}
