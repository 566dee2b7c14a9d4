/*
 * Closes part of the gap to targetPosition late in each frame: at smooth 10 and 0.02 seconds, a
 * fifth.
 */
namespace App.Player;

/// <summary>Flies behind a helicopter.</summary>
public sealed class HelicopterCamera : Component
{
    public float smooth = 10;

    public Transform? targetPosition { get; set; }

    protected override void OnLateFrame() => Transform.FollowFlight(targetPosition, smooth);
}
