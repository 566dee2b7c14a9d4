/*
 * Seats the player in a vehicle with a cannon, points the crosshair at a target and holds the
 * mouse button, then checks what the jet does there and when it flows and sounds. Targets are
 * handed to Aim as functions, so a car or person that moves is followed. Where a third argument is
 * given, it tells when the wanted effect has come.
 */
using App.Util;

namespace Game.Tests.Vehicles;

public sealed class JetTests : YardTest
{
    [Theory]
    [InlineData(11, StepsASecond)]
    [InlineData(16, StepsASecond)]
    [InlineData(16, 15)]
    [InlineData(20, StepsASecond)]
    public void Water_falls_on_the_burning_car_under_the_crosshair(float away, int pictures)
    {
        // The same 16 m are tried at the physics rate and at 15 pictures a second, since the hit
        // must not depend on the frame rate.
        PicturesASecond = pictures;
        Take(Put("fireTruck"));
        var car = Put("saloon", new(0, 0, away), 90);
        Run(2);
        car.health!.ApplyDamage(car.health.MaxHealth / 2, 0, null);
        Run(0.5f);
        var fire = car.Find<FireManager>()!;
        // Half its health gone must have set the car alight, or the check at the end would pass
        // without any water.
        Assert.True(fire.IsInFire);

        Vector3 Middle() => car.Transform.Position + Vector3.UnitY * 0.8f;
        Aim(Middle, 4);
        Hands.Hold(Key.MouseLeft);
        Aim(Middle, 9, () => !fire.IsInFire);
        Assert.False(fire.IsInFire);
    }

    [Theory]
    [InlineData("acidTank", 8)]
    [InlineData("acidTank", 14)]
    [InlineData("sprayTank", 12)]
    public void Acid_burns_whoever_is_under_the_crosshair(string id, float away)
    {
        Take(Put(id));
        var person = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0.1f, away), Maths.Euler(0, 180));
        // Without its walking module the person stays where it was put.
        person.FindBelow<FreeWalkAIModule>(includeInactive: true)!.Enabled = false;
        Run(2);

        Vector3 Chest() => person.Transform.Position + Vector3.UnitY * 1.1f;
        // Somebody who has already died of it counts too, burning or not.
        bool Burns() => person.Find<HumanFireManager>()!.IsBurning || person.Find<Health>()!.Dead();
        Aim(Chest, 5);
        Hands.Hold(Key.MouseLeft);
        Aim(Chest, 6, Burns);
        Assert.True(Burns());
    }

    [Fact]
    public void Water_bursts_the_windows_of_the_car_under_the_crosshair_and_none_of_its_own()
    {
        var engine = Take(Put("fireTruck"));
        var car = Put("saloon", new(0, 0, 12), 90);
        Run(2);
        // Both counts are taken before the water flows; a broken pane shows as one part fewer
        // below the vehicle.
        var (own, others) = (Panes(engine), Panes(car));
        Hands.Hold(Key.MouseLeft);
        Aim(() => car.Transform.Position + Vector3.UnitY * 1.2f, 7, () => Panes(car) < others);
        Assert.True(Panes(car) < others, "Every pane is whole.");
        Assert.Equal(own, Panes(engine));

        static int Panes(VehicleComponents vehicle) => vehicle.FindAllBelow<FragmentablePart>().Count;
    }

    [Theory]
    [InlineData("fireTruck")]
    [InlineData("sprayTank")]
    [InlineData("acidTank")]
    public void A_jet_is_heard_for_as_long_as_it_flows(string id)
    {
        var vehicle = Take(Put(id));
        Run(1);
        Assert.False(IsHeard());
        Hands.Hold(Key.MouseLeft);
        Run(0.5f);
        Assert.True(IsHeard());
        Hands.Release(Key.MouseLeft);
        Run(0.5f);
        Assert.False(IsHeard());

        // A voice must be playing and carry this very clip, so that the engine and other sounds do
        // not count.
        bool IsHeard() => vehicle.Object.FindAllBelow<AudioSource>().Exists(static voice => voice.IsPlaying && voice.clip?.Name == "WaterJet");
    }

    [Fact]
    public void Water_stops_as_soon_as_the_driver_gets_out_though_he_still_holds_the_button()
    {
        // Kept from before he gets out, so that the same object can be looked at afterwards.
        var jet = Take(Put("fireTruck")).FindBelow<Cannon>()!.waterFlowObject.Object;
        Run(1);
        Hands.Hold(Key.MouseLeft);
        Run(0.5f);
        Assert.True(jet.Active);
        Press(Key.E);
        Run(0.2f);
        // The button was never released, so getting out alone must have stopped the flow.
        Assert.False(jet.Active);
    }
}
