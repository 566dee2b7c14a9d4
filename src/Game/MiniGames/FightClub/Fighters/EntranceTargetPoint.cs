namespace App.Minigames;

/// <summary>A fighter's place in the ring.</summary>
public sealed class EntranceTargetPoint : Component;
