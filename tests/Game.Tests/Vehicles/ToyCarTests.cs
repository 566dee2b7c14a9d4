/*
 * Loads the Yard scene, gives it a second to start, and checks its toy cars, one driven by
 * AIControl and one by the keys, and a vase that a laser breaks.
 */
using App.Vehicles.Toys;

namespace Game.Tests.Vehicles;

public sealed class ToyCarTests : GameTest
{
    public ToyCarTests()
    {
        SceneLoader.Load("Yard");
        Run(1);
    }

    [Fact]
    public void Toy_cars_roam_the_yard_and_give_up_smoking_when_they_are_dented_enough()
    {
        var toy = World.Find<AIControl>()!.Find<Car>()!;
        var start = toy.Transform.Position;
        RunUntil(() => Vector3.Distance(start, toy.Transform.Position) > 1, 20);
        Assert.False(toy.Broken);

        // Seven dents from x = -0.3 to 0.3 across the front, each pushed 0.4 backwards, add up to
        // enough damage.
        for (var x = -3; x <= 3; x++)
            toy.CarHullDeformable!.Deform(toy.Transform.TransformPoint(new(x * 0.1f, 0.4f, 0.6f)), toy.Transform.Forward * -0.4f);
        Run(0.2f);
        Assert.True(toy.Broken && toy.Smoke!.emits);
    }

    [Fact]
    public void One_toy_car_obeys_the_keys()
    {
        var toy = World.Find<PlayerControl>()!.Transform;
        var start = toy.Position;
        Hands.Hold(Key.W);
        Run(2);
        // Only the way along +Z counts, so sliding sideways doesn't pass for obeying.
        Assert.InRange(Vector3.Dot(toy.Position - start, Vector3.UnitZ), 0.5f, 12);
    }

    [Fact]
    public void A_ray_leaves_half_of_a_vase()
    {
        var vase = World.Find<BreakableItemInstantiate>()!;
        Assert.True(LaserHits.TryHitBreakableItem(vase.Find<Collider>()!));
        Run(0.1f);
        Assert.True(vase.IsDestroyed && World.FindByName("Broken vase")!.Find<Body>()!.Velocity.Length() > 1);
    }
}
