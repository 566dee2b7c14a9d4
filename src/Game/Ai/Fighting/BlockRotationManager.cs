namespace App.AI;

/// <summary>While a grab moves the body, the walker must not turn it.</summary>
public sealed class BlockRotationManager : AbstractAIScript;
