/*
 * Checks in the club's scene that the dancers keep the same beat and that the tune ends on one.
 */
namespace Game.Tests.Places;

public sealed class ClubTests : GameTest
{
    /// <summary>
    /// 124 beats a minute, about 2.07 a second.
    /// </summary>
    const float BeatsInSecond = 124 / 60f;

    public ClubTests() => SceneLoader.Load(SceneNames.DancingMinigameScene);

    [Fact]
    public void Everybody_steps_on_the_same_beat_whatever_he_dances()
    {
        var animators = World.FindByName("Dancers")!.FindAllBelow<Animator>();
        var seen = new HashSet<int>();
        for (var look = 0; look < 5; look++)
        {
            Run(5);
            var steps = animators.Select(Beats).ToArray();
            seen.UnionWith(animators.Select(animator => animator.GetState().PathHash));
            // Just the part of a beat counts, and it wraps around: dancers 3.95 beats apart are
            // 0.05 out of step, not 0.95.
            Assert.All(steps, step => Assert.InRange(MathF.Abs(Maths.Repeat(step - steps[0] + 0.5f, 1) - 0.5f), 0, 0.1f));
        }
        Assert.True(seen.Count >= 5, $"Only {seen.Count} dances were danced.");
    }

    [Fact]
    public void The_tune_ends_on_a_beat_so_that_nobody_stumbles_when_it_begins_again()
    {
        var tune = World.FindByName("Music")!.Find<AudioSource>()!.clip!;
        // The length must be a whole number of groups of eight beats.
        Assert.Equal(MathF.Round(tune.Length * BeatsInSecond / 8) * 8, tune.Length * BeatsInSecond, tolerance: 0.002f);
    }

    static float Beats(Animator animator)
    {
        // During a blend the dance that begins is measured.
        var state = animator.IsInTransition() ? animator.GetNextState() : animator.GetState();
        return state.NormalizedTime * state.Length * BeatsInSecond;
    }
}
