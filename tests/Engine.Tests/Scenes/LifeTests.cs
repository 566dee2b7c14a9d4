/*
 * Checks the life of objects and components: creation, enabling, frames, sleep and destruction,
 * also when hooks change the world while it runs. Witness writes its name and the hook into a
 * shared static list, and the tests compare that list with the expected order. Acts runs a
 * delegate in its frame, while LateClass, Blinking and Stubborn each provoke one awkward case.
 * Many tests clear the list after their setup, so that only the calls in question remain.
 */
namespace Engine.Tests.Scenes;

public sealed class LifeTests : IDisposable
{
    readonly TestWorld world = new();
    static readonly List<string> calls = [];

    /// <summary>
    /// The list is static and outlives the instance xUnit makes for each test, so it is emptied
    /// before each one.
    /// </summary>
    public LifeTests() => calls.Clear();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_tree_is_created_whole_before_it_is_enabled_and_starts_with_the_next_frame()
    {
        World.Place(new SceneObject("parent")
        {
            Components = { new Witness { name = "a" }, new Early { name = "early" } },
            Children = { new SceneObject("child") { Components = { new Witness { name = "b" } } } },
        });

        // Early is listed after "a" but has a lower creation order, so it comes first. The child's
        // component is created before anything is enabled, so OnEnabled may rely on the whole
        // tree.
        Assert.Equal(["early created", "a created", "b created", "early enabled", "a enabled", "b enabled"], calls);
        calls.Clear();
        world.Frames(1);
        // A phase goes through all components before the next begins: no frame hook runs until the
        // last step hook is done.
        Assert.Equal(
        [
            "early first", "a first", "b first",
            "early step", "a step", "b step",
            "early frame", "a frame", "b frame",
            "early late", "a late", "b late",
        ], calls);
    }

    [Fact]
    public void An_inactive_object_wakes_with_its_first_activation_only_once()
    {
        var sleeper = World.Place(new SceneObject { Active = false, Components = { new Witness { name = "a" } } });
        world.Frames(2);
        Assert.Empty(calls);

        // Three switches give created, enabled, disabled, enabled. Creation is not repeated, and
        // "first" waits for the frame, so it comes once although the component was enabled twice.
        sleeper.Active = true;
        sleeper.Active = false;
        sleeper.Active = true;
        world.Frames(1);
        sleeper.Find<Witness>()!.Enabled = false;

        Assert.Equal(["a created", "a enabled", "a disabled", "a enabled", "a first", "a step", "a frame", "a late",
            "a disabled"], calls);
    }

    [Fact]
    public void Parenting_under_an_inactive_holder_puts_to_sleep_and_detaching_wakes()
    {
        var holder = World.Place(new SceneObject("holder") { Active = false });
        var item = World.Place(new SceneObject("item") { Components = { new Witness { name = "a" } } });
        calls.Clear();

        item.SetParent(holder);
        // The item's own Active is untouched; it sleeps only because its parent does.
        Assert.False(item.ActiveInHierarchy);
        item.SetParent(null);

        Assert.Equal(["a disabled", "a enabled"], calls);
    }

    [Fact]
    public void Destruction_waits_for_the_end_of_the_frame_and_takes_children_along()
    {
        var parent = World.Place(new SceneObject { Components = { new Witness { name = "a" } } });
        var child = new SceneObject { Components = { new Witness { name = "b" } } };
        parent.Children.Add(child);
        var component = child.Find<Witness>();
        world.Frames(1);
        calls.Clear();

        parent.Destroy();
        // Destroy only marks the object, which lives on until the frame has run.
        Assert.True(parent.Exists());
        world.Frames(1);

        Assert.False(parent.Exists());
        Assert.False(child.Exists());
        Assert.False(component.Exists());
        // The reference itself is not null, so callers need OrNull to turn a destroyed component
        // into one.
        Assert.Null(component.OrNull());
        // The list begins with the hooks of the last frame, hence only the final four. Parent and
        // child are both disabled before either is destroyed.
        Assert.Equal(["a disabled", "b disabled", "a destroyed", "b destroyed"], calls.TakeLast(4));
        Assert.Null(World.Find<Witness>());
    }

    [Fact]
    public void A_delayed_destruction_counts_game_time()
    {
        var item = World.Place(new SceneObject());
        // At half speed one game second takes two real ones: after 1.9 seconds 0.95 have passed,
        // after 2.1 seconds 1.05.
        Time.Scale = 0.5f;
        item.Destroy(1);

        world.Seconds(1.9f);
        Assert.True(item.Exists());
        world.Seconds(0.2f);
        Assert.False(item.Exists());
    }

    [Fact]
    public void Objects_may_be_made_and_destroyed_inside_callbacks()
    {
        var victim = World.Place(new SceneObject("victim") { Components = { new Witness { name = "victim" } } });
        var made = 0;
        World.Place(new SceneObject { Components = { new Acts { frame = _ =>
        {
            // Runs in all three frames, so from the second on it meets a victim that is already
            // gone and must do nothing.
            victim.DestroyNow();
            made++;
            World.Place(new SceneObject { Components = { new Witness { name = "new" } } });
        } } } });

        world.Frames(3);

        Assert.Equal(3, made);
        // Three new witnesses and no victim: the destroyed one must not be found any more.
        Assert.Equal(3, World.FindAll<Witness>().Count);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void The_destroyed_take_plain_calls_and_stay_where_they_are_gone()
    {
        var holder = World.Place(new SceneObject { Transform = { LocalPosition = new(1, 0, 0) } });
        var item = new SceneObject { Transform = { LocalPosition = new(0, 2, 0) },
            Components = { new Witness { name = "a", Enabled = false } } };
        holder.Children.Add(item);
        var witness = item.Find<Witness>()!;
        item.DestroyNow();
        calls.Clear();

        // It was disabled before its end, so this is a real change and would log "a enabled" if
        // the destroyed still woke.
        witness.Enabled = true;
        witness.Invoke(() => calls.Add("late call"), 0);
        item.Active = false;
        item.Active = true;
        item.Tag = "Ghost";
        item.SiblingIndex = 0;
        item.SetParent(null);
        holder.DestroyNow();
        var orphan = World.Place(new SceneObject("orphan"));
        // A destroyed parent takes no children, so the orphan has to remain a root.
        orphan.SetParent(holder);
        world.Frames(2);

        Assert.Empty(calls);
        // The place in the world is kept from before: (1, 0, 0) of the holder plus (0, 2, 0) of
        // the item, even with both destroyed.
        Assert.Equal(new Vector3(1, 2, 0), witness.Transform.Position);
        Assert.Equal([orphan], World.Roots);
    }

    [Fact]
    public void Hooks_may_destroy_their_own_object_and_wake_it_again()
    {
        var stubborn = World.Place(new SceneObject { Components = { new Stubborn(), new Witness { name = "a" } } });
        world.Frames();
        stubborn.Active = false;
        // OnDisabled switched the object on again during the assignment above, and that later wish
        // wins.
        Assert.True(stubborn.Active);
        calls.Clear();
        world.Frames();
        // One call for each phase: waking in the middle of being disabled must neither enter the
        // component twice nor repeat its first frame.
        Assert.Equal(["a step", "a frame", "a late"], calls);

        stubborn.Find<Stubborn>()!.gives = true;
        stubborn.Active = false;

        Assert.False(stubborn.Exists());
        // OnDestroyed calls DestroyNow once more; a count above 1 would mean that the destruction
        // had run again.
        Assert.Equal(1, Stubborn.Ended);
        Assert.Empty(World.Roots);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void Everybody_gets_one_call_a_frame_however_the_frame_began()
    {
        var frames = 0;
        World.Place(new SceneObject { Components = { new Acts { frame = _ =>
        {
            // Only the first frame places the LateClass. Its order puts it before those already
            // running, which must not make the loop skip or repeat anybody.
            if (frames++ == 0)
                World.Place(new SceneObject { Components = { new LateClass() } });
        } } } });
        World.Place(new SceneObject { Components = { new Blinking(), new Witness { name = "a" } } });

        world.Frames(3);

        Assert.Equal(3, frames);
        // Blinking leaves and rejoins during its first frame, and still gets that frame's call
        // once.
        Assert.Equal(3, World.Find<Blinking>()!.Frames);
    }

    [Fact]
    public void A_failing_callback_is_logged_and_stops_nobody_else()
    {
        var after = 0;
        World.Place(new SceneObject("broken")
        {
            Components = { new Acts { frame = _ => throw new InvalidOperationException("oh no") } },
        });
        World.Place(new SceneObject { Components = { new Acts { frame = _ => after++ } } });

        world.Frames(2);

        Assert.Equal(2, after);
        // One entry for each of the two frames: a failure does not switch the component off.
        Assert.Equal(["Acts on 'broken': oh no", "Acts on 'broken': oh no"], world.Log.Errors);
    }

    [Fact]
    public void Whole_scene_lookups_answer_the_first_active_one_even_if_disabled()
    {
        World.Place(new SceneObject { Active = false, Tag = "Lamp", Components = { new Witness { name = "hidden" } } });
        // Its component is disabled but its object is active, so it is found ahead of the second;
        // the hidden one is passed over because its whole object sleeps.
        World.Place(new SceneObject("first") { Tag = "Lamp", Components = { new Witness { name = "first", Enabled = false } } });
        World.Place(new SceneObject { Tag = "Lamp", Components = { new Witness { name = "second" } } });

        Assert.Equal("first", World.Find<Witness>()!.name);
        // A lookup may ask for an interface too, and follows the same order.
        Assert.Equal("first", World.Find<IEngineObject>()!.Object.Name);
        Assert.Equal("first", World.FindByTag("Lamp")!.Name);
        Assert.Equal(2, World.FindAllByTag("Lamp").Count);
        Assert.Null(World.FindByTag("Nobody"));
    }

    class Witness : Component
    {
        public string name = "";

        protected override void OnCreated() => calls.Add(name + " created");
        protected override void OnEnabled() => calls.Add(name + " enabled");
        protected override void OnFirstFrame() => calls.Add(name + " first");
        protected override void OnPhysicsStep() => calls.Add(name + " step");
        protected override void OnFrame() => calls.Add(name + " frame");
        protected override void OnLateFrame() => calls.Add(name + " late");
        protected override void OnDisabled() => calls.Add(name + " disabled");
        protected override void OnDestroyed() => calls.Add(name + " destroyed");
    }

    [CreationOrder(-1)]
    sealed class Early : Witness;

    /// <summary>Comes before all others although nobody has heard of it until a frame is under way.</summary>
    [CreationOrder(-2)]
    sealed class LateClass : Component
    {
        protected override void OnFrame() { }
    }

    sealed class Blinking : Component
    {
        public int Frames { get; private set; }

        protected override void OnFirstFrame()
        {
            Enabled = false;
            Enabled = true;
        }

        protected override void OnFrame() => Frames++;
    }

    /// <summary>Will not be put to sleep: gets up again, or ends it all.</summary>
    sealed class Stubborn : Component
    {
        public bool gives;

        /// <summary>
        /// Static, so it can be read after the object is gone; OnCreated sets it back to 0.
        /// </summary>
        public static int Ended { get; private set; }

        protected override void OnCreated() => Ended = 0;

        protected override void OnDisabled()
        {
            if (gives)
                Object.DestroyNow();
            else
                Object.Active = true;
        }

        protected override void OnDestroyed()
        {
            Ended++;
            // Asks for its own end while it is already ending, which must not start a second
            // round.
            Object.DestroyNow();
        }
    }

    sealed class Acts : Component
    {
        public Action<Acts> frame = _ => { };

        protected override void OnFrame() => frame(this);
    }
}
