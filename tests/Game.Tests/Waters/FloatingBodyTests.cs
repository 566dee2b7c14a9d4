/*
 * Throws, sinks or drops citizens into a box of water and checks how they die and float. The
 * constructor places that lake before a test runs, as xUnit makes a new instance for each. The
 * tests then put a person beside, above or in it, let the simulation run some seconds and read
 * health, driver or bone positions. No step may be left out between them, since the results come
 * only from the played time.
 */
using Game.Tests.Ai;

namespace Game.Tests.Waters;

public sealed class FloatingBodyTests : StreetLifeTest
{
    const float Surface = 6;

    /// <summary>
    /// Centred at half of Surface, the box reaches from 0 up to 6, and with 40 in length around z
    /// 60 from z 40 to 80. A person at z 36 therefore stands 4 before the water.
    /// </summary>
    public FloatingBodyTests() => World.Place(new SceneObject("Lake")
    {
        Tag = Tags.Water, Transform = { LocalPosition = new(0, Surface / 2, 60) },
        Components = { new BoxCollider { isTrigger = true, size = new(40, Surface, 40) }, new Water(), new WaterSplashesDetector() },
    });

    [Fact]
    public void Who_is_thrown_into_deep_water_and_cannot_swim_drowns_there()
    {
        var person = Citizen("Civilian", new(0, 0, 36));
        var ragdoll = person.Find<RagdollHelper>()!;
        ragdoll.Ragdolled = true;
        ragdoll.SetRagdollVelocity(new(0, 6, 16));
        Run(5);
        Assert.False(person.Find<Health>()!.Dead());
        Run(8);
        // Z above 40 means that he lies beyond the edge of the lake, so a death on the shore
        // wouldn't count.
        Assert.True(person.Find<Health>()!.Dead() && ragdoll.Whereabouts.Z > 40);
    }

    /// <summary>A death without a killer would be the hero's fault.</summary>
    [Theory]
    [InlineData("saloon")]
    [InlineData("bus")]
    [InlineData("motorbike")]
    public void Who_sinks_with_his_vehicle_gets_out_and_drowns_by_its_fault(string kind)
    {
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, Surface, 60), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var person = Citizen("Civilian", new(0, 0, 36));
        // Stays null if nobody dies or the death names nobody, and either fails the comparison at
        // the end.
        SceneObject? killer = null;
        person.Find<Health>()!.OnDie += (by, _) => killer = by;
        VehicleDrivers.Of(person, vehicle.type)!.RunDirectlySitting(vehicle);
        Run(25);
        Assert.False(vehicle.Driver.Exists());
        Assert.Equal(vehicle.Object, killer);
    }

    [Fact]
    public void The_dead_rise_to_the_surface_and_drift_there()
    {
        var body = Citizen("Civilian", new(0, 0, 60));
        body.Find<Health>()!.Kill(DamageTypes.Punch, null);
        var hips = body.Find<Animator>()!.GetBone(HumanBone.Hips)!;
        Run(12);
        Assert.InRange(hips.Position.Y, Surface - 1.5f, Surface + 0.7f);
        // Two more seconds show that the hips stay between 4.5 and 6.7 and weren't just passing
        // through.
        Run(2);
        Assert.InRange(hips.Position.Y, Surface - 1.5f, Surface + 0.7f);
    }
}
