/*
 * Leads a hero prepared by Stroller.Lead past walls, posts and the edge of a quay, by keys from a
 * script. The constructor makes those keys the input of the game, and each test lays its own
 * ground, with its top at height 0, before the hero is placed. What counts is where he gets to
 * and, at the wall, how fast his animator believes he runs.
 */
using Content.Strolling;

namespace Game.Tests.Player;

public sealed class StrollTests : GameTest
{
    readonly ScriptedInput hands = new();

    /// <summary>
    /// xUnit builds the class anew for every test, so each begins with no key held.
    /// </summary>
    public StrollTests() => Input.Source = hands;

    [Fact]
    public void Nobody_runs_on_the_spot_before_a_wall_but_along_it()
    {
        Block(new(0, -1, 0), new(100, 1, 100));
        Block(new(0, 0, 3), new(100, 4, 1));
        var person = Stroll();
        hands.Hold(Key.W);
        Run(2);
        Assert.Equal(0, person.Find<Animator>()!.GetFloat("Forward"), 0.05f);

        // W stays down, so he presses slantwise against the wall and has to slide along it.
        hands.Hold(Key.D);
        Run(2);
        Assert.InRange(person.Transform.Position.X, 3, 10);
    }

    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(1, 0.4f)]
    [InlineData(1, -0.4f)]
    public void Posts_and_corners_stop_nobody(float width, float aside)
    {
        Block(new(0, -1, 0), new(100, 1, 100));
        // With a width of 1 and 0.4 aside, the block covers x from -0.1 to 0.9: he runs into it
        // only 0.1 m from its corner.
        Block(new(aside, 0, 3), new(width, 4, width));
        var person = Stroll();
        hands.Hold(Key.W);
        Run(3);
        Assert.True(person.Transform.Position.Z > 6, $"He got to {person.Transform.Position}.");
    }

    [Fact]
    public void Who_falls_into_deep_water_is_back_on_the_quay()
    {
        // The quay ends at z = 5, just where the water begins. The water's surface is at -1 and
        // its bed at -8.
        Block(new(0, -1, 0), new(100, 1, 10));
        Block(new(0, -9, 0), new(100, 1, 100));
        World.Place(new SceneObject("Sea") { Layer = Layers.Water, Components =
            { new BoxCollider { isTrigger = true, center = new(0, -5, 55), size = new(100, 8, 100) } } });
        var person = Stroll();
        hands.Hold(Key.W);
        // The loop ends when he is in the water or after 200 steps; the assertion below tells the
        // two apart.
        for (var frame = 0; frame < 200 && person.Transform.Position.Y > -1; frame++)
            Run(Time.PhysicsStep);
        Assert.True(person.Transform.Position.Y < -1, "The way has to end in the water.");

        // With the key still down he would walk off the quay again.
        hands.Release(Key.W);
        Run(2);
        Assert.InRange(person.Transform.Position.Y, -0.2f, 0.05f);
    }

    static SceneObject Stroll() => World.Place(Stroller.Lead(Resources.Load<SceneObject>("People/Hero")!.Copy()));

    /// <param name="foot">In the middle of its bottom.</param>
    static void Block(Vector3 foot, Vector3 size) => World.Place(new SceneObject("Block")
    {
        Transform = { LocalPosition = foot }, Components = { new BoxCollider { center = new(0, size.Y / 2, 0), size = size } },
    });
}
