/*
 * Builds the mesh of a bare skeleton from simple solids. Build makes a small mesh for each bone,
 * measured from that bone's joint, and hands it to a SkinBuilder, which joins them all under one
 * name. Skeletons.Body hangs the result on the bones of a HumanSkeleton, so lengths and offsets
 * here have to suit its joints. All colours come from the one bone colour, apart from the ink of
 * the mouth and of the holes in the skull.
 */
namespace Content.People.Remains;

/// <summary>What is below the skin, modelled bone by bone in the space of the human skeleton.</summary>
static class Bones
{
    public static Mesh Build(string name, Color bone)
    {
        var builder = new SkinBuilder(Skin.None, coarse: false)
            .Piece(HumanBone.Head, Skull(bone))
            .Piece(HumanBone.Neck, Vertebrae(bone, 2, 0))
            .Piece(HumanBone.Chest, Ribs(bone))
            .Piece(HumanBone.Spine, Vertebrae(bone, 3, 0))
            .Piece(HumanBone.Hips, Pelvis(bone));
        // Adding the side to a left bone finds the right one only as long as each right bone is
        // numbered directly after its left. Both sides get the same mesh, unmirrored, so a shape
        // used here must do for either.
        foreach (var side in (ReadOnlySpan<int>)[0, 1])
            builder.Piece(HumanBone.LeftUpperArm + side, Long(bone, 0.285f, 0.018f))
                .Piece(HumanBone.LeftLowerArm + side, Twin(bone, 0.26f, 0.011f))
                .Piece(HumanBone.LeftHand + side, Fingers(bone))
                .Piece(HumanBone.LeftUpperLeg + side, Long(bone, 0.42f, 0.026f))
                .Piece(HumanBone.LeftLowerLeg + side, Twin(bone, 0.42f, 0.016f))
                .Piece(HumanBone.LeftFoot + side, Foot(bone));
        return builder.Build(name);
    }

    static Mesh Skull(Color bone) => Shapes.Combine(
        Shapes.Sphere(0.1f, 10).Scaled(0.86f, 0.95f, 1.04f).Moved(0, 0.135f, -0.004f).Tinted(bone),
        Shapes.Block(0.1f, 0.07f, 0.09f, 0.015f).Moved(0, 0.045f, 0.04f).Tinted(bone.Darker(0.05f)),
        Shapes.Box(0.07f, 0.006f, 0.01f).Moved(0, 0.048f, 0.085f).Tinted(Palette.Ink),
        Hole(-0.036f, 0.115f, 0.028f), Hole(0.036f, 0.115f, 0.028f), Hole(0, 0.08f, 0.013f));

    /// <summary>
    /// Nothing is cut out of the skull: a dark, flattened ball sits in its surface. An eye of
    /// radius 0.028 is squeezed to 0.0168 in depth and reaches z = 0.0988, about a centimetre
    /// beyond the skull there.
    /// </summary>
    static Mesh Hole(float x, float y, float radius) =>
        Shapes.Sphere(radius, 6).Scaled(1, 1, 0.6f).Moved(x, y, 0.082f).Tinted(Palette.Ink);

    /// <summary>
    /// Blocks 0.034 high in steps of 0.045 leave gaps of 0.011. From 0, three of them have their
    /// middles at 0.02, 0.065 and 0.11.
    /// </summary>
    static Mesh Vertebrae(Color bone, int count, float from)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
            builder.Add(Shapes.Block(0.05f, 0.034f, 0.05f, 0.012f).Tinted(bone.Darker(i % 2 * 0.06f)),
                Matrix4x4.CreateTranslation(0, from + 0.02f + i * 0.045f, -0.04f));
        return builder.Build("Vertebrae");
    }

    static Mesh Ribs(Color bone)
    {
        var builder = new MeshBuilder();
        builder.Add(Vertebrae(bone, 6, -0.02f));
        for (var i = 0; i < 6; i++)
        {
            // The sine makes the cage bulge: 0.134 for the lowest rib, 0.144 for the third, 0.106
            // for the topmost.
            var width = 0.115f + 0.03f * MathF.Sin(i * 0.55f + 0.7f);
            builder.Add(Shapes.Pipe(width, width - 0.017f, 0.019f, 10).Scaled(1, 1, 0.72f).Turned(pitch: 12)
                .Tinted(bone), Matrix4x4.CreateTranslation(0, i * 0.04f - 0.03f, 0));
        }
        builder.Add(Shapes.Block(0.035f, 0.2f, 0.016f, 0.006f).Moved(0, 0.09f, 0.1f).Tinted(bone));
        builder.Add(Shapes.Block(0.34f, 0.02f, 0.022f, 0.008f).Moved(0, 0.2f, 0.03f).Tinted(bone));
        builder.Add(Blade(bone, -1));
        builder.Add(Blade(bone, 1));
        return builder.Build("Ribs");
    }

    /// <summary>
    /// The side, -1 or 1, flips both the roll and the offset, which makes the two blades mirror
    /// images.
    /// </summary>
    static Mesh Blade(Color bone, int side) =>
        Shapes.Block(0.09f, 0.13f, 0.014f, 0.006f).Turned(roll: side * 12).Moved(side * 0.09f, 0.14f, -0.085f).Tinted(bone);

    static Mesh Pelvis(Color bone) => Shapes.Combine(
        Vertebrae(bone, 2, 0.02f), Shapes.Pipe(0.125f, 0.085f, 0.06f, 10).Scaled(1, 1, 0.75f).Turned(pitch: -14).Tinted(bone),
        Shapes.Sphere(0.065f, 7).Scaled(0.5f, 1, 0.9f).Turned(roll: 24).Moved(-0.105f, 0.04f, -0.01f).Tinted(bone),
        Shapes.Sphere(0.065f, 7).Scaled(0.5f, 1, 0.9f).Turned(roll: -24).Moved(0.105f, 0.04f, -0.01f).Tinted(bone));

    /// <summary>Hangs from its joint, with a knob at each end.</summary>
    static Mesh Long(Color bone, float length, float radius) => Shapes.Combine(
        Shapes.Cylinder(radius * 0.8f, length, 6).Moved(0, -length / 2, 0).Tinted(bone),
        Shapes.Sphere(radius * 1.7f, 6).Tinted(bone), Shapes.Sphere(radius * 1.6f, 6).Moved(0, -length, 0).Tinted(bone.Darker(0.05f)));

    /// <summary>
    /// The offsets grow with the radius. At 0.011 the axes are 0.03 apart: the knobs overlap and
    /// join the two bones, while the thinner shafts keep a gap of about 0.014.
    /// </summary>
    static Mesh Twin(Color bone, float length, float radius) => Shapes.Combine(
        Long(bone, length, radius).Moved(-radius * 1.3f, 0, 0), Long(bone, length, radius * 0.8f).Moved(radius * 1.4f, 0, 0.004f));

    static Mesh Fingers(Color bone)
    {
        var builder = new MeshBuilder();
        // Subtracting 1.5 centres four fingers on the hand, at -0.0285, -0.0095, 0.0095 and
        // 0.0285.
        for (var i = 0; i < 4; i++)
            builder.Add(Shapes.Block(0.011f, 0.14f, 0.011f, 0.004f).Tinted(bone),
                Matrix4x4.CreateTranslation(0, -0.08f, (i - 1.5f) * 0.019f));
        builder.Add(Shapes.Block(0.012f, 0.07f, 0.012f, 0.004f).Turned(pitch: -30).Moved(0, -0.05f, 0.05f).Tinted(bone));
        return builder.Build("Fingers");
    }

    /// <summary>
    /// Each long bone is moved ahead by half its length, so all three start at z = 0 below the
    /// ankle and differ only in where they end.
    /// </summary>
    static Mesh Foot(Color bone) => Shapes.Combine(
        Shapes.Block(0.05f, 0.05f, 0.07f, 0.015f).Moved(0, -0.05f, -0.02f).Tinted(bone),
        Shapes.Block(0.013f, 0.016f, 0.17f, 0.004f).Moved(-0.022f, -0.062f, 0.085f).Tinted(bone),
        Shapes.Block(0.013f, 0.016f, 0.19f, 0.004f).Moved(0, -0.06f, 0.095f).Tinted(bone),
        Shapes.Block(0.013f, 0.016f, 0.16f, 0.004f).Moved(0.022f, -0.062f, 0.08f).Tinted(bone));
}
