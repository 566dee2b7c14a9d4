using Content.ProvingGround.Roads;
using static Content.Things.Placing;

namespace Content.ProvingGround;

/// <summary>The same wide place with grass, roads and some traffic: lanes and crossings are tried here, and the hero's cars.</summary>
static class TestRoadsScene
{
    [Scene("TestRoads")]
    static IReadOnlyList<Func<SceneObject>> Build() =>
        [.. ProvingGroundScene.On(Ground), RoadWorks.Build, TestDrivers.Build, Roadside.Greens, .. Roadside.Rides];

    static SceneObject Ground() => ProvingGroundScene.Ground(
        Flat("Grass", Shapes.Plane(ProvingGroundScene.Edge, ProvingGroundScene.Edge, 12).Tinted(Palette.Grass)), RoadSurface.Build());
}
