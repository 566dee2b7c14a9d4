using App.Weapons;

namespace App.Dogs;

/// <summary>A place beside the hero that one of his dogs keeps to.</summary>
public sealed class DogSpot : BaseBehaviour
{
    public DogManager.DogSlot slot;

    /// <summary>Metres from which on a dog is not to be seen any more: it has found a short cut.</summary>
    public const float Lost = 75;

    /// <summary>Metres; the last one up and down to the ground on a slope.</summary>
    const float FewSteps = 3, Slope = 3;

    /// <summary>Metres beside a way that belong to it.</summary>
    const float Verge = 1;

    public DogManager.DogSlot Slot => slot;

    /// <summary>Where the dog comes to him: here, or beside what stands here, like his car.</summary>
    public Vector3 Room
    {
        get
        {
            var room = PhysicsUtils.RoomToStand(Transform.Position, Transform.Forward, FewSteps);
            return IsWild(room) && TryFindGround(room, out var ground) ? ground.Point : room;
        }
    }

    /// <summary>Off the streets, where nobody has laid out ways.</summary>
    public static bool IsWild(Vector3 place) => !NavigationMesh.SamplePosition(place, Verge, out _)
        && TryFindGround(place, out var ground) && ground.Collider.TryFind<Soil>(out _)
        && ground.Collider.TryFindAbove<NavigationArea>(out var area) && area.area == NavigationAreas.NotWalkable;

    /// <summary>Where the last street ends on the straight way into the hills.</summary>
    public static Vector3 StreetBefore(Vector3 place, Vector3 from)
    {
        for (var end = place with { Y = from.Y }; ; end = Maths.MoveTowards(end, from, Verge))
        {
            if (NavigationMesh.SamplePosition(end, Verge, out var street))
                return street.Position;
            if (end == from)
                return place;
        }
    }

    public static bool TryFindGround(Vector3 place, out RayHit ground) =>
        PhysicsQuery.Ray(place + Vector3.UnitY * Slope, -Vector3.UnitY, out ground, Slope * 2, Layers.Mask(Layers.Ground), Triggers.Ignore);
}
