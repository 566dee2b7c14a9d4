/*
 * Flies the hero as a player would, with keys, mouse and the camera from the Eye scene. The
 * constructor removes the eye that is already there and lays a wide sea between 40 and 60 m up;
 * Arrive then places the hero, brings in the scene's camera and lets a second pass. The tests take
 * off from the ground or out of that sea and follow his height, his way ahead and the notices he
 * gets.
 */
namespace Game.Tests.Player;

/// <summary>With the keys and the camera that a player has.</summary>
public sealed class TakeOffTests : HeroTest
{
    const float Surface = 60;

    public TakeOffTests()
    {
        Eye.DestroyNow();
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, Surface - 10, 0), size = new(900, 20, 900) }, new Water() },
        });
    }

    [Fact]
    public void Straight_ahead_he_flies_on_instead_of_sinking_and_dives_when_he_looks_down()
    {
        var hero = Arrive(default);
        Press(Key.F);
        Hands.Hold(Key.W);
        Run(3);
        var height = hero.Transform.Position.Y;
        Assert.InRange(height, 3, 6);
        Run(3);
        // Against the height of three seconds before, he may sink by half a metre at most and
        // climb by one.
        Assert.InRange(hero.Transform.Position.Y, height - 0.5f, height + 1);

        // Moving the mouse down tilts the camera, and W, still held, now carries him down to the
        // ground.
        Hands.MoveMouse(Input.MousePosition - new Vector2(0, 150));
        RunUntil(() => hero.Transform.Position.Y < 1, 3);
    }

    [Fact]
    public void Out_of_the_sea_he_takes_off_at_once()
    {
        var hero = Arrive(new(0, Surface - 1.5f, 0));
        Run(2);
        Press(Key.F);
        Hands.Hold(Key.W);
        // From 1.5 m below the surface to half a metre above it he has 1.2 s, which leaves no time
        // for swimming up first.
        RunUntil(() => hero.Transform.Position.Y > Surface + 0.5f, 1.2f);
        Run(3);
        Assert.True(hero.Transform.Position.Z > 20, $"He got to {hero.Transform.Position}.");
    }

    /// <summary>Whoever presses the key just after he has touched the ground only wanted to land.</summary>
    [Theory]
    [InlineData(0.35f, 0)]
    [InlineData(0.7f, 1)]
    public void Whoever_is_too_tired_to_take_off_is_told_so_unless_he_has_only_just_landed(float seconds, int words)
    {
        var hero = Arrive(default);
        var fly = hero.Find<FlyController>()!;
        Press(Key.F);
        Run(1);
        Hands.Hold(Key.C);
        RunUntil(() => !fly.Running());
        Hands.Release(Key.C);
        // His energy is taken only after landing, so that the first flight is not disturbed and
        // just the second take-off is refused.
        hero.Find<EnergyScript>()!.ConsumeEnergy(80);
        var notices = new List<object?>();
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => notices.Add(text));
        Run(seconds);
        Press(Key.F);
        Assert.False(fly.Running());
        // For no words the expected list is empty, so any other notice would fail the test as
        // well.
        Assert.Equal(Enumerable.Repeat("Too tired for this power", words), notices);
    }

    static SceneObject Arrive(Vector3 at)
    {
        var hero = Meet(at);
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        Run(1);
        return hero;
    }
}
