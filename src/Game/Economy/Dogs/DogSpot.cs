using App.Weapons;

namespace App.Dogs;

/// <summary>A place beside the hero that one of his dogs keeps to.</summary>
public sealed class DogSpot : BaseBehaviour
{
    public DogManager.DogSlot slot;

    /// <summary>Metres from which on a dog is not to be seen any more: it has found a short cut.</summary>
    public const float Lost = 75;

    /// <summary>Metres.</summary>
    const float FewSteps = 3;

    public DogManager.DogSlot Slot => slot;

    /// <summary>Where the dog comes to him: here, or beside what stands here, like his car.</summary>
    public Vector3 Room
    {
        get
        {
            var room = PhysicsUtils.RoomToStand(Transform.Position, Transform.Forward, FewSteps);
            return Hills.AreAt(room) && Hills.TryFindGround(room, out var ground) ? ground.Point : room;
        }
    }
}
