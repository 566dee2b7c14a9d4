namespace App.Vehicles;

/// <summary>What one hears of a mech, and from where.</summary>
public sealed class MechSounds : Component
{
    public AudioSource? Engine, FootSteps, LegMoves, Roller, Effects;
    public AudioClip[] FootStepClips = [], LegsMoveClips = [];
}
