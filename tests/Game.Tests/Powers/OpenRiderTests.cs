/*
 * Checks that rays, fire and blows aimed at a bicycle, motorbike or skateboard reach the person on
 * it. Ride seats a civilian on a vehicle standing across the hero's view, and a test then attacks
 * and looks at the rider's health, fire or ragdoll. A rider without a parent has come off, because
 * sitting puts him below the vehicle.
 */
using App.AI;
using App.Player;
using App.Vehicles;
using App.Weapons;

namespace Game.Tests.Powers;

/// <summary>Nothing is around them, so what reaches the vehicle reaches them.</summary>
public sealed class OpenRiderTests : TrialTest
{
    public OpenRiderTests() => World.Place(new SceneObject("Car services") { Components =
    {
        new FragmentableObjectCache(), new VehiclesManager(),
        new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
    } });

    [Theory]
    [InlineData("laserEyes", "bicycle")]
    [InlineData("laserEyes", "motorbike")]
    [InlineData("lifeDrain", "skateboard")]
    public void A_ray_kills_the_rider_who_falls_off(string power, string vehicle)
    {
        var rider = Ride(vehicle);
        var aim = World.Find<VirtualTarget>()!;
        // Switched off so that the target stays where the next line puts it, at the height of the
        // rider 6 ahead.
        aim.Enabled = false;
        aim.Transform.Position = new(0, 0.6f, 6);
        Learn(power);
        Hands.Hold(Key.Digit1);

        RunUntil(() => Of<Health>(rider).Dead() && !rider.Parent.Exists(), 5);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("motorbike")]
    public void A_fire_bottle_sets_the_rider_alight(string vehicle)
    {
        var rider = Ride(vehicle);
        var bottle =
            Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.grenadePrefabs.First(thrown => thrown.gunType == GunType.Molotov);

        // The bottle goes off 2 in front of the rider, and burning is checked with no time run in
        // between, so the explosion itself has to set him alight.
        ServiceLocator.Get<SmartPooler>()!.Pop(bottle.Object, new(0, 0.3f, 4), Quaternion.Identity).Find<MolotovExplosion>()!.Explode();

        Assert.True(Of<HumanFireManager>(rider).IsBurning);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    [InlineData("motorbike")]
    public void A_blow_knocks_the_rider_off(string vehicle)
    {
        // Close enough for the hero's fist, instead of the usual 6.
        var rider = Ride(vehicle, ahead: 1.3f);
        var health = HealthOf(rider);
        Hands.Hold(Key.MouseLeft);

        RunUntil(() => HealthOf(rider) < health, 3);

        // Checked as soon as health has dropped: the blow that hurts must also throw him off.
        Assert.True(Of<RagdollHelper>(rider).Ragdolled && !rider.Parent.Exists());
    }

    static SceneObject Ride(string id, float ahead = 6)
    {
        var at = new Vector3(0, 0.1f, ahead);
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(at, Maths.Euler(0, 90)).Find<VehicleComponents>()!;
        var rider = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(at, Maths.Euler(0, 180));
        Run(0.1f);
        new VehicleDrivers(rider).For(vehicle.type)!.RunDirectlySitting(vehicle);
        // On street vehicles the rider's own steering module has to know the vehicle and be
        // switched on, and the vehicle has to be in its AI state. Others need just the seated
        // driver.
        if (vehicle.IsStreetVehicle)
        {
            var steering = rider.FindBelow<StreetVehicleAIModule>(includeInactive: true)!;
            (steering.MyVehicle, steering.Enabled) = (vehicle, true);
            vehicle.Find<StreetVehicleModesHelper>()!.SetAIState();
        }
        Run(0.3f);
        return rider;
    }
}
