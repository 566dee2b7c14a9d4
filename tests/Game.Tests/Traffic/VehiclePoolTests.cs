/*
 * Checks that a car returned to the pool comes out again as good as new, and that one which has
 * lost too much is refused. The constructor places the pool and lets it run before any test uses
 * it. Tests go through Take() and TakeBack(), and compare references to see that the same car
 * comes back and not another of its kind.
 */
using Game.Tests.Vehicles;

namespace Game.Tests.Traffic;

public sealed class VehiclePoolTests : DrivingTest
{
    readonly VehiclePool pool;
    readonly SceneObject template;

    public VehiclePoolTests()
    {
        template = Resources.Load<SceneObject>("Vehicles/saloon")!;
        pool = Place(new VehiclePool());
        // It finds its services with its first frame.
        Run(0.1f);
    }

    [Fact]
    public void A_whole_car_comes_back_at_rest_for_the_next_driver()
    {
        var car = Take(Vector3.UnitY);
        car.Find<Body>()!.Velocity = new(0, 0, 9);

        Assert.True(TakeBack(car));
        Assert.False(car.ActiveInHierarchy);
        Run(0.1f);

        // The same object has to come back, at its new place and without the speed of 9 it was
        // returned with.
        Assert.Same(car, pool.Take(template, new(20, 1, 0), Quaternion.Identity));
        Assert.True(car.ActiveInHierarchy && car.Find<Body>()!.Velocity == default);
        Assert.Equal(20, car.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void A_damaged_car_is_mended_and_drives_again()
    {
        var car = Take(Vector3.UnitY);
        var (body, window) = (car.Find<ImpactDeformable>()!, car.FindBelow<FragmentablePart>()!);
        // Remembered before the dent, as the repair must bring back this very mesh and not merely
        // one like it.
        var whole = body.MeshFilter!.mesh;
        car.Find<Health>()!.ApplyDamage(20, DamageTypes.HitByVehicle, null);
        window.Hit(car.Transform.Position, Vector3.UnitZ, window.maxHealth + 1);
        body.Deform(car.Transform.Position + new Vector3(0, 0.7f, 1.8f), new(0, -0.4f, 0));
        Run(0.1f);
        // Without this the test could pass although nothing had been damaged.
        Assert.True(body.StructuralDamage > 0 && !window.Object.Active);

        Assert.True(TakeBack(car));
        Assert.Same(car, Take(Vector3.UnitY));

        Assert.Equal(1, car.Find<Health>()!.GetCurrentHealth());
        Assert.True(window.Object.Active);
        Assert.Equal(0, body.StructuralDamage);
        Assert.Same(whole, body.MeshFilter!.mesh);
    }

    [Fact]
    public void A_car_that_has_waited_long_for_its_next_drive_is_not_towed_away_at_once()
    {
        var outOfSight = new Vector3(0, 1, 200);
        var car = Take(outOfSight);
        car.BelongsToTraffic = true;
        TakeBack(car);
        // The car spends these 80 s in the pool. Time waited there must not count towards being
        // towed away, which the 0.1 s inside the next Take() would bring to light.
        Run(80);

        Take(outOfSight);
        Assert.True(car.ActiveInHierarchy);
    }

    [Fact]
    public void A_car_that_has_lost_a_door_gets_it_back_once_nobody_looks()
    {
        var car = Take(Vector3.UnitY);
        var door = car.FindBelow<DropOff>()!;
        var place = door.Transform.LocalPosition;
        door.Now();
        Run(0.5f);
        // The lost door is inactive by now, so the pool has to attach it to the car again, put it
        // at its old local position and switch it on.
        door.Object.Active = false;

        Assert.True(TakeBack(car));
        Take(Vector3.UnitY);

        Assert.True(door.Object.IsBelow(car) && door.Object.ActiveInHierarchy);
        Assert.Equal(place, door.Transform.LocalPosition);
    }

    public static TheoryData<string, Action<SceneObject>> Losses => new()
    {
        { "its life", static car => car.Find<Health>()!.Kill(DamageTypes.Explosion, null) },
        { "its owner", static car => car.Find<VehicleComponents>()!.MarkStolen() },
    };

    [Theory]
    [MemberData(nameof(Losses))]
    public void A_car_that_has_lost_too_much_is_given_up(string loss, Action<SceneObject> lose)
    {
        var car = Take(Vector3.UnitY);
        lose(car);
        Assert.False(TakeBack(car), loss);
        // A refusal must concern that car alone: the pool still hands out another, and accepts it
        // back.
        Assert.True(TakeBack(Take(new(20, 1, 0))), "The next whole car is not taken either.");
    }

    /// <summary>
    /// Runs a moment after taking the car, so that its components have had frames before a test
    /// touches them.
    /// </summary>
    SceneObject Take(Vector3 position)
    {
        var car = pool.Take(template, position, Quaternion.Identity);
        Run(0.1f);
        return car;
    }

    /// <summary>
    /// False means that the pool has refused the car.
    /// </summary>
    bool TakeBack(SceneObject car) => pool.TakeBack(car.Find<VehicleComponents>()!);
}
