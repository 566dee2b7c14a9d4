namespace App.Quests;

/// <summary>Bring something to somebody: he is given it when he is spoken to.</summary>
public sealed class ObjectiveDeliverTo : ObjectiveTalkTo;
