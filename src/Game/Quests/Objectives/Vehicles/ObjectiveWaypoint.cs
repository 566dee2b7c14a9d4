namespace App.Quests;

/// <summary>A place on the way of a drive. Switched on while it is the next one.</summary>
public sealed class ObjectiveWaypoint : BaseBehaviour;
