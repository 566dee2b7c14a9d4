namespace App.Minigames.TriggerZones;

/// <summary>That of the loot room; its screens look it up by this class.</summary>
public sealed class LootSceneMiniGameTriggerZoneManager : MiniGameTriggerZoneManager;
