namespace App.Minigames.TriggerZones;

/// <summary>The way out of a mini game; its screens look it up by this class.</summary>
public sealed class ExitMiniGameTriggerZone : EnterMiniGameTriggerZone;
