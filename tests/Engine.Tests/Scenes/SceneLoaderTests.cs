/*
 * Checks SceneLoader: the order of a scene change, loading over several frames, joining scenes,
 * failures and what may be left in memory. A test registers scenes under a name with a function
 * that returns their builders, one for each root object, then loads one and looks at World.Roots,
 * the events or the log. Tells writes creation, first frame and destruction into a list that a
 * test can share with its event listeners. Loads through LoadAsync need frames to go on, so those
 * tests run frames until the loading reports that it is built or done.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests.Scenes;

public sealed class SceneLoaderTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_change_of_scene_keeps_its_order_and_spares_what_is_kept()
    {
        var order = new List<string>();
        SceneLoader.Register("old", -1,
            () => [() => new SceneObject("old") { Components = { new Tells { order = order, name = "old" } } }]);
        SceneLoader.Register("new", -1,
            () => [() => new SceneObject("new") { Components = { new Tells { order = order, name = "new" } } }]);
        SceneLoader.Load("old");
        World.Place(new SceneObject("kept")).KeepAcrossScenes();
        // Subscribed after the first load, so only the change to "new" is reported.
        SceneLoader.ActiveSceneChanged += scene => order.Add("changed to " + scene.Name);
        SceneLoader.SceneLoaded += scene => order.Add("loaded " + scene.Name);

        SceneLoader.Load("new");
        world.Frames(1);

        // The new scene is already active when its objects are created, but listeners hear of it
        // only after that, and the first frame follows last.
        Assert.Equal(["old created in old", "old destroyed", "new created in new", "changed to new", "loaded new", "new first"],
            order);
        Assert.Equal(["kept", "new"], World.Roots.Select(root => root.Name));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_held_scene_climbs_to_nine_tenths_and_waits(bool isScripted)
    {
        SceneLoader.Register("long", 3,
            () => Enumerable.Range(0, 5).Select(i => (Func<SceneObject>)(() => new SceneObject("part" + i))).ToArray());
        Time.IsScripted = isScripted;
        // Loads by the number under which the scene was registered, not by its name.
        var loading = SceneLoader.LoadAsync(3)!;
        loading.AllowActivation = false;

        // Keeps distinct values only, so three entries mean that the progress really moved and did
        // not stand still for three frames.
        var seen = new SortedSet<float>();
        Patience.Until(() => loading.IsBuilt, () =>
        {
            world.Frames();
            seen.Add(loading.Progress);
        });
        world.Frames(3);
        Assert.True(seen.Count >= 3, "The player has to see it climb.");
        Assert.Equal(0.9f, loading.Progress);
        // Everything is built, yet nothing may stand in the world until activation is allowed.
        Assert.Empty(World.Roots);

        loading.AllowActivation = true;
        Patience.Until(() => loading.IsDone, () => world.Frames());
        Assert.Equal(5, World.Roots.Count);
    }

    [Fact]
    public void A_scene_that_joins_leaves_the_active_one_and_its_clock_alone_and_a_failing_listener_stops_nobody()
    {
        SceneLoader.Register("city", -1, () => [() => new SceneObject("city")]);
        SceneLoader.Register("shop", -1,
            () => [() => new SceneObject("shop"), () => throw new InvalidOperationException("no bricks")]);
        SceneLoader.Load("city");
        world.Seconds(1);
        var told = "";
        // Would put "changed" into the text if joining replaced the active scene; the expected
        // text is just "shop".
        SceneLoader.ActiveSceneChanged += scene => told += "changed";
        SceneLoader.SceneLoaded += _ => throw new InvalidOperationException("not now");
        SceneLoader.SceneLoaded += scene => told += scene.Name;

        SceneLoader.Load("shop", joins: true);

        Assert.Equal("shop", told);
        Assert.Equal("city", SceneLoader.ActiveScene.Name);
        // One second had passed since the city was loaded, and the shop must not set this clock
        // back.
        Assert.Equal(1, Time.SinceSceneLoaded, 0.01f);
        Assert.Equal(["city", "shop"], World.Roots.Select(root => root.Name));
        // The failing builder is logged first, the failing listener after it. Neither keeps the
        // shop's other root or the next listener from its turn.
        Assert.Collection(world.Log.Errors, one => Assert.EndsWith("no bricks", one), other => Assert.EndsWith("not now", other));
    }

    [Fact]
    public void A_script_sees_the_same_frames_however_long_a_scene_takes_to_build()
    {
        var lengths = new HashSet<int>();
        foreach (var milliseconds in (int[])[0, 60])
        {
            // Both rounds start from a fresh world, so their frame counts can be compared.
            World.Reset();
            SceneLoader.Register("slow", -1, () => [() => Slowly(milliseconds)]);
            var loading = SceneLoader.LoadAsync("slow")!;
            world.Until(() => loading.IsDone);
            lengths.Add(Time.FrameCount);
        }
        // A set holds equal numbers once: a single entry means that 0 and 60 milliseconds of
        // building took the same number of frames.
        Assert.Single(lengths);

        static SceneObject Slowly(int milliseconds)
        {
            Thread.Sleep(milliseconds);
            return new SceneObject("houses") { Children = { new SceneObject { Components = { new BoxCollider() } } } };
        }
    }

    [Fact]
    public void Scenery_that_comes_in_before_its_scene_stands_there_once_and_goes_with_it()
    {
        SceneLoader.Register("town", -1, () =>
        [
            () => new SceneObject("houses") { Children = { new SceneObject { Components = { new BoxCollider() } } } },
            () => new SceneObject("people") { Components = { new Tells() } },
        ]);
        // The second round replaces a town with itself. Scenery left from the first, or put in
        // twice, would show as a second "houses" or a second collider.
        for (var round = 0; round < 2; round++)
        {
            var loading = SceneLoader.LoadAsync("town")!;
            world.Until(() => loading.IsDone);

            Assert.Equal(["houses", "people"], World.Roots.Select(root => root.Name));
            Assert.Single(World.FindAll<BoxCollider>());
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_holds_on_to_one_thing_of_a_former_scene_does_not_keep_the_rest(bool hasGoneBefore)
    {
        SceneLoader.Register("old", -1, () => [() => new SceneObject("street")
        {
            Children = { new SceneObject("kept in mind") { Components = { new Tells(), new Lives() } }, new SceneObject("house") },
        }]);
        SceneLoader.Register("new", -1, () => [() => new SceneObject("new")]);
        SceneLoader.Load("old");
        var (held, house) = Look();
        if (hasGoneBefore)
            held.Object.DestroyNow();

        SceneLoader.Load("new");
        world.Frames(2);
        GC.Collect();

        // The held component could reach the house in two ways, through the Lives beside it and
        // through the parent's children. Destruction has to cut both, while the object's own name
        // stays readable.
        Assert.False(house.IsAlive);
        Assert.Equal("kept in mind", held.Object.Name);

        // Kept out of line so that no local of the test method still holds the house when the
        // collector runs.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static (Component, WeakReference) Look()
        {
            var house = World.FindByName("house");
            World.Find<Lives>()!.house = house;
            return (World.Find<Tells>()!, new(house));
        }
    }

    [Fact]
    public void An_unknown_scene_leaves_everything_as_it_is()
    {
        World.Place(new SceneObject("here"));
        // Returns null and logs one error instead of throwing, and the objects present stay.
        Assert.Null(SceneLoader.Load("nowhere"));
        Assert.Single(World.Roots);
        Assert.Equal("Scene 'nowhere' is not part of the build; the present one stays.", world.Log.Errors.Single());
    }

    sealed class Lives : Component
    {
        public SceneObject? house;
    }

    sealed class Tells : Component
    {
        /// <summary>
        /// Has a list of its own by default, so tests that don't care about the order need not pass
        /// one.
        /// </summary>
        public List<string> order = [];
        public string name = "";

        /// <summary>
        /// Notes the scene that is active at this very moment, which shows whether the change came
        /// before the creation.
        /// </summary>
        protected override void OnCreated() => order.Add($"{name} created in {SceneLoader.ActiveScene.Name}");
        protected override void OnFirstFrame() => order.Add(name + " first");
        protected override void OnDestroyed() => order.Add(name + " destroyed");
    }
}
