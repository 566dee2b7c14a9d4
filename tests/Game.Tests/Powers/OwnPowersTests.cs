/*
 * Checks that the hero's own powers spare him and what he rides: ice, thunderstorm, tornado and
 * hurl, and that he cannot fire as a statue. Most tests seat him with Mount and cast with Use, in
 * whichever order the case needs, then confirm that he is alive, not burning, still seated or
 * still in place.
 */
using App.Player;
using App.Player.SkeletonEffect;
using App.Powers;
using App.Vehicles;

namespace Game.Tests.Powers;

/// <summary>What the hero's powers never do to him.</summary>
public sealed class OwnPowersTests : TrialTest
{
    public OwnPowersTests() => World.Place(new SceneObject("Car services") { Components =
    {
        new FragmentableObjectCache(), new VehiclesManager(),
        new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
    } });

    [Theory]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    public void Ice_spares_a_hero_who_is_almost_dead_and_alone_on_his_way(string vehicle)
    {
        Mount(vehicle);

        Of<Health>(Hero).ResetHealth(0.08f);
        Run(3);

        Assert.False(Of<Health>(Hero).Dead());
    }

    [Theory]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    public void The_heros_own_thunderstorm_does_not_set_him_alight(string vehicle)
    {
        Use("thunderStorm", new(0, 0, 5));
        Mount(vehicle);

        // Looks once a second instead of once at the end, since a fire could have gone out by
        // then.
        for (var time = 0; time < 5; time++)
        {
            Run(1);
            Assert.False(Of<HumanFireManager>(Hero).IsBurning);
        }
    }

    [Fact]
    public void The_heros_own_tornado_does_not_pull_him_off_his_motorbike()
    {
        var motorbike = Mount("motorbike");

        Use("tornado", new(0, 0, 7));
        // Waits until the storm has really caught the motorbike. Otherwise he would still be
        // seated merely because nothing had happened.
        RunUntil(() => motorbike.Find<VehicleTornadoItem>().Exists(), 5);

        Assert.True(Hero.IsBelow(motorbike));
    }

    [Fact]
    public void What_the_hero_hurls_does_not_fly_at_the_bicycle_on_which_he_sits()
    {
        Opponent(new(0.5f, 0, 9), health: 1000);
        Run(0.2f);
        // Hurling begins before he mounts, so the bicycle arrives under him while the power is
        // already choosing and throwing.
        var hurl = Use("hurl", default);
        var bicycle = Mount("bicycle").Transform;
        var place = bicycle.Position;

        RunUntil(() => !hurl.IsRunning, 8);
        Run(2);

        Assert.InRange(Vector3.Distance(place, bicycle.Position), 0, 1);
    }

    [Fact]
    public void A_statue_does_not_shoot()
    {
        Own(GunType.Pistol, 10, 100);
        var gun = Draw(Hero, GunType.Pistol);
        Use("turnToStone", default);
        Run(1);

        PullTrigger(0.8f);

        // Ten rounds were in the gun, and ten must be left after the trigger was held for 0.8
        // seconds.
        Assert.Equal(10, gun.GetAmmo());
    }

    /// <summary>
    /// Lets the vehicle settle before he sits and gives the seating a second to finish, so 1.5
    /// seconds pass for a power that is already running.
    /// </summary>
    SceneObject Mount(string id)
    {
        var vehicle = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(new(0, 0.2f, 5), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Run(0.5f);
        new VehicleDrivers(Hero).For(vehicle.type)!.RunDirectlySitting(vehicle);
        Run(1);
        return vehicle.Object;
    }
}
