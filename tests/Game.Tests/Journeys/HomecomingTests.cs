using App.Traffic;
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
        AskForWays();

        Assert.InRange(ComeHome(), 0, before + Tolerance);
    }

    /// <summary>Whoever looks for a way knows all streets and pavements for a moment.</summary>
    static void AskForWays()
    {
        var lane = World.Find<TrafficRoute>()!;
        Assert.NotNull(Wayfinder.Choose(lane, new(1000, 0, 1000)).Turn);
        Assert.True(NavigationMesh.CalculatePath(lane.BeginPosition, lane.EndPosition, NavigationAreas.All, new()));
    }

    static float ComeHome()
    {
        SceneLoader.Load(SceneNames.HairdressingSaloonScene);
        Run(0.1f);
        LoadQuietCity();
        return Scales.Weigh();
    }
}
