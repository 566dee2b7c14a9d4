using App.Vehicles;

namespace App.Player;

/// <summary>
/// Finds what a high roof hides right before it, so that it opens there: the driver of a lorry would run into a car, or miss his
/// dumpster, without having seen it.
/// </summary>
sealed class RightAhead
{
    /// <summary>Metres before the windscreen within which it looks: of what is farther away one sees enough above the roof.</summary>
    const float Reach = 7;

    /// <summary>Metres of its height up to which a thing is a kerb, a flower, or lies in the street.</summary>
    const float Low = 0.5f;

    /// <summary>The share of a thing that one sees above the roof at least, or so many metres of it; else it is hidden.</summary>
    const float Enough = 0.75f, Plenty = 1.2f;

    /// <summary>Metres about the middle of the thing that open, the share of them that a second brings, and how fast they follow.</summary>
    const float Breadth = 1.3f, Opening = 4, Following = 8;

    static readonly int things = Layers.Mask(Layers.Default, Layers.Impact, Layers.Enemy);

    readonly Collider[] found = new Collider[32];

    /// <summary>Seen from the vehicle.</summary>
    Vector3 place;

    float open;

    public HiddenThing? Find(Vector3 eye, VehicleComponents? vehicle)
    {
        if (!vehicle.Exists() || vehicle.cameraViewSetting is not { rise: > 0 } || vehicle.driverCollider is not BoxCollider cabin)
        {
            open = 0;
            return null;
        }
        var (own, ahead) = (vehicle.Transform, Maths.SafeNormalize(Maths.Flat(vehicle.Transform.Forward)));
        var edge = cabin.Transform.TransformPoint(cabin.center + new Vector3(0, cabin.size.Y, cabin.size.Z) / 2);
        var isHidden = false;
        if (FindNearest(vehicle.Object, cabin, eye, edge, ahead) is { } middle)
        {
            var next = own.InverseTransformPoint(middle);
            (place, isHidden) = (open == 0 ? next : Maths.Lerp(place, next, Following * Time.Delta), true);
        }
        open = Maths.MoveTowards(open, isHidden ? 1 : 0, Opening * Time.Delta);
        return open == 0 ? null : new(vehicle.Object, own.TransformPoint(place), Breadth * open, new(-ahead, Vector3.Dot(edge, ahead)));
    }

    /// <param name="edge">Of the roof, over which one looks down at the street.</param>
    Vector3? FindNearest(SceneObject own, BoxCollider cabin, Vector3 eye, Vector3 edge, Vector3 ahead)
    {
        var toEdge = Vector3.Dot(edge - eye, ahead);
        if (toEdge <= 0 || eye.Y <= edge.Y)
            return null;
        var fall = (eye.Y - edge.Y) / toEdge;
        var half = new Vector3(cabin.size.X, edge.Y - own.Transform.Position.Y, Reach) / 2;
        var count = PhysicsQuery.OverlapBox(edge + ahead * half.Z - Vector3.UnitY * half.Y, half, own.Transform.Rotation, found, things,
            Triggers.Ignore);
        Vector3? nearest = null;
        var least = float.MaxValue;
        foreach (var thing in found.AsSpan(0, count))
        {
            var (bounds, away) = (thing.Bounds, Vector3.Dot(thing.Bounds.Center - edge, ahead));
            var height = bounds.Extents.Y * 2;
            var seen = bounds.Max.Y - edge.Y + MathF.Max(0, away) * fall;
            if (away < least && height > Low && seen < MathF.Min(Plenty, Enough * height) && !thing.Object.IsBelow(own))
                (nearest, least) = (bounds.Center, away);
        }
        return nearest;
    }
}
