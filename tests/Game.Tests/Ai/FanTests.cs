namespace Game.Tests.Ai;

public sealed class FanTests : StreetLifeTest
{
    /// <param name="from">Metres ahead of the hero, for the player who looks past him.</param>
    [Theory]
    [InlineData(12, true)]
    [InlineData(-12, false)]
    public void A_hero_who_stands_about_has_his_picture_taken_but_nobody_stands_before_the_players_eyes(float from, bool hasFans)
    {
        // The law of the bare street counts a saint as wanted.
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        var (fan, isPhotographed) = (Citizen("Civilian", new(0, 0, from)), false);
        var pastime = fan.FindBelow<PastimeAIModule>()!;
        for (var second = 0; second < 600 && !isPhotographed; second++)
        {
            // He comes by again and again, and has time each time.
            if (DistanceToHero(fan) > 14 || fan.Transform.Position.Z * from < 0)
            {
                pastime.Enabled = false;
                fan.Transform.SetPose(new(0, 0, from), Maths.Euler(0, from > 0 ? 180 : 0));
                pastime.Enabled = true;
            }
            Run(1);
            isPhotographed = fan.FindBelow<Held>().Exists() && DistanceToHero(fan) < 3;
        }
        Assert.Equal(hasFans, isPhotographed);
    }

    [Fact]
    public void Some_of_those_who_stand_about_wave_to_the_hero_and_then_go_on()
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        const string Pastime = "Base Layer.WaitMachine.Listen", Wave = "Base Layer.WaitMachine.Wave";
        var people = Enumerable.Range(0, 6).Select(i =>
        {
            var spot = World.Place(new SceneObject("Spot")
            {
                Transform = { LocalPosition = new(i - 2.5f, 0, 3), LocalRotation = Maths.Euler(0, 180) },
                Components = { new RestingPlace { occupations = [new() { movements = [Pastime] }] } },
            });
            var person = Citizen("Civilian", new(i * 2 - 5, 0, 12));
            person.FindBelow<PastimeAIModule>()!.Settle(spot.Find<RestingPlace>()!);
            return person.FindBelow<Animator>()!;
        }).ToArray();

        var waving = 0;
        for (var step = 0; step < 20; step++)
        {
            Run(0.1f);
            waving = Math.Max(waving, people.Count(static one => one.GetState().Path == Wave));
        }
        Assert.InRange(waving, 1, 5);
        Run(4);
        Assert.DoesNotContain(people, static one => one.GetState().Path == Wave);
    }
}
