/*
 * Builds the pickups that templates name, all through one method that gives them the same trigger,
 * floating look and halo. A template method chooses the tag, the item component with its data, the
 * mesh and the colour of the halo. The meshes are static, made once from small tinted boxes and
 * posts around the origin, and Pickup lifts them to their height. The helpers at the end make
 * parts that a mesh needs more than once.
 */
using Content.Effects;
using static Content.Things.Crafting;

namespace Content.Things.Pickups;

/// <summary>What the hero takes up by walking over it. All float and shine a little, each in the colour of what it gives.</summary>
static class Pickups
{
    /// <summary>Metres from which the hero gets it, even if somebody stands on it.</summary>
    const float Reach = 1.1f;

    [Template("Pickups/Money")]
    static SceneObject Money() => Pickup("Money", Tags.Money, new CollectableMoney { value = 50 }, money, Palette.Green);

    /// <summary>
    /// The item carries no data of its own, here as for the armour: tag, name and looks are all
    /// that tell the two apart.
    /// </summary>
    [Template("Pickups/HealBox")]
    static SceneObject HealBox() => Pickup("Heal box", Tags.HealBox, new CollectableItem(), healBox, Palette.Red);

    [Template("Pickups/Armor")]
    static SceneObject Armor() => Pickup("Armour", Tags.Armor, new CollectableItem(), vest, Palette.Blue);

    [Template("Pickups/Ammo")]
    static SceneObject Ammo() => Pickup("Ammunition", Tags.GunLoad,
        new CollectableGunLoad { gunLoad = new(GunType.Pistol, 12, 24) }, ammunition, Palette.Orange);

    /// <summary>Of a newspaper that isn't printed yet.</summary>
    [Template("Pickups/Page")]
    static SceneObject Page() => Pickup("Page", Tags.CollectableItem, new() { nameID = 320970 }, page, Palette.Yellow);

    /// <summary>Whoever is wanted on it: all that shows is a dark figure.</summary>
    [Template("Pickups/Poster")]
    static SceneObject Poster() => Pickup("Poster", Tags.CollectableItem, new() { nameID = 320971 }, poster, Palette.Red);

    /// <summary>
    /// Page, poster, parcel and ember share one tag, so nameID has to differ between them.
    /// </summary>
    [Template("Pickups/Parcel")]
    static SceneObject Parcel() => Pickup("Parcel", Tags.CollectableItem, new() { nameID = 320972 }, parcel, Palette.Terracotta);

    /// <summary>A splinter of the comet after which the bay is named.</summary>
    [Template("Pickups/Ember")]
    static SceneObject Ember() => Pickup("Ember", Tags.CollectableItem, new() { nameID = 320973 }, ember, Palette.Teal);

    /// <summary>
    /// The item and the trigger sit on the root, the mesh and its bobbing on a child, so that
    /// moving the look doesn't move the trigger. The sphere's middle is 0.7 above the ground, so
    /// its reach of 1.1 shrinks to about 0.85 at ground level.
    /// </summary>
    static SceneObject Pickup(string name, string tag, CollectableItem item, Mesh mesh, Color light)
    {
        // Set here for every pickup, so a value that a template method gave its item would be
        // lost.
        item.autoDestroyTime = 0;
        return new(name)
        {
            // Whoever shoots over it hits what he aims at.
            Tag = tag, Layer = Layers.IgnoreRaycast,
            Components = { item, new SphereCollider { isTrigger = true, center = new(0, 0.7f, 0), radius = Reach } },
            Children =
            {
                new SceneObject("Look")
                {
                    Transform = { LocalPosition = new(0, 0.65f, 0) },
                    Components = { new MeshRenderer { mesh = mesh, material = bright }, new Bobbing { height = 0.09f } },
                },
                WayMarkers.Halo(light),
            },
        };
    }

    /// <summary>
    /// Shared by all pickups: a change shows on each of them. The colours come from the meshes.
    /// </summary>
    static readonly Material bright = new() { Name = "Pickup", glow = 0.25f };

    /// <summary>
    /// The notes are 0.024 thick and 0.035 apart, which leaves gaps that make them look like a
    /// stack. The paper band is centred on the stack and a little larger, so it wraps it. Scaling
    /// and tilting come last and take the whole bundle.
    /// </summary>
    static readonly Mesh money = Shapes.Combine(
        Note(0), Note(0.035f), Note(0.07f), Note(0.105f),
        Shapes.Box(0.09f, 0.15f, 0.235f).Moved(0, 0.052f, 0).Tinted(Palette.Chalk)).Scaled(1.5f).Turned(pitch: 68);

    /// <summary>
    /// The box is 0.26 deep, so its faces lie at 0.13 either way. A cross 0.01 thick at 0.135 rests
    /// exactly on a face; change the depth and both crosses must move.
    /// </summary>
    static readonly Mesh healBox = Shapes.Combine(
        Shapes.Block(0.5f, 0.36f, 0.26f, 0.03f).Tinted(Palette.Chalk), Box(Palette.Slate, 0.18f, 0.05f, 0.05f, 0, 0.2f),
        Cross(0.135f), Cross(-0.135f));

    /// <summary>
    /// The shoulder pieces start at 0.18, below the body's upper edge at 0.21, so that no gap opens
    /// between them.
    /// </summary>
    static readonly Mesh vest = Shapes.Combine(
        Shapes.Block(0.42f, 0.42f, 0.2f, 0.05f).Tinted(Palette.Blue.Darker(0.25f)),
        Box(Palette.Blue.Darker(0.35f), 0.11f, 0.16f, 0.17f, -0.13f, 0.18f),
        Box(Palette.Blue.Darker(0.35f), 0.11f, 0.16f, 0.17f, 0.13f, 0.18f),
        Plate(0.105f), Plate(-0.105f));

    /// <summary>
    /// The yellow band is slightly wider and deeper than the box; with equal sizes their faces
    /// would coincide and flicker.
    /// </summary>
    static readonly Mesh ammunition = Shapes.Combine(
        Shapes.Block(0.46f, 0.24f, 0.28f, 0.02f).Tinted(Palette.Pine.Darker(0.2f)),
        Box(Palette.Yellow, 0.47f, 0.05f, 0.285f, 0, -0.03f), Round(-0.13f), Round(-0.045f), Round(0.045f), Round(0.13f));

    /// <summary>
    /// In this Box the last number is the lower edge, not the middle: paper 0.56 high from -0.28 is
    /// centred. The print is thicker than the paper and so shows on both sides.
    /// </summary>
    static readonly Mesh page = Shapes.Combine(
        Box(Palette.Chalk, 0.42f, 0.56f, 0.015f, 0, -0.28f), Box(Palette.Ink, 0.34f, 0.07f, 0.02f, 0, 0.17f),
        Box(Palette.Slate, 0.15f, 0.2f, 0.02f, -0.09f, -0.08f), Box(Palette.Haze.Darker(0.3f), 0.15f, 0.3f, 0.02f, 0.1f, -0.18f));

    /// <summary>
    /// The dark boxes overlap at equal thickness, which can't be seen because they share one
    /// colour.
    /// </summary>
    static readonly Mesh poster = Shapes.Combine(
        Box(Palette.Butter, 0.72f, 1, 0.015f, 0, -0.5f), Box(Palette.Red, 0.6f, 0.15f, 0.02f, 0, 0.3f),
        Box(Palette.Ink, 0.2f, 0.32f, 0.02f, 0, -0.06f), Box(Palette.Ink, 0.29f, 0.2f, 0.02f, 0, 0),
        Box(Palette.Ink, 0.15f, 0.06f, 0.02f, 0, -0.11f), Box(Palette.Ink, 0.38f, 0.05f, 0.02f, 0, -0.15f),
        Box(Palette.Ink, 0.54f, 0.18f, 0.02f, 0, -0.33f), Box(Palette.Ink, 0.5f, 0.05f, 0.02f, 0, -0.43f));

    static readonly Mesh parcel = Shapes.Combine(
        Shapes.Block(0.44f, 0.3f, 0.34f, 0.02f).Tinted(Palette.Terracotta.Lighter(0.2f)),
        Shapes.Box(0.45f, 0.305f, 0.05f).Tinted(Palette.Chalk),
        Shapes.Box(0.05f, 0.305f, 0.35f).Tinted(Palette.Chalk));

    /// <summary>
    /// The bars have half lengths of 0.25 and 0.26, just enough to pierce the sphere of radius
    /// 0.24.
    /// </summary>
    static readonly Mesh ember = Shapes.Combine(
        Shapes.Sphere(0.24f, 5).Tinted(Palette.Teal.Lighter(0.3f)),
        Shapes.Box(0.5f, 0.1f, 0.14f).Turned(yaw: 40, pitch: 30).Tinted(Palette.Teal),
        Shapes.Box(0.1f, 0.52f, 0.12f).Turned(yaw: 10, pitch: 20).Tinted(Palette.Mint));

    static Mesh Note(float y) => Shapes.Box(0.4f, 0.024f, 0.2f).Moved(0, y, 0).Tinted(Palette.Green.Lighter(0.1f));

    static Mesh Cross(float z) => Shapes.Combine(
        Shapes.Box(0.2f, 0.065f, 0.01f).Moved(0, 0, z).Tinted(Palette.Red),
        Shapes.Box(0.065f, 0.2f, 0.01f).Moved(0, 0, z).Tinted(Palette.Red));

    static Mesh Plate(float z) => Shapes.Box(0.27f, 0.24f, 0.02f).Moved(0, -0.02f, z).Tinted(Palette.Steel);

    /// <summary>
    /// The case runs from 0.1 to 0.26, where the pointed tip begins. Its foot is sunk 0.02 into the
    /// box, whose top is at 0.12.
    /// </summary>
    static Mesh Round(float x) => Shapes.Combine(
        Post(Palette.Gold, 0.03f, 0.16f, x, 0.1f), Post(Palette.Terracotta, 0.03f, 0.07f, x, 0.26f, top: 0));
}
