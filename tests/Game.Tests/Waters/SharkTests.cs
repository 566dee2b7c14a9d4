/*
 * Follows a shark from its coming to the hero's death, escape or return to life. The constructor
 * sets a deep sea far from the origin, puts the hero in it and waits until he swims, so the tests
 * count their seconds from there. They then let time pass or move him to dry ground near the
 * origin, and watch the shark, his health and whether his object is active.
 */
using App.Spawn;
using Content.Sharks;
using Game.Tests.Player;

namespace Game.Tests.Waters;

public sealed class SharkTests : HeroTest
{
    const float Surface = -1;

    readonly SceneObject hero;

    public SharkTests()
    {
        // The box hangs 11 below the object and is 20 high, so the water reaches from -21 up to
        // Surface at -1.
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(1000, 0, 0) },
            Components = { new BoxCollider { isTrigger = true, center = new(0, Surface - 10, 0), size = new(50, 20, 50) }, new Water() },
        });
        hero = Meet(new(1000, Surface - 1.6f, 0));
        World.Place(SharkWaters.Build());
        RunUntil(Of<SwimController>(hero).Running);
    }

    /// <summary>
    /// Searched anew at each use, so it follows a shark that comes or goes during a test.
    /// </summary>
    static QvSharkController? Shark => World.Find<QvSharkController>();

    [Fact]
    public void It_takes_who_swims_too_long_where_it_is_deep_and_lets_him_go_when_he_comes_back_to_life()
    {
        Run(9);
        Assert.False(Shark.Exists());
        RunUntil(Of<Health>(hero).Dead, 6);
        RunUntil(() => !hero.ActiveInHierarchy, 4);

        hero.Find<Resetor>()!.ResetStates();
        hero.Transform.SetPose(new(0, 0.02f, 0), Quaternion.Identity);
        Run(1);
        Assert.True(hero.ActiveInHierarchy && hero.Find<Animator>()!.Enabled);
        Assert.Equal(0, hero.Transform.Position.Y, 0.1f);
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z > 3);

        Hands.Release(Key.W);
        hero.Transform.Position = new(1000, Surface - 1.6f, 0);
        // Taken a second time, which shows that the first death left nothing behind that keeps the
        // shark away.
        RunUntil(Of<Health>(hero).Dead, 18);
    }

    [Fact]
    public void Traffic_that_comes_while_it_has_the_hero_is_taken_away_like_any_other()
    {
        RunUntil(() => !hero.ActiveInHierarchy, 20);
        // The hero's object is inactive by now, and the vehicle has to disappear all the same.
        var vehicle = Place(new DestroyGameObject { vehicle = true, clearDistance = 100 });
        RunUntil(() => !vehicle.Exists(), 1);
    }

    [Fact]
    public void Who_leaves_the_water_in_time_gets_away()
    {
        RunUntil(() => Shark.Exists(), 11);
        hero.Transform.Position = new(0, 0.02f, 0);
        Run(4);
        Assert.False(Shark.Exists() || Of<Health>(hero).Dead() || hero.TryFind<QvSharkFlag>(out _));
    }
}
