using Content.City.Plan;

namespace Content.City.Ground;

static class Sea
{
    const float Reach = 1500;

    static readonly Material water = new() { Name = "Sea", color = Palette.Sea, gloss = 1 };

    public static SceneObject Build()
    {
        var border = CityPlan.Border;
        var middle = new Vector3(border.Center.X, CityPlan.SeaLevel, 300 - Reach / 2);
        return new("Sea")
        {
            Layer = Layers.Water,
            Components =
            {
                new MeshRenderer { mesh = Shapes.Plane(border.Width + Reach, Reach, 24).Moved(middle.X, middle.Y, middle.Z), material = water, isStatic = true, castsShadow = false },
                new BoxCollider { isTrigger = true, center = middle with { Y = CityPlan.SeaLevel - 10 }, size = new(border.Width + Reach, 20, Reach) },
            },
        };
    }
}
