namespace App.Util;

/// <summary>Sinks onto whatever is below when the scene begins: a pavement, a roof, a stack of containers.</summary>
public sealed class LiesOnGround : Component
{
    const float Farthest = 400;

    protected override void OnFirstFrame()
    {
        if (PhysicsQuery.Ray(Transform.Position, -Vector3.UnitY, out var ground, Farthest, triggers: Triggers.Ignore))
            Transform.Position = ground.Point;
    }
}
