namespace Content.Things;

/// <summary>Lets bullets find what one sees beyond the solid colliders, where nobody shall bump into it or get caught on it.</summary>
static class Silhouettes
{
    /// <summary>
    /// Whatever is drawn of a machine or a monster, part by part. What is hidden at first is a sign or a light, and no part.
    /// </summary>
    /// <param name="tag">Tells whose parts they are.</param>
    public static SceneObject Shootable(this SceneObject thing, string tag)
    {
        foreach (var part in thing.FindAllBelow<MeshRenderer>())
            if (part.Enabled && part.Object.Children.All(static child => child.Layer != Layers.Silhouette))
                part.Object.Shootable(tag, part.mesh!);
        return thing;
    }

    /// <param name="tag">As above.</param>
    /// <param name="shapes">Each is filled out where it bends inwards.</param>
    public static SceneObject Shootable(this SceneObject part, string tag, params Mesh[] shapes)
    {
        part.Children.Add(Of(tag, [.. shapes.Select(Filled)]));
        return part;
    }

    /// <summary>A vehicle that is ridden. The rider's collider is off until somebody sits in the saddle.</summary>
    /// <param name="tag">As above.</param>
    /// <param name="frame">All that one sees of the vehicle, wheels included, in one piece.</param>
    /// <param name="figure">As far as the rider reaches, elbows and knees included.</param>
    public static SceneObject OfRide(string tag, Bounds frame, Bounds figure, out Collider rider)
    {
        var (half, middle) = (figure.Extents, figure.Center);
        rider = Filled(Shapes.Sphere(1, 12).Scaled(half.X, half.Y, half.Z).Moved(middle.X, middle.Y, middle.Z));
        rider.Enabled = false;
        return Of(tag, rider, new BoxCollider { center = frame.Center, size = frame.Size, isTrigger = true });
    }

    /// <summary>For a person: off as long as he stands in his own capsule.</summary>
    public static Silhouette OfBody(SceneObject person)
    {
        var bones = HumanSkeleton.BonesBelow(person);
        (HumanBone Bone, Collider Shape)[] limbs =
        [
            Limb(HumanBone.Chest, 0.19f, 0.95f, 0.17f),
            .. OnBothSides(HumanBone.LeftUpperLeg, -0.21f, 0.58f, 0.1f), .. OnBothSides(HumanBone.LeftLowerLeg, -0.24f, 0.6f, 0.08f),
            .. OnBothSides(HumanBone.LeftUpperArm, -0.14f, 0.4f, 0.07f), .. OnBothSides(HumanBone.LeftLowerArm, -0.2f, 0.5f, 0.06f),
        ];
        person.Children.Add(
            new SceneObject("Silhouettes") { Children = { limbs.Select(static limb => Of(Tags.RagdollPart, limb.Shape)) } });
        return new()
        {
            limbs = Array.ConvertAll(limbs, static limb => limb.Shape),
            bones = Array.ConvertAll(limbs, limb => bones[(int)limb.Bone].Transform),
        };
    }

    static (HumanBone, Collider)[] OnBothSides(HumanBone left, float middle, float length, float radius) =>
        [Limb(left, middle, length, radius), Limb(HumanSkeleton.Mirror(left), middle, length, radius)];

    /// <param name="middle">Metres from the joint, along the bone.</param>
    static (HumanBone, Collider) Limb(HumanBone bone, float middle, float length, float radius) => (bone, new CapsuleCollider
    {
        center = new(0, middle, 0), height = length, radius = radius, isTrigger = true, Enabled = false,
    });

    static MeshCollider Filled(Mesh shape) => new() { mesh = shape, isTrigger = true };

    static SceneObject Of(string tag, params Collider[] shapes)
    {
        var silhouette = new SceneObject("Silhouette") { Tag = tag, Layer = Layers.Silhouette };
        silhouette.AddAll(shapes);
        return silhouette;
    }
}
