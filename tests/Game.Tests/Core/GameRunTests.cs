using System.Runtime.CompilerServices;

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

    /// <summary>Tests and views begin the game anew again and again, and many a list still holds what somebody once touched.</summary>
    [Fact]
    public void Whoever_holds_on_to_one_thing_of_a_former_run_does_not_keep_the_rest()
    {
        var (wall, house) = Look();

        StartAgain();
        GC.Collect();

        Assert.False(house.IsAlive);
        GC.KeepAlive(wall);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static (SceneObject, WeakReference) Look()
    {
        var street = World.Place(new SceneObject("Street") { Children = { new SceneObject("Wall"), new SceneObject("House") } });
        return (street.Children[0], new(street.Children[1]));
    }
}
