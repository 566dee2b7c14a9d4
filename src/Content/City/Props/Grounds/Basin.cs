using Content.City.Ground;

namespace Content.City.Props.Grounds;

/// <summary>Water in which one wades: that of the pond, of fountains and of pools.</summary>
static class Basin
{
    /// <param name="surface">In the middle.</param>
    public static SceneObject Fill(string name, Vector3 surface, float width, float length, float depth) => new(name)
    {
        Layer = Layers.Water, Tag = Tags.Water,
        Components =
        {
            new BoxCollider { isTrigger = true, center = surface - Vector3.UnitY * (depth / 2), size = new(width, depth, length) },
            new Water(),
            new WaterSplashesDetector
            {
                WaterSplashEffect = Resources.Load<SceneObject>("Effects/Splash")!.Find<GameplayEffect>(), Enter_MinMagnitude = 2.5f,
            },
        },
        Children = { Sea.Top(surface - Vector3.UnitY * 0.01f, width, length) },
    };
}
