/*
 * Times how long the hero needs for twenty metres and checks that people in his way hardly slow
 * him down. Each test first calls Sprint on the empty street, then sets people up and compares a
 * second run with that time. Sprint puts him back at the start itself, so the runs are comparable
 * within one test.
 */
using Content.Bystanders;
using Game.Tests.Ai;

namespace Game.Tests.Player;

/// <summary>People who stand about are in nobody's way.</summary>
public sealed class CrowdTests : StreetLifeTest
{
    bool isSprint = true;

    public CrowdTests()
    {
        HeroTest.UseKeys();
        World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } });
        Resources.Load<SceneObject>("Hud/WalkControls")!.Instantiate();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_way_through_a_crowd_takes_no_longer_than_along_an_empty_street(bool isSprint)
    {
        // The parameter hides the field of the same name, and Sprint reads the field.
        this.isSprint = isSprint;
        var free = Sprint();
        for (var row = 0; row < 4; row++)
            for (var side = -1; side <= 1; side++)
                Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(side * 0.9f, 0, 12 + row * 1.2f), Maths.Euler(0, 180));
        Assert.InRange(Sprint(), free - 0.1f, free + 0.3f);
    }

    /// <summary>They press their backs against a wall on either side, or are busy and stand as if rooted.</summary>
    [Fact]
    public void Nobody_holds_a_sprint_up_who_cannot_give_way()
    {
        // The empty run has to come before the shelters and people are placed, or it would be no
        // measure. The shelters leave a lane 1.3 wide from Z 10 to 14, with three people in its
        // middle, the last two of them kinematic.
        var free = Sprint();
        World.Place(new SceneObject("Shelter") { Transform = { LocalPosition = new(0.75f, 1, 12) },
            Components = { new BoxCollider { size = new(0.2f, 2, 4) } } });
        World.Place(new SceneObject("Shelter") { Transform = { LocalPosition = new(-0.75f, 1, 12) },
            Components = { new BoxCollider { size = new(0.2f, 2, 4) } } });
        for (var row = 0; row < 3; row++)
        {
            var listener = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 11 + row), Maths.Euler(0, 180));
            listener.Find<RigidbodyHelper>()!.SetKinematic(row > 0, this);
        }
        Assert.InRange(Sprint(), free - 0.1f, free + 0.5f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    public void Whoever_belongs_to_a_place_goes_a_step_aside_and_comes_back(float aside)
    {
        var free = Sprint();
        var (reporter, place) = (Bystander.Person("Woman02"), new Vector3(aside, 0, 10));
        reporter.Transform.LocalPosition = place;
        World.Place(reporter);
        Assert.InRange(Sprint(), free - 0.1f, free + 0.3f);
        Run(3);
        // She has had five seconds to return, two at the end of Sprint and three more, and must
        // stand within a centimetre of her place.
        Assert.InRange(Vector3.Distance(place, reporter.Transform.Position), 0, 0.01f);
    }

    /// <summary>Seconds for twenty metres.</summary>
    float Sprint()
    {
        Hero.Transform.SetPose(new(0, 0.02f, 0), Quaternion.Identity);
        // He settles for a second before the clock is read, so this does not count towards the
        // time.
        Run(1);
        var start = Time.Now;
        Hands.Hold(Key.W);
        if (isSprint)
            Hands.Hold(Key.LeftShift);
        RunUntil(() => Hero.Transform.Position.Z > 20);
        Hands.Release(Key.W);
        Hands.Release(Key.LeftShift);
        var seconds = Time.Now - start;
        Run(2);
        return seconds;
    }
}
