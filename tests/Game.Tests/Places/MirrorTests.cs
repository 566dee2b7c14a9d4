/*
 * Builds a mirror at a turned pose, puts the main camera before it, and compares two ways to the
 * same spot: where the mirror's own camera draws a point, and which part of the texture the glass
 * shows there. The yaws check that the result does not hang on the pane's direction.
 */
using Content.Things;

namespace Game.Tests.Places;

/// <summary>A pane on a wall, somebody who looks at it, and something else before it.</summary>
public sealed class MirrorTests : GameTest
{
    /// <summary>As seen from the middle of the pane, which looks towards -z.</summary>
    static readonly Vector3 viewer = new(0.6f, 0.3f, -3), thing = new(-0.5f, -0.2f, -2);

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(205)]
    public void Each_spot_of_the_glass_shows_what_lies_behind_the_viewers_image_of_it(float yaw)
    {
        Vector2[] pane = [new(-1, -0.5f), new(-1, 0.5f), new(1, 0.5f), new(1, -0.5f)];
        var mirrors = Mirrors.Build((400, 200), new(1, 0.5f), sight: 10, pane).At(4, 2, 7, yaw);
        World.Place(mirrors);
        Place(new Camera(), Tags.MainCamera).Transform.SetPose(mirrors.Transform.TransformPoint(viewer), Maths.Euler(0, yaw));
        Run(0.2f);

        var image = thing with { Z = -thing.Z };
        // The line from viewer to image crosses the pane where z is 0. Here that is -3 / (-3 - 2)
        // = 0.6 of the way, at (-0.06, 0).
        var spot = Vector3.Lerp(viewer, image, viewer.Z / (viewer.Z - image.Z));
        var glass = mirrors.Find<MeshRenderer>()!.material;
        var shown = new Vector2(spot.X, spot.Y) * glass.textureScale + glass.textureOffset;
        var eye = mirrors.FindBelow<Camera>()!;
        var drawn = eye.WorldToScreen(mirrors.Transform.TransformPoint(thing));
        Assert.True(eye.Enabled);
        Assert.Same(eye.target, glass.texture);
        Assert.Equal(drawn.X / eye.PixelWidth, shown.X, 0.001f);
        // Screen and texture count their heights from opposite edges, hence the 1 minus.
        Assert.Equal(1 - drawn.Y / eye.PixelHeight, shown.Y, 0.001f);
    }
}
