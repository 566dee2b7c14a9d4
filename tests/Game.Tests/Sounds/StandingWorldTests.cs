/*
 * Checks that sounds of motion fall silent when time almost stops and return when it goes on. The
 * helpers Rolling, Braking and Opening each bring a thing into the state in which it sounds and
 * return what the test needs to reach its audio source. The tests then change Time.Scale and watch
 * that source.
 */
using App.Garages;
using App.Vehicles;
using Content.Shops;
using Game.Tests.Vehicles;

namespace Game.Tests.Sounds;

/// <summary>Somebody reads the map or listens to a talk, and the world waits.</summary>
public sealed class StandingWorldTests : YardTest
{
    /// <summary>
    /// Small but not zero: one second of play becomes 0.0001 s in the world.
    /// </summary>
    const float Standing = 0.0001f;

    [Theory]
    [InlineData("tyres that slide")]
    [InlineData("a car that brakes hard")]
    [InlineData("a bicycle")]
    [InlineData("a skateboard")]
    [InlineData("the door of a garage")]
    public void What_moves_is_silent_until_the_world_goes_on(string what)
    {
        // The last arm takes the garage door, and with it any text that matches none of the
        // others.
        var sound = what switch
        {
            "tyres that slide" => Rolling(Take(Put("sportsCar"))).FindBelow<TyreSounds>()!.squeal!,
            "a car that brakes hard" => Braking(Put("saloon")),
            "a bicycle" => Rolling(Take(Put("bicycle"))).Find<RollingSound>()!.source!,
            "a skateboard" => Rolling(Take(Put("skateboard"))).Find<SkateboardAudio>()!.loopSource!,
            _ => Opening(GarageRooms.Door(3, 3)),
        };
        // The third round returns to normal speed, since a sound that was stopped for good would
        // pass the first two.
        foreach (var (scale, isHeard) in (ReadOnlySpan<(float, bool)>)[(1, true), (Standing, false), (1, true)])
        {
            Time.Scale = scale;
            Run(0.1f);
            var before = sound.Time;
            Run(0.1f);
            // A sound counts as heard only if its play position moves, it is not muted and its
            // volume is above 0.1. Failing one of these is enough for silence, however the source
            // brings it about.
            Assert.Equal(isHeard, sound.Time != before && !sound.mute && sound.volume > 0.1f);
        }
    }

    [Fact]
    public void Whoever_burns_does_not_cry_again()
    {
        var fire = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0.1f, 9), Quaternion.Identity)
            .Find<HumanFireManager>()!;
        Run(0.5f);
        fire.StartFire(null, acidType: false);
        Run(0.1f);
        Assert.True(fire.audioSource!.IsPlaying);
        Time.Scale = Standing;
        // Long enough for the cry under way to run out. If another were started in the standing
        // world, the source would still be playing.
        Run(3);
        Assert.False(fire.audioSource.IsPlaying);
    }

    static VehicleComponents Rolling(VehicleComponents vehicle)
    {
        Run(0.5f);
        vehicle.Find<Body>()!.Velocity = new(15, 0, 5);
        return vehicle;
    }

    static AudioSource Braking(VehicleComponents car)
    {
        car.Find<VehicleModesHandler>()!.SetMode(VehicleMode.AI);
        var skid = car.Find<SkidEffectControl>()!;
        // Forces the skid effect, so the car need not really drive and brake.
        skid.EffectForced = true;
        return skid.audioSource!;
    }

    static AudioSource Opening(SceneObject door)
    {
        World.Place(new SceneObject("Garage") { Children = { door, GarageRooms.Opened(door, 3) } });
        door.Find<GarageDoors>()!.Open();
        return door.Find<AudioSource>()!;
    }
}
