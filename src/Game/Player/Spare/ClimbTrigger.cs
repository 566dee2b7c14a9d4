namespace App.Player;

/// <summary>Marks a place for climbing.</summary>
public sealed class ClimbTrigger : Component;
