using App.Vehicles;
using Game.Tests.Vehicles;

namespace Game.Tests.Sounds;

/// <summary>Somebody reads the map or listens to a talk, and the world waits.</summary>
public sealed class StandingWorldTests : YardTest
{
    const float Standing = 0.0001f;

    [Fact]
    public void Tyres_that_slide_are_silent_until_the_world_goes_on()
    {
        var car = Take(Put("sportsCar"));
        var tyres = car.FindBelow<TyreSounds>()!;
        Run(0.5f);
        car.Find<Body>()!.Velocity = new(15, 0, 5);
        foreach (var (scale, isHeard) in (ReadOnlySpan<(float, bool)>)[(1, true), (Standing, false), (1, true)])
        {
            Time.Scale = scale;
            Run(0.1f);
            Assert.Equal(isHeard, tyres.squeal!.IsPlaying && !tyres.squeal.mute && tyres.squeal.volume > 0.1f);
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
        Run(3);
        Assert.False(fire.audioSource.IsPlaying);
    }
}
