namespace App.AI;

/// <summary>Strolls from place to place.</summary>
public class FreeWalkAIModule : AbstractAIScript;
