using Content.City.Buildings.Homes;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Homes;

/// <summary>They stand open as soon as the house is the hero's own.</summary>
static class Doors
{
    const float Height = HomeDoors.Height;

    /// <summary>Swings inwards.</summary>
    /// <param name="middle">Of the hole in the front.</param>
    public static SceneObject Wooden(float middle, float opened)
    {
        const float Width = HomeDoors.Width;
        return Leaf(Width, opened, Shapes.Combine(Box(Palette.Teal.Darker(0.15f), Width, Height, 0.07f, Width / 2),
            Box(Palette.Teal, Width - 0.3f, 0.8f, 0.1f, Width / 2, 1.2f), Box(Palette.Teal, Width - 0.3f, 0.8f, 0.1f, Width / 2, 0.2f),
            Box(Palette.Gold, 0.05f, 0.16f, 0.2f, Width - 0.12f, 1))).At(middle - Width / 2, 0.02f, 0.27f);
    }

    /// <summary>Leads whoever runs almost straight at the door into it, where he would climb the wall beside it.</summary>
    public static SceneObject Threshold(float middle)
    {
        const float Reach = 1.2f;
        return new SceneObject("Threshold")
        {
            Layer = Layers.IgnoreRaycast, Tag = Tags.NotClimb,
            Components =
            {
                new NavigationArea { isLeftOut = true },
                new BoxCollider
                {
                    center = new(0, Height / 2, -Reach / 2), size = new(HomeDoors.Width + 2 * Reach, Height, Reach), isTrigger = true
                },
            },
            Children = { Guide(-1), Guide(1) },
        }.At(middle, 0, 0);

        static SceneObject Guide(int side) => new SceneObject("Guide")
        {
            Layer = Layers.IgnoreRaycast,
            Components = { new BoxCollider { center = new(0, Height / 2, 0), size = new(Reach * 1.4f, Height, 0.04f) } },
        }.At(side * (HomeDoors.Width + Reach) / 2, 0, -Reach / 2, side * 45);
    }

    /// <summary>Two leaves that fold back against the wall outside, at the back of a house.</summary>
    public static SceneObject Glass(float middle, float width, float floor, float back)
    {
        const float Opened = 168;
        var leaf = width / 2;
        return new("Glass doors")
        {
            Children =
            {
                Leaf(leaf, -Opened, Pane(leaf)).At(middle - leaf, floor + 0.02f, back + 0.04f),
                Leaf(-leaf, Opened, Pane(-leaf)).At(middle + leaf, floor + 0.02f, back + 0.04f),
            },
        };
    }

    /// <summary>Upstairs, folds back against the wall on the terrace.</summary>
    public static SceneObject ToTerrace(StairHome plan)
    {
        var (from, to) = plan.TerraceDoor;
        return new SceneObject("Terrace door") { Children = { Leaf(to - from, 168, Pane(to - from)) } }
            .At(plan.TerraceLeft + 0.04f, plan.Floor + 0.02f, from, -90);
    }

    /// <param name="width">From the hinge; negative to the left.</param>
    static SceneObject Leaf(float width, float opened, Mesh mesh) => new("Door")
    {
        Components =
        {
            new HouseDoors { closedRotation = 0, openedRotation = opened }, new Body { isKinematic = true },
            // Open, it may stand before the hero.
            new MeshRenderer { mesh = mesh.Yielding() },
            new BoxCollider { center = new(width / 2, Height / 2, 0), size = new(MathF.Abs(width), Height, 0.1f) },
        },
    };

    /// <summary>So clean that one only sees its frame.</summary>
    static Mesh Pane(float width)
    {
        const float Bar = 0.07f;
        var (frame, side) = (Palette.Teal.Darker(0.2f), MathF.Sign(width) * Bar / 2);
        return Shapes.Combine(Box(frame, Bar, Height, 0.05f, side), Box(frame, Bar, Height, 0.05f, width - side),
            Box(frame, MathF.Abs(width), Bar, 0.05f, width / 2), Box(frame, MathF.Abs(width), Bar, 0.05f, width / 2, Height - Bar),
            Box(Palette.Gold, 0.03f, 0.3f, 0.1f, width - 3 * side, 0.95f));
    }
}
