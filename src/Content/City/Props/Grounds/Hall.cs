/*
 * Builds the round fight hall with its main porch towards -x and a side door in the south and the
 * north. Most round parts are profiles of radius and height turned about the upright axis, and
 * parts that repeat are modelled once and copied with Ring. Build joins the meshes with simpler
 * colliders, an occluder and lit signs. The static meshes use one another, so dome must stay above
 * roof, and roof and sideDoors above walls.
 */
using Content.City.Props.Street;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Grounds;

/// <summary>The round hall in which people come to see fights. Its entrance looks towards -x.</summary>
static class Hall
{
    public const float Radius = 28, Height = 13;

    /// <summary>
    /// Shared by walls, roof, glass and drum, so their edges line up. Ribs halves it, so it should
    /// stay even.
    /// </summary>
    const int Sides = 28;

    /// <summary>Of the blocks in the south and the north that hold the side doors.</summary>
    const float DoorWidth = 8, DoorHeight = 3.7f, DoorDepth = 1.5f;

    public static SceneObject Build()
    {
        // The occluder's square is 1.4 radii wide, so its corners lie 19.6 × 1.41 = 27.7 from the
        // centre, within the wall at 28. One box through the whole hall serves both side doors: it
        // is 57.5 long and ends at 28.75, just past the door blocks at 28.7. The porch box ends at
        // 9.5, the top of its red roof. The posts are added after Climbable, since nobody is meant
        // to climb them.
        var hall = Scenery("Ring hall", walls).With(new MeshRenderer { mesh = glass, material = Palette.Glass, isStatic = true })
            .With(new MeshRenderer { mesh = lights, material = Palette.LampLight, isStatic = true, castsShadow = false })
            .With(new MeshCollider { mesh = drum, convex = true }).With(new MeshCollider { mesh = roof, convex = true })
            .With(new Occluder { center = new(0, Height / 2, 0), size = new(Radius * 1.4f, Height, Radius * 1.4f) })
            .With(new BoxCollider { center = new(-Radius - 2, 4.75f, 0), size = new(8, 9.5f, 20) })
            .With(new BoxCollider { center = new(0, DoorHeight / 2, 0), size = new(DoorWidth, DoorHeight, 2 * Radius + DoorDepth) })
            .With(new BoxCollider { center = new(-Radius - 6.15f, 11.45f, 0), size = new(0.5f, 4.5f, 17) }).Climbable()
            .With(Shaped("Posts", posts));
        // Modelled for the south, where panels face -z unturned; a half turn below gives the
        // northern pair. Each panel sits slightly in front of its surface, the lower one 0.05
        // before the canopy.
        var sideDoor = Shapes.Combine(
            Boards.Panel("RING HALL", 3).Moved(0, 8.6f, -Radius - 0.45f),
            Boards.Panel("FIGHTS", 1).Moved(0, 3.7f, -Radius - 2.55f));
        return hall.Showing(Shapes.Combine(
            Boards.Panel("RING HALL", 4).Turned(yaw: 90).Moved(-Radius - 6.35f, 9.4f, 0),
            Boards.Panel("FIGHTS", 2.4f).Turned(yaw: 90).Moved(-Radius - 6.1f, 5.6f, 0),
            sideDoor, sideDoor.Turned(yaw: 180)), lit: true);
    }

    /// <summary>From its top to the wall.</summary>
    static readonly Vector2[] dome =
        [new(0, Height + 7.5f), new(9, Height + 6.8f), new(18, Height + 4.4f), new(Radius - 1, Height)];

    /// <summary>Up to the top of the red ledge.</summary>
    static readonly Mesh drum =
        Shapes.Lathe([new(0, Height + 0.8f), new(Radius, Height + 0.8f), new(Radius, 4.9f), new(Radius + 0.4f, 0)], Sides);

    /// <summary>
    /// Serves both as the collider and, coloured, as the visible roof in walls. The profile grows
    /// steeper from the top outwards, so its convex collider follows the surface; a dip in dome
    /// would be bridged over.
    /// </summary>
    static readonly Mesh roof = Shapes.Lathe(dome, Sides, 20);

    /// <summary>One in the south and one in the north, under a canopy.</summary>
    static readonly Mesh sideDoors = Shapes.Combine(
        Box(Palette.Ink, DoorWidth, DoorHeight, DoorDepth - 0.1f, 0, 0, -Radius),
        Box(Palette.Red, 8.6f, 1.1f, 2.4f, 0, 3.65f, -Radius - 1.3f)).Ring(2);

    /// <summary>Under the edges of the canopies. Nobody climbs them.</summary>
    static readonly Mesh posts = Shapes.Combine(
        Shapes.Combine(Box(Palette.Red, 0.25f, 3.7f, 0.25f), FirmPost.Foot()).Row(2, 8).Moved(-4, 0, -Radius - 2.2f).Ring(2),
        Shapes.Combine(Box(Palette.Red, 0.35f, 4.8f, 0.35f), FirmPost.Foot()).Row(4, 0, 0, 5).Moved(-Radius - 9.8f, 0, -7.5f));

    /// <summary>
    /// The first profile runs from the top down and steps back by 0.6 between the heights 8 and
    /// 4.9, which makes the groove for the band of windows in glass. The porch and its sign repeat
    /// the measures of the box colliders in Build.
    /// </summary>
    static readonly Mesh walls = Shapes.Combine(
        sideDoors,
        Shapes.Lathe(
            [new(Radius, Height), new(Radius, 8), new(Radius - 0.6f, 7.9f), new(Radius - 0.6f, 5),
             new(Radius, 4.9f), new(Radius + 0.4f, 0)], Sides)
            .Graded(Palette.Plaster.Darker(0.18f), Palette.Chalk),
        Shapes.Lathe(
            [new(Radius - 1, Height + 0.8f), new(Radius + 1, Height + 0.8f), new(Radius + 1.2f, Height - 0.6f),
             new(Radius, Height - 0.8f)], Sides)
            .Tinted(Palette.Red).Vanishing(),
        roof.Graded(Palette.Steel.Darker(0.1f), Palette.Steel.Lighter(0.2f)), Ribs(),
        Post(Palette.Red, 2.4f, 1.6f, 0, Height + 7.2f, sides: 12, top: 1.8f), Post(Palette.Steel, 0.12f, 7, 0, Height + 8.5f),
        Shapes.Extrusion([new(0, 0), new(0, 2), new(3.4f, 1)], 0.06f).Moved(0.1f, Height + 13.4f, 0).Tinted(Palette.Yellow),
        Box(Palette.Red.Darker(0.1f), 0.9f, 12.5f, 0.7f, Radius + 0.2f).Ring(14),
        Box(Palette.Ink, 8, 9, 20, -Radius - 2), Box(Palette.Red, 9, 0.7f, 21, -Radius - 2, 8.8f).Vanishing(),
        Box(Palette.Ink, 0.3f, 4.5f, 17, -Radius - 6.1f, 9.2f), Box(Palette.Red, 4.5f, 0.3f, 16, -Radius - 8, 4.8f));

    /// <summary>
    /// The band stands at Radius - 0.5, which is 0.1 in front of the back of the groove and half a
    /// unit behind the wall's face. The panes of the doors are centred in their rows: four at a
    /// spacing of 4.6 run from -6.9 to 6.9.
    /// </summary>
    static readonly Mesh glass = Shapes.Combine(
        Shapes.Lathe([new(Radius - 0.5f, 8), new(Radius - 0.5f, 4.9f)], Sides),
        Box(Color.White, 3.4f, 3, 0.1f).Row(2, 3.8f).Moved(-1.9f, 0.3f, -Radius - 0.71f).Ring(2),
        Box(Color.White, 0.1f, 3.6f, 3.4f).Row(4, 0, 0, 4.6f).Moved(-Radius - 6.02f, 0.3f, -6.9f));

    /// <summary>
    /// The ring of 40 hangs round the red ledge. The rows follow the front edge of the porch canopy
    /// and the lower and upper edges of the sign, whose board goes from 9.2 to 13.7, so they move
    /// with those boxes.
    /// </summary>
    static readonly Mesh lights = Shapes.Combine(
        Shapes.Sphere(0.28f, 5).Moved(-Radius - 1.25f, Height + 0.1f, 0).Ring(40),
        Shapes.Box(0.25f, 0.25f, 0.25f).Row(17, 0, 0, 0.95f).Moved(-Radius - 10.3f, 4.95f, -7.6f),
        Shapes.Box(0.2f, 0.3f, 0.3f).Row(18, 0, 0, 1).Moved(-Radius - 6.3f, 9.1f, -8.5f),
        Shapes.Box(0.2f, 0.3f, 0.3f).Row(18, 0, 0, 1).Moved(-Radius - 6.3f, 13.7f, -8.5f));

    /// <summary>Over every second edge of the dome, flat enough to walk over.</summary>
    static Mesh Ribs()
    {
        var rib = new MeshBuilder();
        // Starts at 1 because each beam joins a point to the one before it: four points in dome
        // give three beams.
        for (var i = 1; i < dome.Length; i++)
            rib.Add(Beam(Palette.Slate, new(dome[i - 1], 0), new(dome[i], 0), 0.4f));
        // Lowered by 0.12, so that most of the beam's upper half sinks into the roof and only a
        // low ridge is left to step over.
        return rib.Build("Rib").Moved(0, -0.12f, 0).Ring(Sides / 2);
    }
}
