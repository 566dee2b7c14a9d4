/*
 * Checks that control can be taken from the hero by a component in the scene, and from a
 * helicopter by its destruction. Two classes share the name PlayerControlDeactivator, so both are
 * written with their namespaces.
 */
using App.Vehicles;

namespace Game.Tests.Player;

public sealed class PlayerControlTests : HeroTest
{
    [Fact]
    public void A_scene_can_take_the_control_away()
    {
        var hero = Meet();
        Place(new App.Util.PlayerControlDeactivator());
        Hands.Hold(Key.W);
        Run(1);

        Assert.False(Of<PlayerController>(hero).Controlled);
        Assert.Equal(0, hero.Transform.Position.Z, 0.01f);
    }

    [Fact]
    public void A_helicopter_obeys_until_it_is_broken()
    {
        Place(new AccelerationJoystick());
        var health = new Health();
        var (controller, tilt) = (new HelicopterController(), new TiltController());
        // Health and tilt sit on the child and the controller on the parent, so the end of the one
        // must reach both objects.
        var helicopter = World.Place(new SceneObject("Helicopter")
        {
            Transform = { LocalPosition = new(0, 50, 0) },
            Components = { new Body { useGravity = false }, new SphereCollider(), new HelicopterControls(), controller,
                new App.Player.PlayerControlDeactivator() },
            Children = { new SceneObject("Model") { Components = { tilt, health } } },
        });
        Hands.Hold(Key.W);
        Run(1);
        Assert.InRange(helicopter.Transform.Position.Z, 4, 6);
        Assert.Equal(10, tilt.Transform.LocalEulerAngles.X, 0.1f);
        // Shows that the controller was on before the kill, without which the last check would
        // prove little.
        Assert.True(controller.Enabled);

        health.Kill(0, null);
        Run(0.1f);
        Assert.False(controller.Enabled || tilt.Enabled);
    }
}
