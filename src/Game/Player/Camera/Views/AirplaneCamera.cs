/*
 * Chases Target late in each frame, and stays before walls between it and Target's parent.
 */
namespace App.Player;

/// <summary>Flies behind an aeroplane.</summary>
public sealed class AirplaneCamera : Component
{
    public float smooth = 10;

    public Transform? Target { get; set; }

    protected override void OnLateFrame() => Transform.FollowFlight(Target, smooth);
}
