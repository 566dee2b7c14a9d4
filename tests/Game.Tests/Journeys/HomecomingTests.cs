using Bots;

namespace Game.Tests.Journeys;

public sealed class HomecomingTests : GameTest
{
    /// <summary>Megabytes. A single kind of tree that stayed behind came to more.</summary>
    const float Tolerance = 0.7f;

    [Fact]
    public void Nothing_of_a_city_that_was_left_stays_in_memory()
    {
        // The first time, much is made that is kept for good.
        ComeHome();
        var before = ComeHome();

        Assert.InRange(ComeHome(), 0, before + Tolerance);
    }

    static float ComeHome()
    {
        SceneLoader.Load(SceneNames.HairdressingSaloonScene);
        Run(0.1f);
        LoadQuietCity();
        return Scales.Weigh();
    }
}
