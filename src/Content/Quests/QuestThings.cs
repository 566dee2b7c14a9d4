using Content.Bystanders;
using Content.Clips.Streets;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>What quests are about.</summary>
static class QuestThings
{
    static readonly Mesh crate = Shapes.Combine(
        Shapes.Block(1.1f, 1, 1.1f, 0.04f).Moved(0, 0.5f, 0).Tinted(Palette.Wood), Box(Palette.DarkWood, 1.16f, 0.12f, 1.16f, 0, 0.06f),
        Box(Palette.DarkWood, 1.16f, 0.12f, 1.16f, 0, 0.82f), Box(Palette.Red, 0.5f, 0.3f, 1.13f, 0, 0.36f));

    static readonly Mesh skylight = Shapes.Combine(
        Box(Palette.Gold, 0.2f, 0.5f, 3.4f, -1.6f), Box(Palette.Gold, 0.2f, 0.5f, 3.4f, 1.6f),
        Box(Palette.Gold, 3, 0.5f, 0.2f, 0, 0, -1.6f), Box(Palette.Gold, 3, 0.5f, 0.2f, 0, 0, 1.6f),
        Box(Palette.Gold, 0.06f, 0.04f, 3, 0, 0.46f), Box(Palette.Gold, 3, 0.04f, 0.06f, 0, 0.46f));

    /// <summary>What is seen through the pane lies flat right below it: a table full of deeds, and the door of a vault.</summary>
    static readonly Mesh office = Shapes.Combine([
        Box(Palette.Red.Darker(0.5f), 3, 0.04f, 3), Box(Palette.DarkWood, 2.5f, 0.16f, 1.15f, 0, 0.04f, -0.75f),
        .. Enumerable.Range(0, 4).Select(static row => Box(Palette.Chalk, 0.17f, 0.012f, 0.22f).Row(10, 0.24f)
            .Moved(-1.1f + row % 2 * 0.03f, 0.2f, -1.14f + row * 0.26f)),
        Box(Palette.Slate, 2, 0.1f, 1.5f, 0, 0.04f, 0.72f), Post(Palette.Steel, 0.66f, 0.14f, 0, 0.14f, 0.72f, 20),
        Post(Palette.Steel.Darker(0.3f), 0.5f, 0.04f, 0, 0.28f, 0.72f, 20), Box(Palette.Gold, 0.7f, 0.04f, 0.07f, 0, 0.32f, 0.72f),
        Box(Palette.Gold, 0.07f, 0.04f, 0.7f, 0, 0.32f, 0.72f), Post(Palette.Gold, 0.11f, 0.07f, 0, 0.32f, 0.72f, 10)]);

    static readonly Material lit = new() { Name = "Lit office", glow = 0.5f };

    /// <summary>Somebody has left the light on below it.</summary>
    public static SceneObject Skylight() => Solid("Skylight", skylight, new(3.4f, 0.5f, 3.4f))
        .With(new MeshRenderer { mesh = office, material = lit, castsShadow = false })
        .With(new MeshRenderer { mesh = Box(Color.White, 3, 0.01f, 3, 0, 0.45f), material = Palette.ClearGlass, castsShadow = false });

    /// <summary>Goes to pieces under wheels, rockets and heavy blows.</summary>
    static SceneObject Crate() => Solid("Crate", crate, new(1.1f, 1, 1.1f)).Bursting(mass: 30, momentum: 1500);

    /// <summary>New ones whenever the errand begins, each with its light: one looks for them, and not for their middle.</summary>
    public static SceneObject Crates(Vector3 around, params (float X, float Z)[] places) =>
        Errand.Scene([.. places.Select(place => Crate().With(Resources.Load<SceneObject>("Effects/FindMark")!.Copy())
            .At(around + new Vector3(place.X, 0, place.Z), place.X * 20))]);

    /// <summary>Something that only this errand has any use for; its light shows where it lies.</summary>
    public static SceneObject Pickup(string name, Vector3 at) => Shining(name, at, "FindMark");

    /// <summary>On whatever lies below: a roof, a crane, a stack of containers. Seen from afar.</summary>
    public static SceneObject PickupOnTop(string name, Vector3 at) => Shining(name, at, "ObjectiveMark").With(new LiesOnGround());

    static SceneObject Shining(string name, Vector3 at, string light)
    {
        var thing = Resources.Load<SceneObject>($"Pickups/{name}")!.Copy().With(Resources.Load<SceneObject>($"Effects/{light}")!.Copy());
        thing.Transform.Position = at;
        return thing;
    }

    /// <summary>Crane's men, one at each place. They stay until the quest lets them go.</summary>
    public static SceneObject[] Collectors(float yaw, params Vector3[] places) =>
        [.. places.Select((place, i) => Collector(i, place, yaw))];

    static SceneObject Collector(int number, Vector3 at, float yaw)
    {
        var person = Citizens.Gangster(number).At(at, yaw);
        var mark = Resources.Load<SceneObject>("Effects/EnemyMark")!.Copy().At(0, 2.25f, 0).With(new SignOfLife());
        person.Children.Add(mark);
        person.Find<DestroyGameObject>()!.Enabled = false;
        // Else he would run from the first shot, his own side's too.
        person.FindBelow<AggressionTracker>()!.IgnoreShots = true;
        person.Active = false;
        return person;
    }

    /// <summary>Nobody strolls there meanwhile.</summary>
    public static SceneObject Deserted(Vector3 at) => new SceneObject("Deserted") { Components = { new DesertedPlace() } }.At(at);

    /// <summary>Goes once through these points, which are in the space of what is given back, and stays at the last.</summary>
    public static SceneObject Passing(SceneObject vessel, float metresPerSecond, params Vector3[] way)
    {
        var line = new Spline { points = [.. way.Select(static place => new SplinePoint(place))] };
        return new("Passing " + vessel.Name)
        {
            Active = false,
            Components = { line },
            Children = { vessel.With(new SplineFollower { spline = line, speed = metresPerSecond, atEnd = SplineEnd.Stop }) },
        };
    }

    /// <summary>One steers, and one looks whether anybody is looking.</summary>
    public static SceneObject Smugglers()
    {
        var lookout = Bystander.Person("Man03").Busy(Solo.Of(Meeting.Listen)).At(0.3f, 1.13f, -1.3f, 90);
        // He is to be seen for as long as his boat is.
        lookout.Find<hideDistance>()!.Enabled = false;
        return new("Smugglers")
        {
            Components = { new Body { isKinematic = true } },
            Children = { Resources.Load<SceneObject>("City/Props/Launch")!.Copy().At(0, 0, 0, -90), lookout },
        };
    }

    /// <param name="at">Below the water, where it comes to rest.</param>
    public static SceneObject ThrownEmber(Vector3 at)
    {
        var look = Resources.Load<SceneObject>("Pickups/Ember")!.Copy().FindBelow<Bobbing>()!.Object;
        look.Transform.LocalScale = new(1.5f);
        return new SceneObject("Thrown ember") { Components = { new ThrownIntoSea() }, Children = { look } }.At(at);
    }
}
