/*
 * Checks when a trigger zone reports enter, stay and exit. Most tests put a zone with a recorder
 * at the origin and a visitor in or near it, run frames, and compare the recorder's list with
 * exact entries, so the number of frames run is part of the expectation. The zone has no body of
 * its own; the visitor brings one. Changes made between two calls of Frames are noticed by the
 * next step.
 */
using static Engine.Tests.Physics.PhysicsScene;

namespace Engine.Tests.Physics;

public sealed class TriggerTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so no case sees objects that another has
    /// placed.
    /// </summary>
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Enter_then_stay_every_step_then_exit_even_for_a_body_at_rest(bool kinematic)
    {
        var (zone, seen) = Zone();
        var visitor = Visitor(new(50, 0, 0), kinematic);
        world.Frames(3);
        Assert.Empty(seen.Seen);

        visitor.Transform.Position = default;
        world.Frames(1);
        Assert.Equal(["enter Visitor"], seen.Seen);
        Assert.Same(visitor.Find<Body>(), seen.LastOtherBody);

        // The enter took up the first frame inside, so each of these 200 frames must add one stay,
        // even when the body has long come to rest.
        world.Frames(200);
        Assert.Equal(Enumerable.Repeat("stay Visitor", 200), seen.Seen.Skip(1));

        visitor.Transform.Position = new(0, 30, 0);
        world.Frames(2);
        Assert.Equal("exit Visitor", seen.Seen[^1]);
        // One enter, 200 stays and one exit make 202, so of the last two frames one must have
        // added nothing.
        Assert.Equal(202, seen.Seen.Count);
    }

    [Fact]
    public void Moving_the_zone_away_or_over_a_sleeper_counts_as_well()
    {
        var (zone, seen) = Zone();
        // The body is put to sleep before the first frame and is not touched again, so the exit
        // and the new enter below have to come from moving the zone alone.
        Visitor(default, kinematic: false).Find<Body>()!.Sleep();
        world.Frames(150);

        zone.Transform.Position = new(0, 0, 40);
        world.Frames(1);
        Assert.Equal("exit Visitor", seen.Seen[^1]);

        seen.Seen.Clear();
        // The zone now reaches from -1.5 to 2.5 along x and covers the sleeper at the origin
        // again.
        zone.Transform.Position = new(0.5f, 0, 0);
        world.Frames(2);
        Assert.Equal(["enter Visitor", "stay Visitor"], seen.Seen);
    }

    [Fact]
    public void A_zone_that_shrinks_or_turns_away_lets_go_of_a_sleeper()
    {
        var (zone, seen) = Zone();
        var box = zone.Find<BoxCollider>()!;
        // The zone is 4 wide, so the visitor's centre lies on its face at x = 2, where a small
        // change of the zone is enough to part them.
        Visitor(new(box.size.X / 2, 0, 0), kinematic: false).Find<Body>()!.Sleep();
        world.Frames(150);
        Assert.Equal("stay Visitor", seen.Seen[^1]);

        var size = box.size;
        // The face moves from x = 2 to x = 0.2, away from the sleeper.
        box.size = size / 10;
        world.Frames(1);
        Assert.Equal("exit Visitor", seen.Seen[^1]);

        // Back to full width but only 0.1 deep: the visitor at x = 2 is touched again. The quarter
        // turn below swings the long side away, and the zone then reaches just 0.05 towards the
        // visitor.
        box.size = size with { Z = 0.1f };
        world.Frames(2);
        Assert.Equal("stay Visitor", seen.Seen[^1]);
        zone.Transform.Rotation = Maths.Euler(0, 90);
        world.Frames(1);
        Assert.Equal("exit Visitor", seen.Seen[^1]);
    }

    /// <summary>
    /// Ways to drop out of a zone without moving. The first two can be undone, the last cannot.
    /// </summary>
    public enum Vanishing { HideObject, DisableCollider, Destroy }

    [Theory]
    [InlineData(Vanishing.HideObject)]
    [InlineData(Vanishing.DisableCollider)]
    [InlineData(Vanishing.Destroy)]
    public void Vanishing_inside_raises_no_exit_and_coming_back_enters_anew(Vanishing how)
    {
        var (_, seen) = Zone();
        var visitor = Visitor(default, kinematic: true);
        world.Frames(2);
        // Drops the enter and stay of the first two frames, so that anything found later was
        // caused by the vanishing.
        seen.Seen.Clear();

        if (how == Vanishing.HideObject)
            visitor.Active = false;
        else if (how == Vanishing.DisableCollider)
            visitor.Find<Collider>()!.Enabled = false;
        else
            visitor.DestroyNow();
        world.Frames(3);
        Assert.Empty(seen.Seen);
        if (how == Vanishing.Destroy)
            return;

        // Sets both switches, whichever of them was used; the other one is on already.
        visitor.Active = visitor.Find<Collider>()!.Enabled = true;
        world.Frames(1);
        Assert.Equal(["enter Visitor"], seen.Seen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_detects_nothing_for_a_while_leaves_and_enters_again_where_he_is(bool kinematic)
    {
        var (_, seen) = Zone();
        var visitor = Visitor(default, kinematic).Find<Body>()!;
        world.Frames(2);

        // In contrast to hiding the object or disabling its collider, this does end in an exit.
        visitor.detectCollisions = false;
        world.Frames(150);
        Assert.Equal("exit Visitor", seen.Seen[^1]);

        visitor.detectCollisions = true;
        world.Frames(1);
        Assert.Equal("enter Visitor", seen.Seen[^1]);
    }

    [Fact]
    public void Switching_off_and_on_between_two_steps_enters_anew()
    {
        var (zone, seen) = Zone();
        Visitor(default, kinematic: true);
        world.Frames(2);
        seen.Seen.Clear();

        // No step runs between the two lines, so none ever sees the zone switched off. It still
        // counts as new: an enter is due, not a further stay, and no exit comes before it.
        zone.Active = false;
        zone.Active = true;
        world.Frames(1);

        Assert.Equal(["enter Visitor"], seen.Seen);
    }

    [Fact]
    public void Two_triggers_meet_when_one_has_a_body_and_both_sides_hear_of_it()
    {
        var (zone, seen) = Zone();
        var camera = new TouchRecorder();
        // Only the camera has a body; the zone is a bare trigger. One body is enough for the pair,
        // and each recorder names the other side.
        Place("Camera", default, new SphereCollider { isTrigger = true }, new Body { isKinematic = true }, camera);

        world.Frames(1);

        Assert.Equal(["enter Camera"], seen.Seen);
        Assert.Equal(["enter Zone"], camera.Seen);
    }

    [Fact]
    public void Nothing_touches_a_silhouette()
    {
        var (zone, seen) = Zone();
        // The visitor sits in the middle of the zone, so the layer alone keeps the list empty. It
        // is set before the first step, as one step on the old layer would log an enter.
        zone.Layer = Layers.Silhouette;
        Visitor(default, kinematic: false);

        world.Frames(2);

        Assert.Empty(seen.Seen);
    }

    [Fact]
    public void A_sensor_speaks_for_its_body_unless_it_has_one_of_its_own()
    {
        Visitor(default, kinematic: true);
        var (person, plain, independent) = (new TouchRecorder(), new TouchRecorder(), new TouchRecorder());
        // Everything stands at the origin. Plain has no body, so its touches count for the body of
        // Person as well; Independent has its own and keeps its touches to itself.
        World.Place(new SceneObject("Person")
        {
            Components = { person, new CapsuleCollider(), new Body { isKinematic = true } },
            Children =
            {
                new SceneObject("Plain") { Components = { plain, new SphereCollider { radius = 3, isTrigger = true } } },
                new SceneObject("Independent")
                {
                    Components =
                    {
                        independent, new SphereCollider { radius = 3, isTrigger = true }, new Body { isKinematic = true },
                    },
                },
            },
        });

        world.Frames(1);

        // The filter ignores what the sensors may report about one another and looks at the
        // visitor only.
        Assert.Equal(["enter Visitor"], plain.Seen.Where(entry => entry.EndsWith("Visitor")));
        Assert.Equal(["enter Visitor"], independent.Seen.Where(entry => entry.EndsWith("Visitor")));
        // Once for the plain sensor, not for the independent one, and never for its own parts.
        Assert.Equal(["enter Visitor"], person.Seen.Where(entry => entry.EndsWith("Visitor")));
        Assert.DoesNotContain("enter Plain", person.Seen);
    }

    [Fact]
    public void Disabled_components_hear_nothing()
    {
        var (_, seen) = Zone();
        seen.Enabled = false;
        Visitor(default, kinematic: true);

        world.Frames(2);

        Assert.Empty(seen.Seen);
    }

    /// <summary>
    /// A trigger cube that reaches 2 to each side of the origin, with the recorder on the same
    /// object.
    /// </summary>
    static (SceneObject Zone, TouchRecorder Seen) Zone()
    {
        var seen = new TouchRecorder();
        return (Place("Zone", default, new BoxCollider { size = new(4), isTrigger = true }, seen), seen);
    }

    /// <summary>
    /// Without gravity a visitor that is not kinematic stays where it was put, so both kinds can
    /// share the same expectations.
    /// </summary>
    static SceneObject Visitor(Vector3 at, bool kinematic) =>
        Place("Visitor", at, new SphereCollider(), new Body { isKinematic = kinematic, useGravity = false });
}
