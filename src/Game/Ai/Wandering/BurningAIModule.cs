namespace App.AI;

/// <summary>Runs about while on fire.</summary>
public sealed class BurningAIModule : AbstractAIScript;
