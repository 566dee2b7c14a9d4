/*
 * Checks what Instantiate copies and what it shares. The first test fills a Machine with
 * references of several kinds, copies its tree and compares both sides; the second uses Part,
 * which notes its position on creation, to see when a copy wakes. The templates are never placed
 * in the world, so they must stay asleep themselves.
 */
namespace Engine.Tests.Scenes;

public sealed class CopyingTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void References_inside_the_tree_lead_to_the_copy_and_others_stay()
    {
        var outside = World.Place(new SceneObject("outside"));
        var sheet = new Sheet();
        var child = new SceneObject("child") { Transform = { LocalPosition = new(0, 2, 0) }, Components = { new Part() } };
        var template = new SceneObject("template")
        {
            Children = { child },
            Components = { new Machine
            {
                arm = child.Transform, part = child.Find<Part>(), elsewhere = outside, sheet = sheet,
                parts = [child.Find<Part>()!], fixedParts = [child.Find<Part>()!],
                spot = new Spot { where = child, name = "arm" },
            } },
        };
        // Sets both private fields to 7 and power to 3, so that copied values can be told from
        // initial ones.
        template.Find<Machine>()!.Load(7);

        var copy = template.Find<Machine>()!.Instantiate(new(1, 0, 0), Quaternion.Identity);

        var copiedChild = copy.Object.Children[0];
        Assert.NotSame(template, copy.Object);
        Assert.Same(copiedChild.Transform, copy.arm);
        Assert.Same(copiedChild.Find<Part>(), copy.part);
        Assert.Same(copy.part, copy.parts[0]);
        Assert.Same(copy.part, copy.fixedParts[0]);
        Assert.Same(copiedChild, copy.spot.where);
        // A Spot is a plain object, so the copy gets one of its own; the Sheet below is an Asset
        // and stays shared.
        Assert.NotSame(template.Find<Machine>()!.spot, copy.spot);
        Assert.Same(outside, copy.elsewhere);
        Assert.Same(sheet, copy.sheet);
        // The child keeps its local (0, 2, 0) under a root now at (1, 0, 0).
        Assert.Equal(new Vector3(1, 2, 0), copiedChild.Transform.Position);
        // The authored field comes along as 7, while the plain private one starts again at 0.
        Assert.Equal((7, 0), copy.State);
        Assert.Equal(3, copy.power);
        Assert.False(template.IsLive);
    }

    [Fact]
    public void A_copy_has_its_pose_before_it_wakes_and_sleeps_under_an_inactive_parent()
    {
        var template = new SceneObject { Components = { new Part() } };
        var holder = World.Place(new SceneObject { Active = false });

        var awake = template.Instantiate(new(5, 0, 0), Quaternion.Identity).Find<Part>()!;
        var asleep = template.Instantiate(holder).Find<Part>()!;

        // Would be the origin if the pose were set only after OnCreated had run.
        Assert.Equal(new Vector3(5, 0, 0), awake.wokeAt);
        Assert.Null(asleep.wokeAt);
        Assert.Null(template.Find<Part>()!.wokeAt);
    }

    sealed class Sheet : Asset;

    sealed class Spot
    {
        public SceneObject? where;
        public string name = "";
    }

    sealed class Part : Component
    {
        /// <summary>
        /// Stays null until OnCreated runs, which is how the tests recognise a part that never
        /// woke.
        /// </summary>
        internal Vector3? wokeAt;

        protected override void OnCreated() => wokeAt = Transform.Position;
    }

    sealed class Machine : Component
    {
        public Transform? arm;
        public Part? part;
        public SceneObject? elsewhere;
        public Sheet? sheet;
        public List<Part> parts = [];
        public IReadOnlyList<Part> fixedParts = [];
        public Spot spot = new();
        [Authored] int loaded;
        int runtime;

        /// <summary>
        /// Copied in spite of its private setter, because it is marked as authored: the copy has 3,
        /// not the initial 1.
        /// </summary>
        [Authored] public int power { get; private set; } = 1;

        public (int, int) State => (loaded, runtime);

        public void Load(int value)
        {
            loaded = runtime = value;
            power = 3;
        }
    }
}
