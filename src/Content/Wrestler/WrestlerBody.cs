/*
 * Makes the wrestler's bare body in three sizes, cut into named parts, and paints the pictures of
 * skin and face for them. Of picks the measures, Cut runs a cutting action on a builder to get a
 * mesh, SkinSheet gives its corners places on the picture, and Part hangs the result on the shared
 * bones. The templates put such parts together into models, and the body items name those by path.
 * Torso and Skull also serve clothes that leave skin free.
 */
using Content.Painting;
using Content.People;
using static App.Clothing.CustomizationItem;

namespace Content.Wrestler;

/// <summary>The skin of a wrestler in the parts that clothes can cover one by one.</summary>
static class WrestlerBody
{
    /// <summary>More corners than below the belt, where clothes lie tight on the skin.</summary>
    static readonly Chain trunk = Chain.Trunk with { Sides = 14 }, arm = Chain.LeftArm with { Sides = 10 };

    /// <summary>
    /// The skeleton is built from the normal body and carries the other sizes too, so the shoulder
    /// joint has to be the same in all three.
    /// </summary>
    const float ShoulderJoint = 0.216f;
    static readonly Physique normal = new(1.22f, 1.24f, 1.08f, 1.08f, 1.5f, 1.2f, ShoulderJoint);
    static readonly Physique slim = new(1.18f, 1.1f, 0.94f, 1, 1.2f, 1.04f, ShoulderJoint);
    static readonly Physique fat = new(1.26f, 1.34f, 1.46f, 1.22f, 1.62f, 1.32f, ShoulderJoint, Belly: 0.05f);

    /// <summary>
    /// Must stand above skin and face: static fields are filled in the order of the text, and both
    /// pictures are painted with this colour while they are being made.
    /// </summary>
    public static readonly Color Tan = Palette.Skins[2];

    static readonly Material skin = new() { Name = "Zero_skin", texture = AtHand(SkinSheet.Body.Paint(Breast, Back, Arm, Tan)) };
    static readonly Material face = new() { Name = "Zero_skin of the head", texture = AtHand(SkinSheet.Head.Paint(Jaw, ground: Tan)) };

    /// <summary>Tattoos are painted on it again and again: it must not have to be painted anew itself.</summary>
    static Texture AtHand(Texture picture) => new(picture.Width, picture.Height, picture.Pixels) { Repeats = false };

    /// <summary>Everything that is built for him hangs on bones of these names.</summary>
    static readonly SceneObject[] bones = HumanSkeleton.BonesBelow(HumanSkeleton.Build());

    public static Physique Of(BodyTypes body) => body switch
    {
        BodyTypes.Slim => slim,
        BodyTypes.Fat => fat,
        _ => normal,
    };

    [Asset("Wrestler/Items/Body")]
    static CustomizationItem Normal() => Body(BodyTypes.Normal);

    [Asset("Wrestler/Items/Body, fat")]
    static CustomizationItem Fat() => Body(BodyTypes.Fat);

    [Asset("Wrestler/Items/Body, slim")]
    static CustomizationItem Slim() => Body(BodyTypes.Slim);

    [Template("Wrestler/Body/Normal")]
    static SceneObject NormalModel() => Model(BodyTypes.Normal);

    [Template("Wrestler/Body/Fat")]
    static SceneObject FatModel() => Model(BodyTypes.Fat);

    [Template("Wrestler/Body/Slim")]
    static SceneObject SlimModel() => Model(BodyTypes.Slim);

    /// <summary>
    /// The path is made from the name of the size and must match a template above: Fat leads to
    /// Wrestler/Body/Fat.
    /// </summary>
    static CustomizationItem Body(BodyTypes type) => new()
    {
        Name = $"{type} body", Id = $"wrestlerBody{type}", CustomizationItemType = CustomizationItemTypes.Body, Price = 0, bodyType = type,
        raceType = RaceTypes.Caucasian, Widget3D = $"Wrestler/Body/{type}",
    };

    static SceneObject Model(BodyTypes type)
    {
        var body = Of(type);
        // The cuts along arms and legs overlap by a centimetre, so that no gap opens between them:
        // the upper arm ends at -0.225 and the elbow begins at -0.215. Limbs are measured down
        // from their joint, the trunk up from the ground.
        return Model("Body", Torso(body, Skin.None), Part("ch_elbow", SkinSheet.Body.Arms(Limb(arm, body.Arm, -0.215f, -0.36f))),
            Part("ch_arm", SkinSheet.Body.Arms(Limb(arm, body.Arm, -0.35f, -0.55f))),
            Plain("ch_hand", into => Bodies.Hands(into, Color.White, 0.004f)),
            Plain("ch_pelvis", into => into.Tube(Chain.Trunk, Color.White, body.Trunk.Cut(0.8f, 1.0f))
                .Tubes(Chain.LeftLeg, Color.White, body.Leg.Cut(body.Leg[0].Y, -0.3f))),
            Plain("ch_knee", into => into.Tubes(Chain.LeftLeg, Color.White, body.Leg.Cut(-0.29f, -0.52f))),
            Plain("ch_shin", into => into.Tubes(Chain.LeftLeg, Color.White, body.Leg.Cut(-0.51f, -0.835f))),
            Plain("ch_foot", into => into.Tubes(Chain.LeftFoot, Color.White, Bodies.Foot)));
    }

    public static SceneObject Model(string name, params SceneObject[] parts) => new(name) { Children = { parts } };

    public static SceneObject Part(string name, Mesh mesh, Material? surface = null) => new(name)
    {
        Components = { new SkinnedMeshRenderer { mesh = mesh, bones = bones, material = surface ?? skin } },
    };

    /// <summary>Neck, trunk and upper arms.</summary>
    /// <param name="hidden">Below something that doesn't cover all of it.</param>
    public static SceneObject Torso(Physique body, Skin hidden)
    {
        var chest = new SkinBuilder(hidden, coarse: false);
        // The neck is asked for in any case; it begins at 1.43, inside the trunk, which reaches up
        // to 1.5.
        chest.Tube(trunk, Color.White, new(1.43f, 0.2f, 0.15f, -0.012f), new(1.49f, 0.146f, 0.14f, -0.008f),
            new(1.6f, 0.13f, 0.13f, 0.002f));
        if (chest.Shows(Skin.Torso))
            chest.Tube(trunk, Color.White, body.Trunk.Cut(0.95f, 1.5f));
        // Trunk and arms lie on different cells of the sheet, so each is laid before they are
        // joined.
        List<Mesh> pieces = [SkinSheet.Body.Front(chest.Build("Chest"))];
        // Hidden upper arms add nothing. With just the shoulders hidden the arm begins at -0.13,
        // otherwise at its top.
        if (!hidden.HasFlag(Skin.UpperArms))
            pieces.Add(SkinSheet.Body.Arms(Limb(arm, body.Arm, hidden.HasFlag(Skin.Shoulders) ? -0.13f : body.Arm[0].Y, -0.225f)));
        // The bind poses of the first piece serve all of them, so each piece has to be made for
        // the same bones.
        return Part("ch_torso", Seam.Join("Torso", pieces, pieces[0].BindPoses));
    }

    public static SceneObject Skull() =>
        Part("ch_head", SkinSheet.Head.Front(Cut("Skull", into => into.Tube(Chain.Head with { Sides = 14 }, Color.White, Faces.Skull))),
            face);

    public static Mesh Cut(string name, Action<SkinBuilder> cut, Skin hidden = Skin.None)
    {
        var builder = new SkinBuilder(hidden, coarse: false);
        cut(builder);
        return builder.Build(name);
    }

    /// <summary>
    /// All corners of these parts point to the unpainted spot of the sheet, so they show the ground
    /// colour alone.
    /// </summary>
    static SceneObject Plain(string name, Action<SkinBuilder> cut) => Part(name, SkinSheet.Body.Bare(Cut(name, cut)));

    static Mesh Limb(Chain chain, Ring[] limb, float from, float to) =>
        Cut("Limb", into => into.Tubes(chain, Color.White, limb.Cut(from, to)));

    /// <summary>Light falls from above: below each muscle lies a little shade.</summary>
    static void Breast(Brush brush)
    {
        var (shade, middle) = (Tan.Darker(0.13f), brush.Size.X / 2);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The oval of skin is as high as the shade but lies a centimetre further up, which
            // leaves a crescent of shade along the lower edge.
            brush.Oval(middle + side * 0.08f, Up(1.302f), 0.082f, 0.062f, shade)
                .Oval(middle + side * 0.08f, Up(1.312f), 0.084f, 0.062f, Tan)
                .Disc(middle + side * 0.1f, Up(1.288f), 0.0085f, Tan.Darker(0.28f));
            // The same three times, at 1.184, 1.129 and 1.074, with the lighter oval 4 mm above
            // the shade.
            for (var row = 0; row < 3; row++)
                brush.Oval(middle + side * 0.031f, Up(1.184f - row * 0.055f), 0.027f, 0.025f, shade)
                    .Oval(middle + side * 0.031f, Up(1.188f - row * 0.055f), 0.027f, 0.0235f, Tan.Lighter(0.04f));
            brush.Shape(shade, new(middle + side * 0.13f, Up(1.06f)), new(middle + side * 0.136f, Up(1.06f)),
                new(middle + side * 0.05f, Up(0.96f)));
        }
        brush.Disc(middle, Up(1.045f), 0.006f, Tan.Darker(0.35f));
    }

    static void Back(Brush brush)
    {
        var (shade, middle) = (Tan.Darker(0.13f), brush.Size.X / 2);
        brush.Shape(shade, new(middle - 0.004f, Up(0.98f)), new(middle + 0.004f, Up(0.98f)), new(middle + 0.002f, Up(1.42f)),
            new(middle - 0.002f, Up(1.42f)));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            brush.Oval(middle + side * 0.085f, Up(1.315f), 0.062f, 0.06f, shade)
                .Oval(middle + side * 0.088f, Up(1.326f), 0.062f, 0.06f, Tan)
                .Shape(shade, new(middle + side * 0.02f, Up(1.02f)), new(middle + side * 0.15f, Up(1.2f)),
                    new(middle + side * 0.144f, Up(1.21f)));
    }

    /// <summary>Below the shoulder, all around.</summary>
    static void Arm(Brush brush) =>
        brush.Oval(brush.Size.X / 2, 0.42f, 0.07f, 0.05f, Tan.Darker(0.12f)).Oval(brush.Size.X / 2, 0.432f, 0.074f, 0.05f, Tan);

    /// <summary>He shaves, but not today.</summary>
    static void Jaw(Brush brush) => brush.Oval(brush.Size.X / 2, 0.06f, 0.088f, 0.042f, Color.Lerp(Tan, Palette.Slate, 0.16f));

    /// <summary>
    /// The same shift that Tattoos.Chest makes, so shading and ink for one height meet at one
    /// place: 1.302 becomes 0.582.
    /// </summary>
    static float Up(float height) => height - SkinSheet.Body.Bottom;
}
