/*
 * Lays out the view in strips that run along x and follow each other away from the shop front:
 * pavement, road, the pavement opposite and a row of houses. All depths are counted from Front, so
 * the street moves along if the room gets deeper.
 */
using Content.Houses;
using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>What one sees through the shop window: the street, and the houses on its other side.</summary>
static class SalonStreet
{
    /// <summary>In the middle of the pavement.</summary>
    public const float Pavement = Front - 2.3f;

    /// <summary>
    /// Front is -6.5, which puts Pavement at -8.8 and the houses' line, Opposite, at -22.5.
    /// </summary>
    const float Front = -SalonRoom.Depth / 2, Length = 44, Opposite = Front - 16;

    /// <summary>
    /// The road's surface lies 0.15 below the pavements. Each house's x follows from the first
    /// arguments of its neighbours: 11 / 2 + 12 / 2 = 11.5 for the second one. Change one of these
    /// numbers and the houses beyond it have to move too.
    /// </summary>
    public static SceneObject Build() => new("Street")
    {
        Layer = Layers.Ground,
        Children =
        {
            Pavers().At(0, 0, Pavement), Flat("Road", Box(Palette.Asphalt, 90, 0.1f, 9)).At(0, -0.25f, Front - 9.3f),
            Flat("Line", Box(Palette.Chalk, 1.6f, 0.02f, 0.14f).Row(14, 4).Moved(-26, 0, 0)).At(0, -0.15f, Front - 9.3f),
            Flat("Other pavement", Box(Palette.Concrete, 90, 0.14f, 3)).At(0, -0.14f, Opposite + 1.5f),
            TerracedHouse.House(11, 3, Palette.Peach, Palette.Teal).At(0, 0, Opposite, yaw: 180),
            TerracedHouse.House(12, 2, Palette.Haze.Lighter(0.2f), Palette.Blue).At(11.5f, 0, Opposite, yaw: 180),
            TerracedHouse.House(10, 3, Palette.Butter, Palette.Leaf).At(-10.5f, 0, Opposite, yaw: 180),
            TerracedHouse.House(13, 3, Palette.Rose.Lighter(0.2f), Palette.DarkWood).At(24, 0, Opposite, yaw: 180),
            TerracedHouse.House(13, 2, Palette.Mint, Palette.Terracotta).At(-22, 0, Opposite, yaw: 180),
            Trees.Linden().At(-11.5f, 0, Front - 4), Trees.Linden().At(6.5f, 0, Front - 4),
            Resources.Load<SceneObject>("City/Props/Bench")!.Copy().At(1.5f, 0, Front - 4, yaw: 180),
        },
    };

    /// <summary>
    /// Mesh and collider share the size of 44 by 4.6. The collider's top is at y 0, level with the
    /// floor of the shop, so there is no step at the door.
    /// </summary>
    static SceneObject Pavers() => new SceneObject("Pavement")
    {
        Layer = Layers.Ground,
        Components =
        {
            new MeshRenderer { mesh = Paving.Floor(Length, 4.6f, 1, 0.7f), isStatic = true, castsShadow = false },
            new BoxCollider { center = new(0, -0.5f, 0), size = new(Length, 1, 4.6f) },
        },
    };
}
