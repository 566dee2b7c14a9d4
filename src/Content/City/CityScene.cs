using Content.City.Buildings;
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props;
using Content.City.Railway;
using Content.City.Roads;

namespace Content.City;

/// <summary>The city in which everything takes place, built from its plan.</summary>
static class CityScene
{
    [Scene(SceneNames.GameScene)]
    static IReadOnlyList<Func<SceneObject>> City() =>
        [Air, Roadways.Build, Blocks, OpenGround.Build, Outskirts.Build, Sea.Build, BorderWalls.Build, TrafficGraph.Build, RailwayBuilder.Build, Buildings, Grounds, Furniture, Ground];

    static SceneObject Air() => new("Air")
    {
        Components = { new Sky { clouds = 0.4f, haze = 0.0011f } },
        Children =
        {
            new SceneObject("Sun")
            {
                Transform = { LocalEulerAngles = new(40, 35, 0) },
                Components = { new Light { isSun = true, color = Palette.Sunlight, intensity = 1.1f } },
            },
        },
    };

    static SceneObject Ground() => new("Ground for walkers") { Components = { new NavigationSurface() } };

    static SceneObject Blocks() => Group("Blocks", CityLayout.Blocks.Where(block => block.Outer != block.Ground).Select(BlockSlab.Build));

    static SceneObject Buildings()
    {
        var buildings = Group("Buildings", CityLayout.Lots.Select(lot => CityBuildings.Build(lot).On(lot.Ground)));
        buildings.Components.Add(new NavigationArea { area = NavigationAreas.NotWalkable });
        return buildings;
    }

    static SceneObject Grounds() => Group("Grounds",
    [
        .. CityLayout.Blocks.Where(block => !block.HasLots).Select(block => CityGrounds.Build(block).Around(block.Ground)),
        .. CityLayout.Blocks.Where(block => block.HasLots && LotCutter.Court(block) is not null)
            .Select(block => CityGrounds.Court(block, LotCutter.Court(block)!.Value).Around(LotCutter.Court(block)!.Value)),
    ]);

    static SceneObject Furniture() => Group("Street furniture",
    [
        .. CityLayout.Pavements.Select(pavement => Group("Pavement", StreetFurniture.Along(pavement)).On(pavement.Strip)),
        .. CityLayout.Streets.Where(street => street.Kind.Median > 0)
            .Select(street => Group("Median", StreetFurniture.OnMedian(street.Median)).On(street.Median)),
    ]);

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
