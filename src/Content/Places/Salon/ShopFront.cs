/*
 * Closes the open side of the room with pillars, two windows, a lintel and a sliding door, all in
 * the plane z = Front. The widths are derived from the room and the door, so the parts meet
 * without gaps. The door is made of three things that work together: leaves that only move, a
 * trigger around them with the component that opens them, and a separate threshold with a
 * collider. Bright quads on the floor stand in for the sunlight.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>The side towards the street: two large windows with a glass door between them.</summary>
static class ShopFront
{
    const float Front = -SalonRoom.Depth / 2, DoorWidth = 2.4f, DoorHeight = 2.9f, Sill = 0.55f, Top = 3.4f, Post = 0.3f;

    /// <summary>
    /// (16 - 2.4) / 2 - 0.6 = 6.2. From the middle outwards come half the door to 1.2, a pillar to
    /// 1.5, the window to 7.7 and the outer pillar to 8, where the side wall begins.
    /// </summary>
    const float WindowWidth = (SalonRoom.Width - DoorWidth) / 2 - 2 * Post;

    static readonly Color frame = Palette.Teal.Darker(0.15f);

    static readonly Material glass = new()
    {
        Name = "Shop window",
        color = Palette.Haze with { A = 0.1f },
        gloss = 0.5f,
        blend = BlendMode.Transparent,
    };

    static readonly Material sunshine = new()
    {
        Name = "Sunshine",
        color = Palette.Butter.Lighter(0.55f) with { A = 0.42f },
        glow = 1,
        blend = BlendMode.Transparent,
    };

    public static SceneObject Build() => new SceneObject("Shop front")
    {
        Children =
        {
            Window().At(-(DoorWidth + WindowWidth) / 2 - Post, 0, Front),
            Window().At((DoorWidth + WindowWidth) / 2 + Post, 0, Front),
            Pillar().At(-DoorWidth / 2 - Post / 2, 0, Front), Pillar().At(DoorWidth / 2 + Post / 2, 0, Front),
            Pillar().At(-(SalonRoom.Width - Post) / 2, 0, Front), Pillar().At((SalonRoom.Width - Post) / 2, 0, Front),
            Lintel().At(0, Top, Front),
            Solid("Over the door", Box(frame, DoorWidth, Top - DoorHeight, 0.2f), new(DoorWidth, Top - DoorHeight, 0.2f))
                .At(0, DoorHeight, Front),
            Door(), Threshold(), Sunshine(),
        },
    }.Unshading();

    /// <summary>Bright fields on the floor, one behind each pane, drawn out the way the sun stands.</summary>
    static SceneObject Sunshine()
    {
        // Pane is a third of a window, as divided by the two bars in Window. Slant over Reach is
        // about 26 degrees, close to the sunYaw of 28 in SalonScene; the fields do not follow if
        // the sun is turned there.
        const float Pane = WindowWidth / 3, Reach = 3.1f, Slant = 1.5f;
        var builder = new MeshBuilder();
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var pane = -1; pane <= 1; pane++)
            {
                // For the leftmost pane this is -4.6 - 3.1 + 0.08 = -7.62. Its near edge then runs
                // from -7.32 to about -5.41, which is 0.16 less than a pane, so a dark strip
                // remains between neighbours like the shadow of a bar.
                var left = side * ((DoorWidth + WindowWidth) / 2 + Post) + (pane - 0.5f) * Pane + 0.08f;
                builder.Quad(new(left + 0.3f, 0, Front + 0.7f), new(left + 0.3f + Slant, 0, Front + 0.7f + Reach),
                    new(left + 0.14f + Slant + Pane, 0, Front + 0.7f + Reach), new(left + 0.14f + Pane, 0, Front + 0.7f));
            }
        // Raised by 0.02, because at the floor's own height the two surfaces would flicker through
        // each other.
        return new SceneObject("Sunshine")
        {
            Components = { new MeshRenderer { mesh = builder.Build("Sunshine"), material = sunshine, castsShadow = false } },
        }.At(0, 0.02f, 0);
    }

    /// <summary>
    /// Fills the 0.9 between the windows' top at 3.4 and the ceiling at 4.3, over the whole width.
    /// </summary>
    static SceneObject Lintel()
    {
        var size = new Vector3(SalonRoom.Width, SalonRoom.Height - Top, 0.3f);
        return Solid("Lintel", Box(Palette.Butter.Lighter(0.35f), size.X, size.Y, size.Z), size).Coated(SalonRoom.Bright);
    }

    /// <summary>
    /// The solid size covers the glass as well, up to Top. The sill's board is moved by 0.15 so
    /// that it reaches further into the room than into the street.
    /// </summary>
    static SceneObject Window() => Solid("Window", Shapes.Combine(
            Box(Palette.Rose, WindowWidth, Sill, 0.3f), Box(Palette.Chalk, WindowWidth, 0.08f, 0.7f, 0, Sill - 0.04f, 0.15f),
            Box(frame, 0.09f, Top - Sill, 0.12f, -WindowWidth / 6, Sill),
            Box(frame, 0.09f, Top - Sill, 0.12f, WindowWidth / 6, Sill),
            Box(frame, WindowWidth, 0.08f, 0.12f, 0, 2.85f)), new(WindowWidth, Top, 0.3f))
        .With(Pane(WindowWidth, Top - Sill).At(0, Sill, 0));

    /// <summary>
    /// An object of its own, as the glass needs a transparent material and must not cast a shadow,
    /// unlike the frame around it.
    /// </summary>
    static SceneObject Pane(float width, float height) => new("Pane")
    {
        Components =
        {
            new MeshRenderer { mesh = Box(Color.White, width, height, 0.02f), material = glass, castsShadow = false },
        },
    };

    static SceneObject Pillar() => Solid("Pillar", Box(frame, Post, Top, 0.34f), new(Post, Top, 0.34f));

    static SceneObject Door()
    {
        // Both leaves are made first because AutomaticDoor needs their transforms, and the same
        // two objects must then become the door's children. Each slides 1.1, so 0.1 of its width
        // of 1.2 stays in view. The trigger reaches 1.8 to either side of the door and is on
        // IgnoreRaycast so that it does not catch rays.
        var (left, right) = (Leaf().At(-DoorWidth / 4, 0, 0), Leaf().At(DoorWidth / 4, 0, 0));
        return new SceneObject("Door")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { center = new(0, 1, 0), size = new(DoorWidth, 2, 3.6f), isTrigger = true },
                new AutomaticDoor { left = left.Transform, right = right.Transform, way = DoorWidth / 2 - 0.1f },
                new AudioSource
                {
                    clip = Resources.Load<AudioClip>("Sounds/Salon/DoorBell"),
                    spatialBlend = 1, minDistance = 3, maxDistance = 25,
                },
            },
            Children = { left, right },
        }.At(0, 0, Front);
    }

    /// <summary>
    /// Has no collider: an open or closed leaf blocks nobody, and holding the player back is left
    /// to Threshold.
    /// </summary>
    static SceneObject Leaf()
    {
        const float Width = DoorWidth / 2;
        return new("Leaf")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(
                        Box(frame, Width, 0.14f, 0.06f), Box(frame, Width, 0.1f, 0.06f, 0, DoorHeight - 0.1f),
                        Box(frame, 0.07f, DoorHeight, 0.06f, 0.035f - Width / 2),
                        Box(frame, 0.07f, DoorHeight, 0.06f, Width / 2 - 0.035f)),
                },
            },
            Children = { Pane(Width, DoorHeight) },
        };
    }

    /// <summary>
    /// Keeps the player inside, who leaves by the mat. Being a body it is no wall for those who find their way in from the
    /// street.
    /// </summary>
    static SceneObject Threshold() => new SceneObject("Threshold")
    {
        Components =
        {
            new Body { isKinematic = true },
            new BoxCollider { center = new(0, DoorHeight / 2, 0), size = new(DoorWidth, DoorHeight, 0.2f) },
        },
    }.At(0, 0, Front);
}
