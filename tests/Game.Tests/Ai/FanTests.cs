namespace Game.Tests.Ai;

public sealed class FanTests : StreetLifeTest
{
    [Fact]
    public void A_hero_who_stands_about_has_his_picture_taken()
    {
        // The law of the bare street counts a saint as wanted.
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        var (fan, isPhotographed) = (Citizen("Civilian", new(0, 0, 10)), false);
        var pastime = fan.FindBelow<PastimeAIModule>()!;
        for (var second = 0; second < 600 && !isPhotographed; second++)
        {
            // He comes by again and again, and has time each time.
            if (DistanceToHero(fan) > 14)
            {
                pastime.Enabled = false;
                fan.Transform.SetPose(new(0, 0, 12), Maths.Euler(0, 180));
                pastime.Enabled = true;
            }
            Run(1);
            isPhotographed = fan.FindBelow<Held>().Exists() && DistanceToHero(fan) < 3;
        }
        Assert.True(isPhotographed);
    }
}
