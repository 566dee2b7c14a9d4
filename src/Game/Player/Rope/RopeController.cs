namespace App.Player;

/// <summary>Shoots a rope that pulls the hero to a wall, or people and vehicles to him.</summary>
public sealed class RopeController : Component, ICharacterModule, ICharacterModeController
{
    public float pullHumanSpeed = 30, pullStreetVehicleSpeed = 10;
    public RopePullCurve? pullCurve;
    public float maxTargetDistance = 80;
    public AudioSource? ropeAudioSource;
    public AudioClip[] ropeClips = [];

    /// <summary>The hand that holds the rope.</summary>
    public Transform? ropeOuterPosition;
    public Transform? headPosition, bodyCenter;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 100;

    public CharacterMode CharacterMode => CharacterMode.Rope;

    /// <summary>The body still turns, even after the rope is gone.</summary>
    public bool FixingRotation { get; private set; }

    public float pullToRopeSpeed { get; private set; }

    /// <summary>Where the air comes from while he is pulled fast.</summary>
    public Vector3 particleDir { get; private set; }

    public bool TryFindTargetPosition(out RayHit hit)
    {
        hit = default;
        return false; // open
    }

    public void Run(RayHit hit) { } // open

    public void Run() { } // open

    public RopeResult Control(bool ropeButtonPressedDown, bool climbEnabled) => default; // open

    public bool Running() => false; // open

    public void Stop() { } // open

    public float GetPullSpeedModifier() => 0; // open
}
