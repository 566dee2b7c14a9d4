/*
 * Builds small things out of simple shapes and ties each to a bone. The helper Held makes the
 * object with its mesh and notes the bone; then the thing gets its pose in the space of that bone,
 * unless, like the helmet, it has its offsets in the mesh already. The three bags differ in colour
 * only and share ShoulderBag, which adds a strap and tells the Held component about it.
 * PlayedGuitar is Guitar with a sound.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Bystanders;

/// <summary>What people in the streets hold and wear for a while, placed on the bone that carries it.</summary>
static class Belongings
{
    /// <summary>The screen looks along z, which is to the face of somebody who bends his arm.</summary>
    [Template("Belongings/Phone")]
    static SceneObject Phone() => Held("Phone", HumanBone.RightHand, Shapes.Combine(
        Shapes.Block(0.078f, 0.155f, 0.012f, 0.006f).Tinted(Palette.Ink),
        Shapes.Block(0.068f, 0.14f, 0.004f, 0.002f).Moved(0, 0, 0.006f).Tinted(Palette.Haze.Lighter(0.3f)))).At(-0.02f, -0.1f, 0.02f);

    /// <summary>
    /// Hangs on the chest and not on a hand, 0.4 in front of it, so it does not swing with the
    /// arms.
    /// </summary>
    [Template("Belongings/Newspaper")]
    static SceneObject Newspaper() => Held("Newspaper", HumanBone.Chest, Shapes.Combine(Page(-1), Page(1))).Leaning(-0.02f, 0.4f, 28);

    [Template("Belongings/Crumbs")]
    static SceneObject Crumbs() => Held("Bag of crumbs", HumanBone.LeftHand,
        Shapes.Block(0.13f, 0.17f, 0.09f, 0.02f).Turned(pitch: 80).Tinted(Palette.Sand.Darker(0.15f))).At(0.02f, -0.1f, 0.03f);

    /// <summary>Held upside down as long as the arm hangs.</summary>
    [Template("Belongings/Camera")]
    static SceneObject Camera() => Held("Camera", HumanBone.RightHand, Shapes.Combine(
        Shapes.Block(0.15f, 0.1f, 0.07f, 0.01f).Tinted(Palette.Ink),
        Shapes.Block(0.06f, 0.03f, 0.05f, 0.008f).Moved(0, 0.06f, 0).Tinted(Palette.Slate),
        Shapes.Cylinder(0.04f, 0.09f, 10).Turned(pitch: 90).Moved(0, 0, 0.07f).Tinted(Palette.Slate),
        Shapes.Cylinder(0.032f, 0.004f, 10).Turned(pitch: 90).Moved(0, 0, 0.118f).Tinted(Palette.Haze)).Turned(pitch: 180))
            .At(-0.07f, -0.06f, -0.04f);

    /// <summary>
    /// The hand grips at zero. The stick is 1.22 long about -0.24, so it reaches from 0.37 above
    /// the hand down to -0.85, the middle of the head. The bristles start at -0.87, inside the
    /// head, which leaves no gap.
    /// </summary>
    [Template("Belongings/Broom")]
    static SceneObject Broom() => Held("Broom", HumanBone.RightHand, Shapes.Combine(
        Shapes.Cylinder(0.016f, 1.22f, 6).Moved(0, -0.24f, 0).Tinted(Palette.Wood),
        Shapes.Block(0.42f, 0.06f, 0.09f, 0.01f).Moved(0, -0.85f, 0).Tinted(Palette.Red),
        Shapes.Block(0.4f, 0.12f, 0.07f, 0.01f).Moved(0, -0.93f, 0).Tinted(Palette.Sand))).Turned(0, -0.06f, 0, 52);

    /// <summary>
    /// The sleeve must stay wider than the cup: where it ends, at 0.075, the cup has widened to
    /// about 0.038, and the sleeve is 0.041. The lid sits at 0.11, the height of the cup.
    /// </summary>
    [Template("Belongings/Cup")]
    static SceneObject Cup() => Held("Cup", HumanBone.RightHand, Shapes.Combine(
        Post(Palette.Chalk, 0.03f, 0.11f, sides: 8, top: 0.042f), Post(Palette.Brick, 0.045f, 0.015f, 0, 0.11f, sides: 8),
        Post(Palette.Brick, 0.04f, 0.04f, 0, 0.035f, sides: 8, top: 0.041f)).Turned(pitch: 90)).At(-0.03f, -0.09f, -0.03f);

    /// <summary>Fits over any hair.</summary>
    [Template("Belongings/Helmet")]
    static SceneObject Helmet() => Held("Helmet", HumanBone.Head, Shapes.Combine(
        Shapes.Lathe([new(0, 0.152f), new(0.09f, 0.138f), new(0.154f, 0.09f), new(0.174f, 0)], 12).Scaled(1, 1, 1.08f).Moved(0, 0.155f, 0)
            .Tinted(Palette.Yellow),
        Post(Palette.Yellow.Darker(0.1f), 0.195f, 0.014f, 0, 0.145f, 0.025f, 12),
        Box(Palette.Yellow.Darker(0.12f), 0.03f, 0.02f, 0.2f, 0, 0.29f)));

    [Template("Belongings/Guitar")]
    public static SceneObject Guitar()
    {
        var guitar = Held("Guitar", HumanBone.Chest, Strings());
        // Set directly, since Turned below knows only a pitch and the guitar leans about three
        // axes.
        guitar.Transform.SetLocalPose(new(0.03f, -0.13f, 0.2f), Maths.Euler(-8, 18, -22));
        return guitar;
    }

    /// <summary>Is heard as long as somebody has it.</summary>
    [Template("Belongings/PlayedGuitar")]
    static SceneObject PlayedGuitar() => Guitar().With(new AudioSource
    {
        clip = Resources.Load<AudioClip>("Sounds/Music/StreetGuitar"), loop = true, playOnEnable = true, spatialBlend = 1, minDistance = 3,
        maxDistance = 32,
        volume = 0.8f,
    });

    /// <summary>
    /// Citizens puts the paths of the three bags together from a list of names, so a new name here
    /// is needed there too.
    /// </summary>
    [Template("Belongings/RedBag")]
    static SceneObject RedBag() => ShoulderBag(Palette.Red.Darker(0.1f));

    [Template("Belongings/BrownBag")]
    static SceneObject BrownBag() => ShoulderBag(Palette.Bark);

    [Template("Belongings/TealBag")]
    static SceneObject TealBag() => ShoulderBag(Palette.Teal.Darker(0.2f));

    /// <summary>Hangs at the left hip, on a strap over the right shoulder.</summary>
    static SceneObject ShoulderBag(Color color)
    {
        // The flap is a little larger than the bag in width and depth, so their faces do not
        // coincide. The clasp sits on the side of negative x, away from the body.
        var bag = Held("Bag", HumanBone.Chest, Shapes.Combine(
            Shapes.Block(0.1f, 0.22f, 0.3f, 0.03f).Tinted(color),
            Shapes.Block(0.112f, 0.1f, 0.31f, 0.03f).Moved(0, 0.07f, 0).Tinted(color.Darker(0.15f)),
            Shapes.Block(0.02f, 0.03f, 0.04f, 0.005f).Moved(-0.06f, 0.03f, 0).Tinted(Palette.Gold)));
        bag.Transform.SetLocalPose(new(-0.23f, -0.36f, 0.01f), Quaternion.Identity);
        // An object of its own, not part of the bag's mesh, because Held is given its transform
        // below. As a child it keeps to the space of the bag.
        var strap = new SceneObject("Strap")
        {
            Components = { new MeshRenderer { mesh = Shapes.Combine(Strap(color, 1), Strap(color, -1)) } },
        };
        bag.Children.Add(strap);
        var held = bag.Find<Held>()!;
        (held.inHand, held.strap) = (new(0, -0.3f, 0), strap.Transform);
        return bag;
    }

    /// <summary>From the bag around one side of the body and up to the shoulder.</summary>
    static Mesh Strap(Color color, int side)
    {
        // Points in the space of the bag. The first lies inside the bag, which hides the end. The
        // last has no z, so both halves meet there: with the place of the bag added it is 0.1 to
        // the right of the chest and 0.24 above it.
        Vector3[] way = [new(0.02f, 0.08f, 0.14f * side), new(0.18f, 0.34f, 0.145f * side), new(0.29f, 0.49f, 0.125f * side),
            new(0.33f, 0.6f, 0)];
        // Pairs each point with the next: four points give three beams.
        return Shapes.Combine([.. way.Zip(way.Skip(1), (from, to) => Beam(color.Darker(0.25f), from, to, 0.022f))]);
    }

    static SceneObject Held(string name, HumanBone on, Mesh mesh) =>
        new(name) { Components = { new Held { on = on }, new MeshRenderer { mesh = mesh } } };

    /// <summary>
    /// Replaces the whole pose, so an earlier place is lost. Meshes have a Turned of their own,
    /// which changes the shape instead.
    /// </summary>
    static SceneObject Turned(this SceneObject thing, float x, float y, float z, float pitch)
    {
        thing.Transform.SetLocalPose(new(x, y, z), Maths.Euler(pitch, 0));
        return thing;
    }

    static SceneObject Leaning(this SceneObject thing, float y, float z, float pitch) => thing.Turned(0, y, z, pitch);

    /// <summary>Half a newspaper, with a picture and columns on both sides.</summary>
    static Mesh Page(int side)
    {
        // Print is thicker than the sheet, 0.008 or 0.009 against 0.006, and so shows on both
        // faces.
        var page = Shapes.Combine(
            Shapes.Block(0.3f, 0.42f, 0.006f, 0.002f).Tinted(Palette.Chalk),
            Shapes.Block(0.24f, 0.03f, 0.009f, 0.001f).Moved(0, 0.165f, 0).Tinted(Palette.Ink),
            Shapes.Block(0.12f, 0.12f, 0.009f, 0.001f).Moved(0.05f, 0.07f, 0).Tinted(Palette.Slate),
            Shapes.Block(0.1f, 0.3f, 0.008f, 0.001f).Moved(-0.08f, -0.03f, 0).Tinted(Palette.Concrete),
            Shapes.Block(0.12f, 0.15f, 0.008f, 0.001f).Moved(0.05f, -0.1f, 0).Tinted(Palette.Concrete));
        // Moved by half its width first, so that the inner edge lies on the axis and the page
        // turns about the fold. 198 is 180 + 18: the other half points the opposite way but leans
        // to the same side as the one at -18.
        return page.Moved(0.15f, 0, 0).Turned(yaw: side > 0 ? -18 : 198);
    }

    /// <summary>The neck points to the left of whoever plays it, the strings away.</summary>
    static Mesh Strings()
    {
        Mesh Disc(float radius, float depth, float x, Color color) =>
            Shapes.Cylinder(radius, depth, 18).Turned(pitch: 90).Moved(x, 0, 0).Tinted(color);

        // Each layer is slightly deeper and narrower than the one below, 0.1, 0.104 and 0.108, so
        // a rim of the lower one stays in sight.
        var parts = new List<Mesh>
        {
            Disc(0.19f, 0.1f, 0.12f, Palette.Terracotta), Disc(0.145f, 0.1f, -0.1f, Palette.Terracotta),
            Disc(0.175f, 0.104f, 0.12f, Palette.Wood.Lighter(0.15f)), Disc(0.13f, 0.104f, -0.1f, Palette.Wood.Lighter(0.15f)),
            Disc(0.05f, 0.108f, -0.03f, Palette.Ink),
            Shapes.Block(0.03f, 0.13f, 0.02f, 0.005f).Moved(0.17f, 0, 0.055f).Tinted(Palette.DarkWood),
            Shapes.Block(0.5f, 0.05f, 0.035f, 0.01f).Moved(-0.44f, 0, 0.045f).Tinted(Palette.DarkWood),
            Shapes.Block(0.14f, 0.075f, 0.025f, 0.01f).Moved(-0.74f, 0, 0.04f).Tinted(Palette.Bark),
        };
        // Three strings, 0.012 apart. They run from -0.7 on the head to 0.18 at the bridge, and
        // their underside at 0.064 just clears the neck, which ends at 0.0625.
        for (var wire = -1; wire <= 1; wire++)
            parts.Add(Shapes.Box(0.88f, 0.004f, 0.004f).Moved(-0.26f, wire * 0.012f, 0.066f).Tinted(Palette.Chalk));
        return Shapes.Combine([.. parts]);
    }
}
