namespace Game.Tests.Core;

public sealed class GameRunTests : GameTest
{
    [Fact]
    public void What_outlives_scenes_ends_with_the_run()
    {
        var visits = new Kept<int>(() => 1);
        visits.Value++;
        ChangeScene();
        Assert.Equal(2, visits.Value);

        GameRun.Begin();
        Assert.Equal(1, visits.Value);
    }
}
