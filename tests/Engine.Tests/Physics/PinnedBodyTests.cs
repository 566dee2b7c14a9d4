/*
 * Checks bodies with frozen axes that are moved by their transforms or by a velocity set before
 * each frame. The tests lead them into things that cannot give way, then check that no error was
 * logged and that they are where their leader wanted them.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

/// <summary>Bodies that are held in their place, or at their height, and led by their transforms.</summary>
public sealed class PinnedBodyTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(FrozenAxes.Position | FrozenAxes.RotationX | FrozenAxes.RotationZ)]
    [InlineData(FrozenAxes.All)]
    public void They_may_be_led_into_a_post_and_still_push_what_is_loose(FrozenAxes frozen)
    {
        Place("Post", default, new BoxCollider { size = new(0.3f, 4, 0.3f) });
        var bicycle =
            Place("Bicycle", new(0, 1, -1.5f), new CapsuleCollider { height = 1.6f, radius = 0.3f },
                new Body { mass = 16, frozen = frozen });
        var ball = Ball(new(0, 1, 1.5f));
        ball.Find<Body>()!.useGravity = false;

        // A hundred moves of 0.02 lead the bicycle from -1.5 through the post to 0.5. Its front is
        // then at 0.8, and the next fifty moves take it to 1.5, where the ball began.
        for (var i = 0; i < 100; i++)
        {
            bicycle.Transform.Position += new Vector3(0, 0, 0.02f);
            world.Frames();
        }

        Assert.Empty(world.Log.Errors);
        Assert.Equal(0.5f, bicycle.Transform.Position.Z, 0.01f);
        for (var i = 0; i < 50; i++)
        {
            bicycle.Transform.Position += new Vector3(0, 0, 0.02f);
            world.Frames();
        }
        Assert.True(ball.Transform.Position.Z > 2, "The ball is not pushed.");
    }

    /// <summary>Whatever the sine of the slope, the ground can't lift the dog; it must not hurl it aside instead.</summary>
    [Theory]
    [InlineData(1e-20f)]
    [InlineData(1e-7f)]
    [InlineData(0.01f)]
    [InlineData(0.2f)]
    public void Whoever_keeps_his_height_runs_on_over_a_slope_that_he_sinks_into(float slope)
    {
        // For small angles z = slope / 2 with w = 1 is a turn whose sine is about slope, and it
        // makes the ground rise towards +X.
        Place("Slope", new(0, -0.5f, 0), new BoxCollider { size = new(20, 1, 20) }).Transform.Rotation = new(0, 0, slope / 2, 1);
        // The dog's underside begins at 0.15 - 0.2 = -0.05, inside the ground. As Y is frozen,
        // only a sideways push could part them, and that would have to be about 0.05 / slope long:
        // 5 m at 0.01.
        var dog = Place("Dog", new(0, 0.15f, 0), new BoxCollider { size = new(0.4f, 0.4f, 0.8f) },
            new Body { mass = 30, useGravity = false, frozen = FrozenAxes.Rotation | FrozenAxes.PositionY }).Find<Body>()!;

        for (var i = 0; i < 50; i++)
        {
            dog.Velocity = new(1, 0, 0);
            world.Frames();
        }

        Assert.Empty(world.Log.Errors);
        Assert.InRange(dog.Transform.Position.X, 0.8f, 1.1f);
    }
}
