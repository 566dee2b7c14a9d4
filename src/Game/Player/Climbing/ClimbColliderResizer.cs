/*
 * Changes a capsule's height step by step between full and shrunken. Shrink and Grow only set
 * direction and speed; the owner must call Update for the height to move. Either may interrupt the
 * other, and it goes on from the height reached.
 */
namespace App.Player;

public enum ColliderResizerState
{
    Default = 0,
    Shrinking = 1,
    Shrinked = 2,
    Growing = 3,
}

/// <summary>Makes a climber's capsule shorter, so that it turns in corners, and lets it grow again afterwards.</summary>
sealed class ClimbColliderResizer(CapsuleCollider collider, float shrinkedHeight)
{
    /// <summary>
    /// Taken at construction, so the capsule must have its full height then.
    /// </summary>
    readonly float defaultHeight = collider.height;
    float speed;

    public ColliderResizerState State { get; private set; }

    /// <param name="speed">Metres a second.</param>
    public void Shrink(float speed) => (State, this.speed) = (ColliderResizerState.Shrinking, speed);

    public void Grow(float speed) => (State, this.speed) = (ColliderResizerState.Growing, speed);

    public void Update(float deltaTime)
    {
        if (State is ColliderResizerState.Default or ColliderResizerState.Shrinked)
            return;
        var isShrinking = State == ColliderResizerState.Shrinking;
        var goal = isShrinking ? shrinkedHeight : defaultHeight;
        collider.height = Maths.MoveTowards(collider.height, goal, speed * deltaTime);
        // MoveTowards stops exactly on the goal, so equality is enough. From 1.8 to 1 at speed 2
        // takes 0.4 seconds.
        if (collider.height == goal)
            State = isShrinking ? ColliderResizerState.Shrinked : ColliderResizerState.Default;
    }
}
