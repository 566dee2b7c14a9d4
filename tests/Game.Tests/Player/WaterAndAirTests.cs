/*
 * Checks what becomes of the hero where water, air and land meet: taking off from a dive, leaving
 * a car on the quay or under the sea, and gliding into somebody. The constructor builds the same
 * scene for each test, a sea bed, a quay and a trigger volume of water, all placed relative to
 * Surface. AssertLeaves does the shared work for the two car tests and tells the ways out apart by
 * the path of the animator's state.
 */
namespace Game.Tests.Player;

/// <summary>At a deep sea with a broad quay.</summary>
public sealed class WaterAndAirTests : HeroTest
{
    const float Surface = 60, Quay = Surface + 1;

    public WaterAndAirTests()
    {
        InputMap.Buttons["Vehicle"] = [Key.E];
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        Block(new(0, Surface - 21, 0), new(120, 1, 120));
        // Counted from its base at Surface - 21, a height of 22 puts the top at Surface + 1, which
        // is Quay.
        Block(new(0, Surface - 21, 60), new(120, 22, 60), Layers.Ground);
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, Surface - 10, -15), size = new(120, 20, 90) }, new Water() },
        });
    }

    [Fact]
    public void A_diver_who_takes_off_flies_on_above_the_water()
    {
        var hero = Meet(new(0, Surface - 5, 0));
        RunUntil(Of<SwimController>(hero).IsUnderwater);
        Press(Key.F);
        RunUntil(() => hero.Transform.Position.Y > Surface - 0.2f, 4);
        Hands.Hold(Key.R);
        RunUntil(() => hero.Transform.Position.Y > Surface + 5);
        Assert.True(Of<FlyController>(hero).Running());
    }

    [Fact]
    public void Who_died_under_water_gets_out_of_a_car_on_land_as_ever()
    {
        var hero = Meet(new(0, Surface - 8, 0));
        RunUntil(Of<SwimController>(hero).IsUnderwater);
        Run(1);
        Of<Health>(hero).Kill(DamageTypes.Internal, null);
        Run(3);
        Of<Resetor>(hero).ResetStates();
        // He is revived first and only then set on land, so whatever diving and dying left behind
        // would show in the way he gets out.
        hero.Transform.SetPose(new(5, Quay + 0.02f, 60), Quaternion.Identity);
        Run(2);
        AssertLeaves(hero, Quay, "Base Layer.CarMachine.GetOutOffCar");
    }

    [Fact]
    public void Out_of_a_sunken_car_he_takes_the_slow_way_through_the_open_door()
    {
        var hero = Meet(new(5, Quay + 0.02f, 60));
        AssertLeaves(hero, Surface - 1, "Base Layer.CarMachine.GetOutOffCarUnderwater");
    }

    void AssertLeaves(SceneObject hero, float height, string movement)
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, Quay + 0.05f, 60), Quaternion.Identity);
        Run(0.5f);
        Of<CarDriver>(hero).RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(1);
        // The height also chooses the case: Quay is 61 and leaves the car on land, while Surface -
        // 1 is 59 and sinks it with him already seated.
        if (height < Surface)
        {
            car.Transform.Position = new(0, height, 0);
            RunUntil(Of<SwimController>(hero).IsUnderwater);
            Run(2);
        }
        Press(Key.E);
        Run(0.5f);
        Assert.Equal(movement, Of<Animator>(hero).GetState().Path);
    }

    [Fact]
    public void Who_glides_into_a_pedestrian_falls_with_him_and_both_are_hurt()
    {
        var hero = Meet(new(0, 60, -150));
        Hands.Hold(Key.W);
        RunUntil(() => Of<GlideController>(hero).Crashable());
        // The person stands where the hero will be in 0.2 s at his present velocity, so the two
        // must meet within the second allowed below.
        var person = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(
            hero.Transform.Position + Of<Body>(hero).Velocity * 0.2f, Quaternion.Identity);
        RunUntil(() => Of<RagdollHelper>(hero).Ragdolled || Of<RagdollHelper>(person).Ragdolled, 1);
        Run(0.1f);
        foreach (var one in (SceneObject[])[hero, person])
        {
            Assert.True(Of<RagdollHelper>(one).Ragdolled);
            // Both lose the same 15 points, with 0.1 to spare for rounding or a little healing.
            Assert.Equal(15, Of<Health>(one).MaxHealth - Of<Health>(one).GetCurrentHealthNumeric(), 0.1f);
        }
    }
}
