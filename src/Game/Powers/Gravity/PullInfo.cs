namespace App.Powers;

/// <summary>Where a body is drawn to, and how hard.</summary>
/// <param name="PullMultiplier">Strength for each kilogram.</param>
/// <param name="IncreaseForceRadius">Metres; farther away the pull is much stronger.</param>
public readonly record struct PullInfo(Vector3 PullToPosition, float PullMultiplier, float IncreaseForceRadius);
