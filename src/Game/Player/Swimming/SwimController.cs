namespace App.Player;

/// <summary>Swims and dives the hero, and counts his breath.</summary>
public sealed class SwimController : AgentComponent, ICharacterModeProvider
{
    public float moveForce = 550;
    public float drag = 1;

    /// <summary>Degrees in a physics step.</summary>
    public float movingTurnSpeed = 10;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 40;
    public float maxOxygen = 100;

    /// <summary>In every breath of 0.3 s.</summary>
    public float oxygenRecoveryPerSecond = 15, oxygenLoosingPerSecond = 0.8f, oxygenDamagePerSecond = 10;

    /// <summary>Where the feet of a floating swimmer are, from the surface.</summary>
    public float MaxOffsetFromTop = -1.5f;
    public SceneObject? swimSplashTemplate;
    public PlayerSwimTriggerDetector? topSwimDetector, bottomSwimDetector, footSwimDetector;
    public AudioClip[] swimAudioClips = [], waterFootstepsClips = [];
    public Transform? bodyCenter;
    public WeaponInventory? weaponInventory;

    public CharacterMode CharacterMode => CharacterMode.Swim;

    public float currentOxygen { get; private set; }

    public bool Runnable() => false; // open

    public void Run() { } // open

    public bool Running() => false; // open

    public void Stop() { } // open

    public void Control(bool upPressed, bool downPressed, float horizontalInput, float verticalInput) { } // open

    public bool IsUnderwater() => false; // open

    public float DepthUnderwater() => 0; // open

    public void WaterSplash() { } // open
}
