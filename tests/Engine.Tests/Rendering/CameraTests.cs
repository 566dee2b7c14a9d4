/*
 * Checks how the camera converts between screen and world, whether its picture can be freed, and
 * which renderers it counts as visible. Place puts a camera into the world with its default pose,
 * at the origin looking along z. Tests that ask about drawing, through RenderWorld.Views or
 * IsVisible, run a frame first, because the answer comes from what was drawn.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests.Rendering;

public sealed class CameraTests : IDisposable
{
    readonly TestWorld world = new();

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 5)]
    [InlineData(true, -5)]
    public void Screen_points_lead_back_to_the_world_and_agree_with_the_picture(bool flat, float size)
    {
        var camera = Place(new Camera { orthographic = flat, orthographicSize = size });
        camera.Transform.SetPose(new(3, 2, 1), Maths.Euler(10, 70));
        world.Frames();

        // Half a unit to the right of the camera's axis, 0.3 above it and 4 ahead; the 4 must come
        // back as the pixel's depth.
        var point = camera.Transform.TransformPoint(new(0.5f, 0.3f, 4));
        var pixel = camera.WorldToScreen(point);
        Assert.Equal(4, pixel.Z, 1e-4f);
        // Screen Y grows upwards. A negative orthographic size turns the picture round, so the
        // same point then shows on the left and below the middle.
        Assert.True(size < 0 ? pixel.X < Screen.Width / 2f : pixel.X > Screen.Width / 2f);
        Assert.True(size < 0 ? pixel.Y < Screen.Height / 2f : pixel.Y > Screen.Height / 2f);
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(pixel)) < 1e-3f);
        var ray = camera.ScreenRay(new(pixel.X, pixel.Y));
        // For a direction of length one, the dot product is the distance along the ray to the spot
        // nearest the point. If the ray passes through the point, that spot is the point itself.
        Assert.True(Vector3.Distance(point, ray.At(Vector3.Dot(point - ray.Origin, ray.Direction))) < 1e-3f);

        // Dividing by W gives -1 to 1 across the picture, and (v + 1) / 2 turns that into a share
        // of the screen: 0.2 becomes 0.6.
        var drawn = Vector4.Transform(point, RenderWorld.Views[0].Volume.ToPicture);
        Assert.Equal(pixel.X / Screen.Width, (drawn.X / drawn.W + 1) / 2, 1e-4f);
        Assert.Equal(pixel.Y / Screen.Height, (drawn.Y / drawn.W + 1) / 2, 1e-4f);
    }

    [Fact]
    public void Points_behind_the_camera_have_a_negative_depth()
    {
        var camera = Place(new Camera());
        Assert.True(camera.WorldToScreen(new(0, 0, -3)).Z < 0);
    }

    [Fact]
    public void A_camera_that_has_gone_leaves_no_picture_in_memory()
    {
        // The camera is made in a method of its own that must not be inlined; otherwise a leftover
        // local in this frame could keep the picture alive through the collection. Only the weak
        // reference comes out.
        var picture = DrawOnce();
        world.Frames(2);
        GC.Collect();

        Assert.False(picture.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference DrawOnce()
        {
            var camera = Place(new Camera { target = new(64, 64) });
            world.Frames();
            camera.Object.Destroy();
            return new(camera.target);
        }
    }

    [Fact]
    public void Components_are_told_when_their_renderer_comes_into_view_and_leaves_it()
    {
        var camera = Place(new Camera { farClip = 50 });
        var diary = new VisibilityDiary();
        var thing = World.Place(new SceneObject("thing")
        {
            Transform = { LocalPosition = new(0, 0, 10) },
            Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1) }, diary },
        });
        world.Frames();
        Assert.True(thing.Find<MeshRenderer>()!.IsVisible);
        camera.Transform.LookAt(new(0, 0, -1));
        world.Frames(2);
        Assert.False(thing.Find<MeshRenderer>()!.IsVisible);
        camera.Transform.LookAt(new(0, 0, 1));
        world.Frames();
        // No frame follows, so the last "hidden" must come from switching the object off itself.
        thing.Active = false;

        Assert.Equal(["seen", "hidden", "seen", "hidden"], diary.Entries);
    }

    /// <summary>
    /// The thing is on layer 3 at a distance of 10: a limit of 8 leaves it out, 20 keeps it, and 0
    /// means that the layer has no limit of its own.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(3, 0, false)]
    [InlineData(0, 8, false)]
    [InlineData(0, 20, true)]
    public void A_camera_leaves_out_layers_and_what_is_too_far_for_its_layer(int hiddenLayer, float cullDistance, bool seen)
    {
        var camera = Place(new Camera());
        // Here 0 stands for hiding nothing. For 3, the mask loses bit 3, whose value is 8.
        if (hiddenLayer > 0)
            camera.cullingMask &= ~(1 << hiddenLayer);
        camera.layerCullDistances[3] = cullDistance;
        var thing = World.Place(new SceneObject("thing")
        {
            Layer = 3,
            Transform = { LocalPosition = new(0, 0, 10) },
            Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1) } },
        });
        world.Frames();
        Assert.Equal(seen, thing.Find<MeshRenderer>()!.IsVisible);
    }

    public void Dispose() => world.Dispose();

    static Camera Place(Camera camera)
    {
        World.Place(new SceneObject("Camera") { Components = { camera } });
        return camera;
    }

    sealed class VisibilityDiary : Component
    {
        public List<string> Entries { get; } = [];

        protected override void OnVisible() => Entries.Add("seen");

        protected override void OnHidden() => Entries.Add("hidden");
    }
}
