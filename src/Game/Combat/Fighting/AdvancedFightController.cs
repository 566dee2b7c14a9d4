namespace App.Fighting;

/// <summary>Hand-to-hand fighting, the same for the hero and everybody else. Whoever drives it calls <see cref="Control"/>.</summary>
public sealed class AdvancedFightController : Component, ICharacterModeController
{
    public bool isPlayer;

    /// <summary>Somebody who is not the hero may use grabs.</summary>
    public bool canUseGrabDefinitions;

    /// <summary>How far around him the hero finds somebody to fight.</summary>
    public float castRadius = 1.7f;
    public float lostTargetDistance = 2.2f;

    /// <summary>In degrees a second.</summary>
    public float rotateTowardsTargetSpeed = 10;
    public FightMovementDefinitions? movementDefinitions;

    /// <summary>The ordinary movements that this fighter knows.</summary>
    public List<string> movementTids = [""];
    public AudioSource? audioSource;
    public FightSoundsAsset? fightSounds;
    public AudioClip[] shouts = [];

    /// <summary>Always this grab, for trying it out; -1 for off.</summary>
    public int debugIndex = -1;
    public PlayerVehicleImpactor? vehicleImpactor;

    /// <summary>For those who are not the hero.</summary>
    public int grabDefinitionSkillLevel = 1;
    public float damageMultiplier = 1;

    /// <summary>A movement of several states has begun.</summary>
    public event Action? OnStartCombo { add { } remove { } } // open

    public CharacterMode CharacterMode => CharacterMode.AdvancedFight;

    /// <summary>There is somebody to walk around.</summary>
    public bool NeedStrafeWalk => false; // open

    /// <summary>A grab is under way.</summary>
    public bool RunningCustomMovement => false; // open

    public FightMovementHandler? GetMovementHandler => null; // open

    public FightMovementDefinitions? GetFightMovementDefinition => movementDefinitions;

    public bool Running() => false; // open

    public void Run() { } // open

    public void Stop() { } // open

    public void Control(bool attackPressed, bool attackPressedDown) { } // open

    public void UpdateStrafe(Vector3 cameraForward, float horizontalAxis, float verticalAxis) { } // open

    public void OnSwing() { } // open

    public void OnStrike(int index) { } // open

    public void TryApplyVehicleDamage(int index) { } // open

    public void OnEffectStart(string data) { } // open

    public void OnSoundStart(int index) { } // open
}
