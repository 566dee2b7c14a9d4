namespace App.AI;

/// <summary>Keeps to a post.</summary>
public sealed class GuardAIModule : AbstractAIScript;
