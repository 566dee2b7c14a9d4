using App.Spawn;
using Content.City.Ground;
using Content.Sharks;
using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class ReefDiverTests : HeroTest
{
    [Theory]
    [InlineData(668, 100, false)]
    [InlineData(970, 125, false)]
    [InlineData(668, 75, true)]
    public void Whoever_dives_among_the_corals_is_left_in_peace_and_only_farther_out_a_shark_comes(float x, float z, bool comes)
    {
        World.Place(Sea.Build());
        var hero = Meet(new(x, -4, z));
        World.Place(SharkWaters.Build());
        RunUntil(Of<SwimController>(hero).Running);
        var hasCome = false;
        for (var second = 0; second < 14; second++)
        {
            Run(1);
            hasCome |= World.Find<QvSharkController>().Exists();
        }
        Assert.Equal(comes, hasCome);
    }
}
