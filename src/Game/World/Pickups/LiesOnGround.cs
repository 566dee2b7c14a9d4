namespace App.Util;

/// <summary>
/// Sinks onto whatever is below when the scene begins: a pavement, a roof, a stack of containers. Where a lamp or a trunk is in
/// the way, it lies beside that.
/// </summary>
public sealed class LiesOnGround : Component
{
    const float Farthest = 400;

    /// <summary>Room that it needs above the ground, in metres.</summary>
    const float Middle = 0.7f, Room = 0.4f;

    static readonly Vector3[] places = [Vector3.Zero, Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

    protected override void OnFirstFrame()
    {
        var start = Transform.Position;
        foreach (var aside in places)
            if (PhysicsQuery.Ray(start + aside, -Vector3.UnitY, out var ground, Farthest, triggers: Triggers.Ignore))
            {
                Transform.Position = ground.Point;
                if (IsFree(ground.Point + Vector3.UnitY * Middle))
                    return;
            }
    }

    static bool IsFree(Vector3 place)
    {
        var found = new Collider[1];
        return PhysicsQuery.OverlapSphere(place, Room, found, triggers: Triggers.Ignore) == 0;
    }
}
