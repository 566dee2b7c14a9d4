/*
 * Each test plays one scene twice from the same random seed, first without the key and then with
 * it held from the end of the lead-in, and compares the two poses two frames later. The tests
 * supply only the key, the starting point and the lead-in; AssertObeys calls BonesAfter for both
 * plays and takes the largest distance between matching bones. Each play has a hero of its own,
 * but a wall or sea placed beforehand serves both.
 */
namespace Game.Tests.Player;

/// <summary>Two frames after a key went down, the hero is seen to obey.</summary>
public sealed class ResponseTests : HeroTest
{
    const int Frames = 2;

    /// <summary>Metres; seen from behind, some five pixels of a common screen.</summary>
    const float Visible = 0.03f;

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.D)]
    [InlineData(Key.Space)]
    [InlineData(Key.F)]
    [InlineData(Key.MouseLeft)]
    public void On_foot(Key key) => AssertObeys(key, default, () => Run(1));

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.D)]
    [InlineData(Key.C)]
    public void In_flight(Key key) => AssertObeys(key, default, () =>
    {
        Run(0.5f);
        Press(Key.F);
        Run(1.5f);
    });

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.A)]
    [InlineData(Key.Space)]
    public void On_a_wall(Key key)
    {
        Block(new(0, 0, 8), new(20, 60, 10), Layers.Climbable);
        // The wall begins at z = 3, so he starts 0.6 m in front of it.
        AssertObeys(key, new(0, 0, 2.4f), () =>
        {
            // Walking into the wall gets him onto it. Letting go and resting for a second matters
            // for the case of W, which would otherwise be down in both plays.
            Hands.Hold(Key.W);
            Run(2);
            Hands.Release(Key.W);
            Run(1);
        });
    }

    [Theory]
    [InlineData(Key.W)]
    [InlineData(Key.D)]
    public void In_the_water(Key key)
    {
        const float surface = 60;
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, surface - 10, 0), size = new(50, 20, 50) }, new Water() },
        });
        AssertObeys(key, new(0, surface - 1.6f, 0), () => Run(3));
    }

    /// <summary>Compares a hero with another one who does the same but for the key.</summary>
    void AssertObeys(Key key, Vector3 at, Action begin)
    {
        // With one picture to a physics step, the steps run after the key went down are as many
        // pictures.
        PicturesASecond = StepsASecond;
        // The play without the key comes first, because the key stays down after the other one.
        var still = BonesAfter(at, begin);
        var moved = BonesAfter(at, () =>
        {
            begin();
            Hands.Hold(key);
        });
        // Bones are paired by their order in the two arrays, and a single one that is far enough
        // off will do.
        var difference = still.Zip(moved, Vector3.Distance).Max();
        Assert.True(difference > Visible, $"After {Frames} frames with {key} he has moved by {difference:0.000} m.");
    }

    static Vector3[] BonesAfter(Vector3 at, Action begin)
    {
        // Seeding before each play keeps chance from making a difference that would pass for
        // obedience.
        Chance.Seed(1);
        var hero = Meet(at);
        Of<Animator>(hero).alwaysPosed = true;
        begin();
        Run(Frames * Time.PhysicsStep);
        var bones = HumanSkeleton.BonesBelow(hero).Select(bone => bone.Transform.Position).ToArray();
        // He goes at once, so that the second hero does not meet him on the same spot; the
        // positions were copied to an array before.
        hero.DestroyNow();
        return bones;
    }
}
