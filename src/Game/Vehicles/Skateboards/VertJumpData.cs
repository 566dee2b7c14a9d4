namespace App.Vehicles;

/// <summary>What a jump from a ramp would be.</summary>
/// <param name="JumpDirection">The speed without its part out of the wall, of length 1.</param>
public readonly record struct VertJumpData(bool IsVertJump, Vector3 VertNormal, Vector3 JumpDirection, bool IsCorner);
