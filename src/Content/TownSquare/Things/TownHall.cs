/*
 * Joins a house front, a tower behind it and a clock into a single mesh, and adds a box collider
 * for the front. Parts of the tower are placed relative to its height, so the clock, cornice and
 * roof follow when that changes.
 */
using Content.Houses;
using static Content.Things.Placing;

namespace Content.TownSquare.Things;

/// <summary>A tall front with a clock tower. It stands like the houses: at z 0, looking towards -z.</summary>
static class TownHall
{
    const float Width = 10, TowerHeight = 15;

    /// <summary>
    /// The tower is 3.4 deep, so moved back by 2.2 its front lies at z 0.5. The box ends just
    /// before it, at 0.45.
    /// </summary>
    public static SceneObject Build() => Scenery("Town hall", Shapes.Combine(
        TerracedHouse.HouseMesh(Width, 3, Palette.Sand.Lighter(0.2f), Palette.Red.Darker(0.25f)), Tower().Moved(0, 0, 2.2f)))
        .With(new BoxCollider { center = new(0, 7, 0.2f), size = new(Width, 14, 0.5f) });

    static Mesh Tower() => Shapes.Combine(
        Shapes.Block(3.4f, TowerHeight, 3.4f, 0.06f).Standing().Graded(Palette.Sand.Darker(0.05f), Palette.Sand.Lighter(0.25f)),
        Shapes.Block(3.9f, 0.35f, 3.9f, 0.08f).Moved(0, TowerHeight, 0).Tinted(Palette.Chalk),
        Shapes.Block(2.6f, 1.6f, 2.6f, 0.06f).Standing().Moved(0, TowerHeight, 0).Tinted(Palette.Chalk),
        Shapes.Cone(2.3f, 3.4f, 4).Turned(yaw: 45).Moved(0, TowerHeight + 3.3f, 0).Tinted(Palette.Teal.Darker(0.1f)),
        Shapes.Sphere(0.22f, 8).Moved(0, TowerHeight + 5.1f, 0).Tinted(Palette.Gold),
        Clock().Moved(0, TowerHeight - 1.8f, -1.7f));

    /// <summary>Ten past ten, as on every picture of a clock.</summary>
    static Mesh Clock()
    {
        var parts = new List<Mesh>
        {
            Shapes.Cylinder(1.3f, 0.12f, 24).Turned(pitch: 90).Tinted(Palette.Gold),
            Shapes.Cylinder(1.15f, 0.16f, 24).Turned(pitch: 90).Tinted(Palette.Chalk),
            Hand(0.6f, 0.12f, -55), Hand(0.95f, 0.08f, 60),
        };
        // Each mark is moved out first and then turned about the middle; the other way round they
        // would all sit at the top. Every third one is longer.
        for (var hour = 0; hour < 12; hour++)
            parts.Add(Shapes.Box(0.07f, hour % 3 == 0 ? 0.26f : 0.14f, 0.02f)
                .Moved(0, 0.95f, -0.09f).Turned(roll: hour * 30).Tinted(Palette.Ink));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// Moved up by half its length, the hand turns about its lower end. Degrees count clockwise
    /// from twelve: 60 is ten minutes, and -55 equals 305, ten hours of 30 plus 5 for the ten
    /// minutes.
    /// </summary>
    static Mesh Hand(float length, float width, float degrees) =>
        Shapes.Box(width, length, 0.02f).Moved(0, length / 2, -0.1f).Turned(roll: -degrees).Tinted(Palette.Ink);
}
