namespace App.Traffic;

/// <summary>Sends a car around what blocks its lane, and back onto it.</summary>
public sealed class AIVehicleController : AbstractAIScript;
