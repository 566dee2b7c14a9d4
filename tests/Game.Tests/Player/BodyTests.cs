/*
 * Watches the hero's skeleton picture by picture while keys are held, because a foot in the ground
 * or a jumping limb may show for only one picture. The constructor collects the bones once in an
 * array, and the indexer finds them there by HumanBone. The water tests build their own Pool
 * around him.
 */
namespace Game.Tests.Player;

/// <summary>What one sees of his body while he plays: feet on the ground, and limbs that move instead of jumping.</summary>
public sealed class BodyTests : HeroTest
{
    /// <summary>
    /// Given in the foot's and the toes' own coordinates, so TransformPoint carries them along with
    /// each pose.
    /// </summary>
    static readonly Vector3 heel = new(0, -HumanSkeleton.AnkleHeight, -0.06f), tipOfToes = new(0, -0.02f, 0.08f);

    readonly SceneObject hero;
    readonly Transform[] bones;

    public BodyTests()
    {
        hero = Meet();
        Of<Animator>(hero).alwaysPosed = true;
        bones = [.. HumanSkeleton.BonesBelow(hero).Select(bone => bone.Transform)];
        Run(0.5f);
    }

    /// <summary>
    /// Works only while BonesBelow returns the bones in the order of the enum, since the value
    /// itself is the index.
    /// </summary>
    Transform this[HumanBone bone] => bones[(int)bone];

    /// <summary>
    /// The lowest of four points, heel and toes of both feet. The step from foot to toes is taken
    /// from the left side and used for the right one too.
    /// </summary>
    float LowestSole => new[] { HumanBone.LeftFoot, HumanBone.RightFoot }.Min(foot =>
        MathF.Min(this[foot].TransformPoint(heel).Y, this[foot + (HumanBone.LeftToes - HumanBone.LeftFoot)].TransformPoint(tipOfToes).Y));

    [Theory]
    [InlineData("runs and stops", Key.W)]
    [InlineData("turns round", Key.W, Key.S)]
    [InlineData("strikes while he runs", Key.W, Key.MouseLeft)]
    [InlineData("strikes", Key.MouseLeft)]
    [InlineData("sprints and flips", Key.LeftShift, Key.Space)]
    [InlineData("takes off and lands", Key.F, Key.C)]
    public void No_foot_sinks_in_and_no_limb_jumps_when_he(string does, params Key[] keys)
    {
        const float deepest = -0.012f, mostDegrees = 48;
        // In longer ones a limb gets farther.
        PicturesASecond = StepsASecond;
        var (legs, before, speeds) = (bones.Length, TurnsOf(bones), new float[bones.Length]);
        foreach (var key in keys)
        {
            Hands.Hold(key);
            Play(0.7f);
            // W is let go before S is held, so that he turns round and is not told to go both ways
            // at once.
            if (keys.Length == 2 && key is Key.W && keys[1] is Key.S)
                Hands.Release(key);
        }
        foreach (var key in keys)
            Hands.Release(key);
        // Goes on watching after the keys are released, because stopping and coming to rest are
        // movements too.
        Play(1.5f);

        void Play(float seconds)
        {
            for (var step = 0; step < seconds / Picture; step++)
            {
                Run(Picture);
                Assert.True(LowestSole > deepest, $"When he {does}, a foot is {-LowestSole:0.000} m deep in the ground.");
                var now = TurnsOf(bones);
                for (var bone = 0; bone < legs; bone++)
                {
                    var speed = Maths.Angle(before[bone], now[bone]);
                    // Compares the turn in this picture with that in the last one. From 30 to 60
                    // degrees is an increase of 30 and passes, from 5 to 60 is 55 and fails.
                    // Slowing down gives a negative number and passes.
                    Assert.True(speed - speeds[bone] < mostDegrees, $"When he {does}, {(HumanBone)bone} jumps by {speed:0} degrees.");
                    speeds[bone] = speed;
                }
                before = now;
            }
        }
    }

    [Fact]
    public void A_diver_lies_along_his_way_also_where_he_does_not_look()
    {
        const float surface = 60;
        Pool(surface, depth: 50);
        hero.Transform.Position = new(0, surface - 15, 0);
        RunUntil(Of<SwimController>(hero).Running);
        Hands.Hold(Key.W);
        Run(2);
        var level = Slope();
        Hands.Hold(Key.C);
        Run(2);
        Assert.InRange(Slope(), -1, level - 0.3f);

        // The height part of the direction from hips to head: 1 upright, 0 level, -1 straight
        // down. Diving must lower it by at least 0.3, though the view is not turned.
        float Slope() => Vector3.Normalize(this[HumanBone.Head].Position - this[HumanBone.Hips].Position).Y;
    }

    [Theory]
    [InlineData(-0.1f, false)]
    [InlineData(0.05f, true)]
    public void Steps_splash_where_water_covers_the_ground(float surface, bool splashes)
    {
        Pool(surface, depth: 2);
        var drops = Of<Foot_Splash>(hero).LeftFootSplashParticles!;
        Hands.Hold(Key.W);
        var seen = false;
        for (var time = 0f; time < 1.2f; time += Picture)
        {
            Run(Picture);
            // Once true it stays true, so drops that are gone again before the end still count.
            seen |= drops.Count > 0;
        }
        Assert.Equal(splashes, seen);
    }

    static void Pool(float surface, float depth) => World.Place(new SceneObject("Pool")
    {
        Tag = Tags.Water, Layer = Layers.Water,
        Components =
        {
            new BoxCollider { isTrigger = true, center = new(0, surface - depth / 2, 0), size = new(90, depth, 90) }, new Water()
        },
    });

    /// <summary>
    /// Makes a new array at each call, so before keeps the old turns while the bones move on. Local
    /// rotations leave out the movement of the parent bones.
    /// </summary>
    static Quaternion[] TurnsOf(Transform[] bones) => Array.ConvertAll(bones, bone => bone.LocalRotation);
}
