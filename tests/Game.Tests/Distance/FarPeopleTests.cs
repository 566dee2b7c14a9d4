/*
 * Checks that people far from the player are hidden and come back as they were. The tests place a
 * person with Somebody, move the player by setting his position, and let time pass until the
 * distance has been looked at again. The person's own object stays active throughout; what changes
 * is whether the body is seen and the Animator runs.
 */
using App.Player;
using Content.Bystanders;

namespace Game.Tests.Distance;

/// <summary>People who have their place somewhere, and a player who goes away and comes back.</summary>
public sealed class FarPeopleTests : GameTest
{
    readonly SceneObject player;

    public FarPeopleTests() => player = World.Place(new SceneObject("Player") { Tag = Tags.Player });

    [Theory]
    [InlineData(0, 36, false)]
    [InlineData(0, 34, true)]
    [InlineData(3, 84, true)]
    [InlineData(3, 86, false)]
    public void Somebody_is_there_up_to_a_distance_that_grows_with_the_quality(int quality, float distance, bool isSeen)
    {
        // The quality is set before the person is placed. The cases put the limit between 34 and
        // 36 metres at quality 0, and between 84 and 86 at 3.
        Place(new SaveEntities()).SettingsSave.graphicQuality = quality;
        var person = Somebody(isBelow: true);
        player.Transform.Position = new(distance, 0, 0);
        Run(2.1f);
        Assert.Equal((isSeen, isSeen), (IsSeen(person), person.Find<Animator>()!.Enabled));
        Assert.True(person.Active);
    }

    [Fact]
    public void Whoever_came_from_a_spawner_is_never_hidden()
    {
        // Without a parent the person counts as spawned, and 500 metres make no difference.
        var person = Somebody(isBelow: false);
        player.Transform.Position = new(500, 0, 0);
        Run(5);
        Assert.True(IsSeen(person) && person.Find<Animator>()!.Enabled);
    }

    [Fact]
    public void He_comes_back_as_he_was_without_what_was_lost_meanwhile()
    {
        var person = Somebody(isBelow: true);
        // Was off before the player left, so coming back must not switch it on with the rest.
        person.Find<Glance>()!.Enabled = false;
        player.Transform.Position = new(500, 0, 0);
        Run(2.1f);
        Assert.False(IsSeen(person));
        // The search has to include inactive objects, because the hidden body is not found
        // otherwise. Its loss must not keep the remaining parts from returning.
        person.FindBelow<SkinnedMeshRenderer>(includeInactive: true)!.Object.Destroy();
        player.Transform.Position = default;
        Run(2.1f);
        Assert.True(IsSeen(person) && person.Find<Animator>()!.Enabled && !person.Find<Glance>()!.Enabled);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_fell_before_the_player_left_stands_when_he_comes_back()
    {
        var person = Somebody(isBelow: true);
        person.Find<RagdollHelper>()!.Ragdolled = true;
        player.Transform.Position = new(500, 0, 0);
        // Leaves while the person lies on the ground, and for long enough that he is hidden in
        // that state.
        Run(15);
        player.Transform.Position = default;
        // Longer than in the other tests, to leave time for getting up as well.
        Run(10);
        Assert.True(IsSeen(person) && person.Find<Animator>()!.Enabled && !person.Find<RagdollHelper>()!.Ragdolled);
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// The search passes over inactive objects, so a hidden body counts as not there.
    /// </summary>
    static bool IsSeen(SceneObject person) => person.FindBelow<SkinnedMeshRenderer>().Exists();

    /// <summary>
    /// A parent marks the person as belonging to a place. The ground is 1 metre thick with its
    /// centre at -0.5, so its top lies at height 0.
    /// </summary>
    static SceneObject Somebody(bool isBelow)
    {
        World.Place(new SceneObject("Ground")
        {
            Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(50, 1, 50) } },
        });
        var person = Bystander.Person("Man01");
        World.Place(isBelow ? new SceneObject("Place") { Children = { person } } : person);
        return person;
    }
}
