using App;
using App.Core;

namespace Bots;

/// <summary>What stands in the picture with nothing in between.</summary>
static class Eyesight
{
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    public static bool Sees(Vector3 feet, float distance) => SeesPoint(feet + Vector3.UnitY * 1.2f, distance);

    public static bool SeesPoint(Vector3 point, float distance)
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } camera)
            return false;
        var eye = camera.Transform.Position;
        if (Vector3.Distance(eye, point) > distance)
            return false;
        var pixel = camera.WorldToScreen(point);
        // Back to where the sight begins, which may be in a house: no ray reports what it starts in.
        return pixel.Z > 0 && pixel.X > 0 && pixel.X < camera.PixelWidth && pixel.Y > 0 && pixel.Y < camera.PixelHeight
            && !PhysicsQuery.Line(point, camera.SightStart(point), out _, walls, Triggers.Ignore);
    }
}
