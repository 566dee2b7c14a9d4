/*
 * Behaves just as its base does, under a type of its own.
 */
namespace App.Minigames.TriggerZones;

public sealed class EnterHairDressingMiniGameTriggerZone : EnterMiniGameTriggerZone;
