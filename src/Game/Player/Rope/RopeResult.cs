namespace App.Player;

/// <summary>What became of a shot of the rope in this frame.</summary>
/// <param name="targetReached">The hero hangs at a wall that he can climb.</param>
public readonly record struct RopeResult(bool targetReached, RayHit hit);
