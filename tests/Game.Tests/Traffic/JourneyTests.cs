/*
 * Moves the hero at one stroke to a distant place and checks what Journey makes of it: whether it
 * reports an arrival, and whether pigeons are there at once.
 */
namespace Game.Tests.Traffic;

public sealed class JourneyTests : GameTest
{
    /// <summary>
    /// He goes to x = 50. A camera at 0 is far from there, so one arrival counts; at 50 it is right
    /// above him, so none does.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(50, 0)]
    public void He_arrives_anew_only_where_nobody_has_watched_him_coming(float eyeAt, int arrivals)
    {
        var hero = new SceneObject("Hero") { Tag = Tags.Player };
        var eye = new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } };
        var journey = new Journey();
        World.Place(hero);
        World.Place(eye);
        World.Place(new("Services") { Components = { journey } });
        var count = 0;
        journey.OnArrived += () => count++;
        Run(0.1f);

        // The camera moves in a step of its own, before the hero does.
        eye.Transform.Position = new(eyeAt, 2, 0);
        Run(0.1f);
        hero.Transform.Position = new(50, 0, 0);
        Run(0.1f);
        Assert.Equal(arrivals, count);
    }

    [Fact]
    public void Pigeons_are_there_in_the_first_picture_of_the_place_where_he_arrives()
    {
        var hero = World.Place(new("Hero") { Tag = Tags.Player });
        World.Place(new("Services") { Components = { new SmartPooler(), new Journey() } });
        var place = new Vector3(200, 0, 0);
        World.Place(new("Flock")
        {
            Transform = { LocalPosition = place }, Components = { new Pigeons { bird = Resources.Load<SceneObject>("City/Pigeon") } },
        });
        for (var visit = 0; visit < 4; visit++)
        {
            hero.Transform.Position = default;
            Run(0.33f);
            hero.Transform.Position = place;
            // A single frame passes after the jump, so pigeons that appear later fail the test, on
            // a return visit as on the first.
            Loop.Frame(Time.PhysicsStep);
            Assert.NotEmpty(World.FindAll<Pigeon>());
        }
    }
}
