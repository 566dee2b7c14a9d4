using Content.City.Buildings;
using Content.City.Ground;
using Content.City.Landmarks;
using Content.City.Plan;
using Content.City.Props;
using Content.City.Railway;
using Content.City.Roads;

namespace Content.City;

/// <summary>The city in which everything takes place, built from its plan.</summary>
static class CityScene
{
    /// <summary>Buildings with solid parts thicker than this hide what stands behind them, in metres.</summary>
    const float ThinnestOccluder = 4;

    /// <summary>The city without anybody to play in it.</summary>
    public static IReadOnlyList<Func<SceneObject>> Steps => [Air, .. Sights, BorderWalls.Build, TrafficGraph.Build, Ground];

    /// <summary>All that can be seen of it, for those who only look.</summary>
    internal static IReadOnlyList<Func<SceneObject>> Sights =>
    [
        Roadways.Build, PavementSlabs.Build, Blocks, OpenGround.Build, Outskirts.Build, Meadows.Build, Woods.Build, Horizon.Build,
        Sea.Build, Seabed.Build, HarbourPaint.Build, CityLandmarks.Build, RailwayBuilder.Build, Alongside(Buildings), Alongside(Grounds),
        Alongside(Furniture),
    ];

    /// <summary>Begins a long step at once, beside the others, and hands its work over when it is due.</summary>
    static Func<SceneObject> Alongside(Func<SceneObject> step)
    {
        var work = Task.Run(step);
        return () => work.GetAwaiter().GetResult();
    }

    static SceneObject Air() => Daylight.Build(new Sky { clouds = 0.4f, haze = 0.0007f }, sunHeight: 40, sunYaw: 35);

    /// <summary>Gaps behind ramps, sheds and stacks are left out of it.</summary>
    static SceneObject Ground() => new("Ground for walkers")
    {
        Components = { new NavigationSurface { settings = new() { SmallestIsland = 100 } } },
    };

    /// <summary>Those that have pavements: what lies outside the streets is built as <see cref="OpenGround"/>.</summary>
    static SceneObject Blocks() =>
        Group("Blocks", CityLayout.Blocks.Where(block => block.Outer != block.Ground).Select(BlockSlab.Build));

    static SceneObject Buildings()
    {
        var buildings = Obstacles("Buildings", CityLayout.Lots.Select(lot => CityBuildings.Build(lot).On(lot.Ground)));
        foreach (var wall in buildings.FindAllBelow<BoxCollider>())
            if (MathF.Min(wall.size.X, MathF.Min(wall.size.Y, wall.size.Z)) > ThinnestOccluder)
                wall.Object.Components.Add(new Occluder { center = wall.center, size = wall.size });
        // Every façade is a way up.
        foreach (var solid in buildings.FindAllBelow<Collider>())
            if (!solid.isTrigger && solid.Object.Layer == Layers.Default)
                solid.Object.Layer = Layers.Climbable;
        return buildings;
    }

    static SceneObject Grounds() => Obstacles("Grounds",
    [
        .. CityLayout.Blocks.Where(block => !block.HasLots).Select(block => CityGrounds.Build(block).Around(block.Ground)),
        .. CityLayout.Blocks.Where(block => block.HasLots && LotCutter.Court(block) is not null)
            .Select(block => CityGrounds.Court(block, LotCutter.Court(block)!.Value).Around(LotCutter.Court(block)!.Value)),
    ]).OpeningBeforeTheEye();

    static SceneObject Furniture() => Obstacles("Street furniture",
    [
        .. CityLayout.Pavements.Select(pavement => Group("Pavement", StreetFurniture.Along(pavement)).On(pavement.Strip)),
        .. CityLayout.Streets.Where(street => street.Kind.Median > 0)
            .Select(street => Group("Median", StreetFurniture.OnMedian(street.Median)).On(street.Median)),
    ]).OpeningBeforeTheEye();

    /// <summary>People walk around these, not over them, except where a part of them tells otherwise.</summary>
    static SceneObject Obstacles(string name, IEnumerable<SceneObject> members)
    {
        var group = Group(name, members);
        group.Components.Add(new NavigationArea { area = NavigationAreas.NotWalkable });
        return group;
    }

    static SceneObject Group(string name, IEnumerable<SceneObject> members) => new(name) { Children = { members } };

    static SceneObject On(this SceneObject thing, Frontage ground)
    {
        thing.Transform.SetLocalPose(ground.Origin with { Y = BlockSlab.Height }, Maths.Euler(0, ground.Yaw));
        return thing;
    }

    static SceneObject Around(this SceneObject thing, Area ground)
    {
        thing.Transform.LocalPosition = ground.Center with { Y = BlockSlab.Height };
        return thing;
    }
}
