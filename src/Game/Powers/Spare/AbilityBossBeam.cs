namespace App.Powers;

/// <summary>Marks the beam of a boss; it does nothing by itself.</summary>
public sealed class AbilityBossBeam : Component;
