/*
 * Hits the hero with a heavy box, or makes him limp or kills him directly, and checks what it
 * costs him, how long he lies and whether he can walk again. Rush builds the vehicle and starts it
 * behind him, about half a second of travel away, so a test must let more time than that pass
 * before it measures. Health gives the loss in points, while RagdollHelper tells whether he is
 * down.
 */
namespace Game.Tests.Player;

public sealed class FallingTests : HeroTest
{
    [Theory]
    [InlineData(Tags.Vehicle, 5.5f, 0)]
    [InlineData(Tags.Vehicle, 12, 40)]
    [InlineData(Tags.Vehicle, 14, 60)]
    [InlineData(Tags.Vehicle, 20, 100)]
    [InlineData(Tags.Bicycle, 12, 15)]
    public void What_hits_faster_hurts_more(string tag, float speed, float damage)
    {
        var hero = Meet();
        Run(0.1f);
        var (health, helper) = (Of<Health>(hero), Of<RagdollHelper>(hero));
        var before = health.GetCurrentHealthNumeric();
        var vehicle = Rush(tag, speed);
        Run(1.2f);
        // From 12 to 14 m/s the loss grows by 20 points; at 20 m/s it is 100, not the 120 that the
        // same slope would give.
        Assert.Equal(damage, before - health.GetCurrentHealthNumeric(), 0.1f);
        Assert.Equal(damage > 0, helper.Ragdolled);
        // Who was not hurt was not thrown down either, so there is no getting up to watch.
        if (damage == 0)
            return;

        // Nothing brakes it: it would push him along, and throw him down again as soon as he stands.
        vehicle.Object.DestroyNow();
        RunUntil(() => !helper.Ragdolled, 15);
        Assert.Equal(1, hero.Transform.Up.Y, 0.01f);
        Hands.Hold(Key.W);
        var place = hero.Transform.Position;
        Run(1.5f);
        // More than 2 m in 1.5 s shows that the held key moves him again, not merely that he
        // stands.
        Assert.True(Vector3.Distance(place, hero.Transform.Position) > 2);
    }

    [Fact]
    public void Who_is_held_down_stays_down_and_the_dead_do_not_get_up()
    {
        var hero = Meet();
        Run(0.1f);
        var (helper, interactor) = (Of<RagdollHelper>(hero), Of<RagdollInteractor>(hero));
        interactor.standUpBlocked = true;
        helper.Ragdolled = true;
        Run(6);
        Assert.True(helper.VeryRagdolled);
        interactor.standUpBlocked = false;
        RunUntil(() => !helper.Ragdolled, 10);

        // The block is lifted by now, so only his death can keep him down.
        Of<Health>(hero).Kill(DamageTypes.Shot, null);
        Run(8);
        Assert.True(helper.VeryRagdolled);
        Assert.False(Of<PlayerController>(hero).Controlled);
    }

    [Fact]
    public void Who_rests_somewhere_does_not_stop_a_car_like_a_wall()
    {
        var hero = Meet();
        Run(0.1f);
        // A kinematic body does not give way to a push, so by itself it would stop the car.
        Of<RigidbodyHelper>(hero).SetKinematic(true, this);
        var car = Rush(Tags.Vehicle, 12);
        Run(1.2f);
        Assert.True(Of<RagdollHelper>(hero).Ragdolled);
        // The car may lose a quarter of its 12 m/s at most. Its box has no friction, so the floor
        // hardly takes part in the loss.
        Assert.InRange(car.Velocity.Z, 9, 12);
    }

    /// <summary>Something that weighs a ton comes along.</summary>
    static Body Rush(string tag, float speed)
    {
        // At 12 m/s the middle starts at z = -7.5 and the front, 1 m ahead of it, at -6.5; after
        // half a second the front is 0.5 m short of the hero's middle.
        var car = World.Place(new SceneObject("Car")
        {
            Tag = tag, Transform = { LocalPosition = new(0, 0.05f, -speed * 0.5f - 1.5f) },
            Components =
            {
                new BoxCollider { center = new(0, 0.8f, 0), size = new(1.8f, 1.4f, 2),
                    material = new() { friction = 0, frictionCombine = MaterialCombine.Lower } },
                new Body { mass = 1000, frozen = FrozenAxes.Rotation },
            },
        });
        if (tag == Tags.Bicycle)
        {
            // Its colliders sit below it.
            var part = new SceneObject("Frame") { Tag = Tags.BicycleCollider };
            part.Components.Add(new BoxCollider { center = new(0, 0.8f, 0), size = new(1.9f, 1.4f, 2.1f) });
            car.Children.Add(part);
            // With the box on the body switched off, the blow can only come from the child, which
            // carries the tag for bicycles.
            car.Find<BoxCollider>()!.Enabled = false;
        }
        var body = car.Find<Body>()!;
        body.Velocity = new(0, 0, speed);
        return body;
    }

    [Fact]
    public void The_hero_cries_out_at_every_death()
    {
        var hero = Meet();
        // The second round shows that a hero whose states were reset cries out again.
        for (var death = 1; death <= 2; death++)
        {
            Of<Health>(hero).Kill(DamageTypes.Internal, null);
            RunUntil(() => Of<AudioSource>(hero).IsPlaying, 0.5f);
            Run(3);
            Of<Resetor>(hero).ResetStates();
            Run(1);
        }
    }
}
