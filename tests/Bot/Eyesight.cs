using App;
using App.Core;

namespace Bots;

/// <summary>What stands in the picture with nothing in between.</summary>
static class Eyesight
{
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    public static bool Sees(Vector3 feet, float distance)
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } camera)
            return false;
        var chest = feet + Vector3.UnitY * 1.2f;
        var eye = camera.Transform.Position;
        if (Vector3.Distance(eye, chest) > distance)
            return false;
        var pixel = camera.WorldToScreen(chest);
        return pixel.Z > 0 && pixel.X > 0 && pixel.X < camera.PixelWidth && pixel.Y > 0 && pixel.Y < camera.PixelHeight
            && !PhysicsQuery.Line(eye, chest, out _, walls, Triggers.Ignore);
    }
}
