/*
 * Adds nothing to its base; its teleport data decides where it leads.
 */
namespace App.Minigames.TriggerZones;

public sealed class ExitHairDressingMiniGameTriggerZone : EnterMiniGameTriggerZone;
