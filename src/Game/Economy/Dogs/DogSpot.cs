namespace App.Dogs;

/// <summary>A place beside the hero that one of his dogs keeps to.</summary>
public sealed class DogSpot : BaseBehaviour
{
    public DogManager.DogSlot slot;

    /// <summary>Metres.</summary>
    const float FewSteps = 3;

    public DogManager.DogSlot Slot => slot;

    /// <summary>Where the dog comes to him: here, or beside what stands here, like his car.</summary>
    public Vector3 Room => PhysicsUtils.RoomToStand(Transform.Position, Transform.Forward, FewSteps);
}
