/*
 * Loads the fight club and walks the hero with held keys, to check which sides of the cage let him
 * in and that the stairs carry him up. The constructor prepares the scene anew for each case,
 * since xUnit creates an instance per case.
 */
namespace Game.Tests.Places;

public sealed class RingHallTests : GameTest
{
    static readonly Vector3 middleOfTheRing = new(-3.5f, 0.8f, 0);

    readonly ScriptedInput hands = new();

    public RingHallTests()
    {
        // Set before the scene loads, so that every frame run there already reads these keys.
        Input.Source = hands;
        SceneLoader.Load("PrisonFightClubMiniGame");
        Run(0.1f);
    }

    [Theory]
    [InlineData("the entrance", 0, -9, Key.W, true)]
    [InlineData("the left team", -8.5f, 0, Key.D, true)]
    [InlineData("the right team", 8.5f, 0, Key.A, true)]
    [InlineData("the stand behind it", 0, 8.3f, Key.S, false)]
    public void The_cage_is_open_towards(string side, float x, float z, Key way, bool isOpen)
    {
        var hero = World.FindByTag("Player")!;
        hero.Transform.Position = middleOfTheRing with { Y = 0 } + new Vector3(x, 0, z);
        hands.Hold(way);
        Run(1.5f);

        // The comparison with 5 binds before the equality, so this reads: open exactly if he got
        // within 5 of the middle. He starts more than 8 away, so he has to walk in. The bell must
        // agree.
        Assert.True(isOpen == Vector3.Distance(hero.Transform.Position, middleOfTheRing) < 5, $"{side}: {hero.Transform.Position}");
        Assert.Equal(isOpen, World.FindByName("Bell")!.Find<AudioSource>()!.IsPlaying);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Stairs_lead_up_to_the_cells()
    {
        var hero = World.FindByTag("Player")!;
        hero.Transform.Position = new(-6.8f, 0, 16.9f);
        hands.Hold(Key.A);
        Run(3);

        Assert.Equal(4, hero.Transform.Position.Y, 0.15f);
    }
}
