namespace App.Player;

/// <summary>Lets the hero climb every wall on the climbable layer.</summary>
public sealed class ClimbController : AgentComponent, ICharacterModule, ICharacterModeProvider
{
    public float moveSpeed = 1;
    public float forwardForce = 1000;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed;

    /// <summary>Points of the body that stay where they are while it turns.</summary>
    public Transform? bodyCenter, frontRotationPoint, backRotationPoint, standUpRotationPoint;

    /// <summary>How fast the capsule shrinks for the wall and grows again, by the way he leaves it.</summary>
    public float colliderShrinkSpeed = 1, colliderFlipGrowSpeed = 1, colliderStandUpSpeed = 1, colliderCommonGrowSpeed = 1;

    public CharacterMode CharacterMode => CharacterMode.Climb;

    public bool Runnable() => false; // open

    public void Run() { } // open

    /// <summary>For a hero whom the rope has just pulled to a wall.</summary>
    public void RunForced(RayHit hit) { } // open

    public bool Running() => false; // open

    public void Stop() { } // open

    public void FastStop() { } // open

    public bool HittingWall() => false; // open

    public bool IsOnEdge() => false; // open

    public void Control(float horizontalAxis, float verticalAxis) { } // open
}
