namespace App.Spawn;

/// <summary>What the player can see from near: nobody appears there, and nobody vanishes.</summary>
public static class PlayerView
{
    /// <summary>Metres.</summary>
    const float Near = 40;

    /// <summary>Degrees beside the picture that count as seen: one turns one's head fast.</summary>
    const float Margin = 8;

    static readonly Vector3 chest = new(0, 1.2f, 0);
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    public static bool Sees(Vector3 position)
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } camera)
            return false;
        var (eye, way) = (camera.Transform.Position, position + chest - camera.Transform.Position);
        var halfWidth = MathF.Atan(MathF.Tan(camera.fieldOfView / 2 * Maths.DegreesToRadians) * camera.Aspect) * Maths.RadiansToDegrees;
        return way.LengthSquared() < Near * Near && Maths.Angle(camera.Transform.Forward, way) < halfWidth + Margin
            && !PhysicsQuery.Line(eye, position + chest, out _, walls, Triggers.Ignore);
    }
}
