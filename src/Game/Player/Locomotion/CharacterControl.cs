namespace App.Player;

/// <summary>Walks, runs and jumps a human body, be it the hero's or anybody's. The movements of the animation carry it.</summary>
public sealed class CharacterControl : Component, IParalyzable, IResetable
{
    /// <summary>Others than the hero need no exact ground, no footsteps, and turn only when asked.</summary>
    public bool optimizedForAI = true;
    public int groundRaycastMask;
    public float maxAirborneMoveForce = 300;

    /// <summary>Degrees a second.</summary>
    public float m_MovingTurnSpeed = 360, m_StationaryTurnSpeed = 180;
    public float m_JumpPower = 12;
    public float m_GravityMultiplier = 2;
    public float m_RunCycleLegOffset = 0.2f;
    public float m_MoveSpeedMultiplier = 1;
    public float m_AnimSpeedMultiplier = 1;
    public float m_StepInterval = 1.6f;
    public bool footsSoundActive = true;
    public List<AudioClip> m_FootstepSounds = [];

    /// <summary>Others who walk by these rules ask for the turn of the body.</summary>
    public bool ApplyRotationForAI { get; set; }

    public bool BlockRotation { get; set; }

    /// <summary>Pushes somebody who stands on the ground, on top of his own steps.</summary>
    public Vector3 ExtraVelocity { get; set; }

    public bool m_IsGrounded { get; private set; } = true;

    public bool Grounded => m_IsGrounded;

    public bool RunningFast => ForwardSpeed > 1.5f;

    public float ForwardSpeed => 0; // open

    public bool IsSwimming => false; // open

    public Renderer[] AllRenderers => []; // open

    /// <summary>Looks for ground now, whatever the last step found.</summary>
    public bool TestGround() => true; // open

    /// <summary>One step. Directions are the world's; a time of -1 stands for the frame's.</summary>
    public void Move(Vector3 move, bool runFast, bool crouch, bool jump, Vector3 cameraForward, float deltaTime = -1) { } // open

    public void Paralyze(float duration) { } // open

    public void ResetStates() { } // open

    public void RightFootSplash() { }

    public void LeftFootSplash() { }
}
