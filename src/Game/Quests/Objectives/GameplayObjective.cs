namespace App.Quests;

/// <summary>One thing to do in a quest.</summary>
public abstract class GameplayObjective : Component;
