using App.Vehicles;

namespace App.Player;

/// <summary>
/// Finds what a high roof hides right before it, so that it opens there: the driver of a lorry would run into a car, or miss his
/// dumpster, without having seen it. What he passes, or drives through, is not worth a hole in his roof, and people would seem to
/// stand in it.
/// </summary>
sealed class RightAhead
{
    /// <summary>Metres before the windscreen within which it looks: of what is farther away one sees enough above the roof.</summary>
    const float Reach = 7;

    /// <summary>Metres of its height up to which a thing is a kerb, a flower, or lies in the street.</summary>
    const float Low = 0.5f;

    /// <summary>The share of a thing that one sees above the roof at least, or so many metres of it; else it is hidden.</summary>
    const float Enough = 0.75f, Plenty = 1.2f;

    /// <summary>Metres about the middle of the thing that open, the share of it that a second brings, and how fast they follow.</summary>
    const float Breadth = 1.1f, Opening = 1.6f, Following = 4;

    /// <summary>
    /// Metres a second up to which he has time to look at what stands before him, and at which that may move; and seconds for which it has
    /// to stay there, or to be gone.
    /// </summary>
    const float Slow = 3, Strolling = 2, Moment = 0.3f;

    /// <summary>Metres by which it stands out before the nose.</summary>
    const float Bumper = 0.25f;

    static readonly int things = Layers.Mask(Layers.Default, Layers.Impact);

    readonly Collider[] found = new Collider[32];

    /// <summary>Seen from the vehicle.</summary>
    Vector3 place;

    float open, hiddenFor;
    bool isWanted;

    public HiddenThing? Find(Vector3 eye, VehicleComponents? vehicle)
    {
        if (!vehicle.Exists() || vehicle.cameraViewSetting is not { rise: > 0 } || vehicle.driverCollider is not BoxCollider cabin)
        {
            (open, hiddenFor, isWanted) = (0, 0, false);
            return null;
        }
        var (own, ahead) = (vehicle.Transform, Maths.SafeNormalize(Maths.Flat(vehicle.Transform.Forward)));
        var isHidden = false;
        if (vehicle.Speed < Slow && FindNearest(vehicle, cabin, eye, ahead) is { } middle)
        {
            var next = own.InverseTransformPoint(middle);
            (place, isHidden) = (open == 0 ? next : Maths.Lerp(place, next, Following * Time.Delta), true);
        }
        hiddenFor = Maths.MoveTowards(hiddenFor, isHidden ? Moment : 0, Time.Delta);
        isWanted = isWanted ? hiddenFor > 0 : hiddenFor == Moment;
        open = Maths.MoveTowards(open, isWanted ? 1 : 0, Opening * Time.Delta);
        // The fork with which he takes a dumpster stays.
        var nose = own.TransformPoint(new(0, 0, vehicle.cameraViewSetting.nose + Bumper));
        return open == 0 ? null
            : new(vehicle.Object, own.TransformPoint(place), Breadth, new(-ahead, Vector3.Dot(nose, ahead)), Maths.SmoothStep(open));
    }

    Vector3? FindNearest(VehicleComponents vehicle, BoxCollider cabin, Vector3 eye, Vector3 ahead)
    {
        // Over the edge of the roof one looks down at the street.
        var edge = cabin.Transform.TransformPoint(cabin.center + new Vector3(0, cabin.size.Y, cabin.size.Z) / 2);
        var toEdge = Vector3.Dot(edge - eye, ahead);
        if (toEdge <= 0 || eye.Y <= edge.Y)
            return null;
        var fall = (eye.Y - edge.Y) / toEdge;
        var half = new Vector3(cabin.size.X, edge.Y - vehicle.Transform.Position.Y, Reach) / 2;
        var count = PhysicsQuery.OverlapBox(edge + ahead * half.Z - Vector3.UnitY * half.Y, half, vehicle.Transform.Rotation, found,
            things, Triggers.Ignore);
        Vector3? nearest = null;
        var least = float.MaxValue;
        foreach (var thing in found.AsSpan(0, count))
        {
            var (bounds, away) = (thing.Bounds, Vector3.Dot(thing.Bounds.Center - edge, ahead));
            var height = bounds.Extents.Y * 2;
            var seen = bounds.Max.Y - edge.Y + MathF.Max(0, away) * fall;
            if (away < least && height > Low && seen < MathF.Min(Plenty, Enough * height) && !thing.Object.IsBelow(vehicle.Object)
                && Stays(thing, cabin.Body!))
                (nearest, least) = (bounds.Center, away);
        }
        return nearest;
    }

    /// <summary>What breaks under his vehicle, or flies off, is gone in a moment.</summary>
    static bool Stays(Collider thing, Body vehicle) => !(thing.Body.OrNull()?.Velocity.Length() > Strolling)
        && (!thing.TryFindAbove(out IBreakableProp? prop) || prop is BreakableItem item && !item.FallsBefore(vehicle));
}
