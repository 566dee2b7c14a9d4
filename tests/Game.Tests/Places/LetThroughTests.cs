/*
 * Drops a ball from height 1 onto two stacked floors, the upper one listed in the ball's
 * DisableCollisionWith, and checks where it comes to rest.
 */
using App.AirTracks;

namespace Game.Tests.Places;

public sealed class LetThroughTests : GameTest
{
    [Fact]
    public void A_thing_falls_through_the_floor_that_it_is_told_to_pass_and_lands_on_the_next()
    {
        var (upper, lower) = (Floor(0), Floor(-3));
        var ball = World.Place(new SceneObject("Ball")
        {
            Transform = { LocalPosition = new(0, 1, 0) },
            Components = { new SphereCollider { radius = 0.2f }, new Body(), new DisableCollisionWith { Colliders = [upper] } },
        });

        Run(2);

        // The range runs from -3 to -1. A ball of radius 0.2 on a floor 0.2 thick rests near -2.7,
        // while one stopped by the upper floor would stay above 0.
        Assert.InRange(ball.Transform.Position.Y, lower.Transform.Position.Y, upper.Transform.Position.Y - 1);
    }

    static Collider Floor(float height) => World.Place(new SceneObject("Floor")
    {
        Transform = { LocalPosition = new(0, height, 0) }, Components = { new BoxCollider { size = new(4, 0.2f, 4) } },
    }).Find<Collider>()!;
}
