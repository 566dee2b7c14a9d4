/*
 * Finds out where the limits of people's senses lie. The constructor sets up one motionless
 * watcher at the origin, and HeroGoes puts the hero at an angle and distance from him and gives
 * the scanner a second. Tests then read HasTrackToPlayer, which also depends on what came before:
 * a track once gained outlasts the moment, so the order of places matters.
 */
namespace Game.Tests.Ai;

/// <summary>Somebody stands still, looks along z and watches for the hero.</summary>
public sealed class SightTests : StreetLifeTest
{
    readonly AIScanner eyes;
    readonly SceneObject person;

    public SightTests()
    {
        person = Citizen("Civilian", new(0, 0, 0.5f));
        eyes = person.FindBelow<AIScanner>()!;
        // With his decisions and his walking off, nothing turns or moves him, and angles can be
        // counted from z.
        eyes.Find<AITransitions>()!.Enabled = eyes.Find<FreeWalkAIModule>()!.Enabled = false;
        person.Transform.SetPose(Vector3.Zero, Quaternion.Identity);
        // Else he leaves the street when the hero does.
        person.BelongsToTraffic = false;
        eyes.Enabled = true;
    }

    /// <summary>
    /// The pairs enclose each limit: behind him it lies between 6 and 12 m, straight ahead between
    /// 30 and 50 m, and to the side between 55 and 65 degrees.
    /// </summary>
    [Theory]
    [InlineData(180, 6, true)]
    [InlineData(180, 12, false)]
    [InlineData(0, 30, true)]
    [InlineData(0, 50, false)]
    [InlineData(55, 20, true)]
    [InlineData(65, 20, false)]
    public void People_notice_who_is_close_or_before_their_eyes(float angle, float distance, bool isSeen)
    {
        HeroGoes(angle, distance);
        Assert.Equal(isSeen, eyes.HasTrackToPlayer);
    }

    /// <summary>
    /// The wall stands once halfway to the hero and once right before the watcher's face.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(0.7f)]
    public void They_do_not_see_through_walls_but_hear_shots_behind_them(float distance)
    {
        World.Place(new SceneObject("Wall")
            { Transform = { LocalPosition = new(0, 2, distance) }, Components = { new BoxCollider { size = new(12, 4, 0.5f) } } });
        HeroGoes(0, 20);
        // At 20 m straight ahead he would be seen without the wall.
        Assert.False(eyes.HasTrackToPlayer);

        AIScanner.LastNoiseTime = Time.Now;
        Run(1);
        Assert.True(eyes.HasTrackToPlayer);
        // They know for a while where it came from.
        Run(8);
        Assert.False(eyes.HasTrackToPlayer);
    }

    [Fact]
    public void Whom_they_have_seen_they_follow_with_their_eyes_until_he_is_far_away()
    {
        HeroGoes(0, 20);
        // Here, behind his shoulder and 50 m away, somebody new would go unnoticed; only the track
        // from before can hold him.
        HeroGoes(120, 50);
        Run(10);
        Assert.True(eyes.HasTrackToPlayer);
        HeroGoes(0, 80);
        // Losing him takes a while, so the test waits before it looks.
        Run(8);
        Assert.False(eyes.HasTrackToPlayer);
    }

    [Theory]
    [InlineData("saloon", 3)]
    [InlineData("bus", 7.5f)]
    public void Whoever_sits_in_a_vehicle_close_by_is_seen_from_every_side(string kind, float distance)
    {
        var ride = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Hero.Find<CarDriver>()!.RunDirectlySitting(ride);
        for (var angle = 0; angle < 360; angle += 45)
        {
            // The watcher walks around the vehicle but is not turned, so the hero is once before
            // him, once beside him and once at his back.
            person.Transform.Position = Vector3.Transform(new(0, 0.02f, distance), Maths.Euler(0, angle));
            // By then they would have lost who is no longer in sight.
            Run(7);
            Assert.True(eyes.HasTrackToPlayer, $"From {angle} degrees he is overlooked.");
        }
    }

    [Fact]
    public void Nobody_has_a_clear_shot_at_whom_he_can_pull_out_of_his_car()
    {
        HeroGoes(0, 14);
        eyes.SetTrackShootable(true);
        Run(1);
        // On foot at 14 m he can be shot at, which shows that the car makes the difference below.
        Assert.True(eyes.Shootable);
        Hero.Find<CarDriver>()!.RunDirectlySitting(
            Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 14), Quaternion.Identity)
                .Find<VehicleComponents>()!);
        Run(1);
        // The car stands at the same 14 m: he is still noticed, but no longer a target for a shot.
        Assert.Equal((true, false), (eyes.HasTrackToPlayer, eyes.Shootable));
    }

    /// <summary>
    /// Turns a point on z around the origin: 0 degrees is straight ahead, 180 puts him behind the
    /// watcher at -distance.
    /// </summary>
    void HeroGoes(float angle, float distance)
    {
        Hero.Transform.Position = Vector3.Transform(new(0, 0, distance), Maths.Euler(0, angle)) + new Vector3(0, 0.02f, 0);
        Run(1);
    }
}
