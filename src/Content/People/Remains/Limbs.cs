/*
 * Makes the loose head, forearms and lower legs, the stump that stays behind, and the controller
 * that refers to them. All loads them by the paths given in the Template attributes, so a path has
 * to change in both places. Head, Arm and Leg choose the mass and the collider; Limb builds the
 * falling object around them, with a skeleton that is real only from the cut on.
 */
namespace Content.People.Remains;

/// <summary>What lies about when somebody loses a limb.</summary>
static class Limbs
{
    static readonly Color flesh = Palette.Red.Darker(0.3f);

    /// <summary>For a person who can lose any.</summary>
    public static LimbController All() => new()
    {
        headPrefab = Load("Head"), leftHandPrefab = Load("LeftArm"), rightHandPrefab = Load("RightArm"), leftLegPrefab = Load("LeftLeg"),
        rightLegPrefab = Load("RightLeg"), bloodPrefab = Load("Stump"),
        groundHitClips = [Resources.Load<AudioClip>("Sounds/Impacts/Flesh")!],
        Enabled = false,
    };

    [Template("Remains/Head")]
    static SceneObject Head() => Limb(HumanBone.Head, 4, 0.055f, new SphereCollider { center = new(0, 0.11f, 0.01f), radius = 0.11f });

    [Template("Remains/LeftArm")]
    static SceneObject LeftArm() => Arm(HumanBone.LeftLowerArm);

    [Template("Remains/RightArm")]
    static SceneObject RightArm() => Arm(HumanBone.RightLowerArm);

    [Template("Remains/LeftLeg")]
    static SceneObject LeftLeg() => Leg(HumanBone.LeftLowerLeg);

    [Template("Remains/RightLeg")]
    static SceneObject RightLeg() => Leg(HumanBone.RightLowerLeg);

    /// <summary>What is seen of the wound, for as long as it is one.</summary>
    [Template("Remains/Stump")]
    static SceneObject Stump() => new("Stump")
    {
        Children = { Wound(0.05f), Load("Effects/Impacts/Blood")!.Copy() },
    };

    /// <summary>
    /// The capsule is centred at half its height, so it runs from the cut at 0 down to -0.4. Leg
    /// does the same down to -0.5.
    /// </summary>
    static SceneObject Arm(HumanBone bone) =>
        Limb(bone, 2, 0.04f, new CapsuleCollider { center = new(0, -0.2f, 0), height = 0.4f, radius = 0.045f });

    static SceneObject Leg(HumanBone bone) =>
        Limb(bone, 4, 0.055f, new CapsuleCollider { center = new(0, -0.25f, 0), height = 0.5f, radius = 0.06f });

    /// <summary>The bones from this one on; all others are one point at the cut.</summary>
    static SceneObject Limb(HumanBone bone, float mass, float thickness, Collider shape)
    {
        // Skin that follows this bone shrinks to a thousandth: a corner 0.4 m from its joint ends
        // up 0.4 mm from the cut, out of sight inside the wound.
        var rest = new SceneObject("Rest") { Transform = { LocalScale = new(0.001f) } };
        var skin = new SkinnedMeshRenderer { bones = [.. Enumerable.Repeat(rest, HumanSkeleton.BoneCount)] };
        var limb = new SceneObject(bone.ToString())
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new Body { mass = mass, drag = 0.05f, angularDrag = 1.5f }, shape,
                new SphereCollider { radius = 0.15f, isTrigger = true }, skin,
                new LostLimb { skin = skin }, new FleshTrigger(),
            },
            Children = { rest, Wound(thickness) },
        };
        skin.bones[(int)bone] = limb;
        // Parents have to come first, since a bone belongs to the limb only if its parent has
        // already been replaced. For a left forearm the upper arm still finds the rest above it
        // and stays collapsed, while the hand finds the limb and gets an object of its own.
        foreach (var next in HumanSkeleton.ParentsFirst)
        {
            // What hangs on nothing of the limb is no part of it.
            var above = skin.bones[(int)HumanSkeleton.Parent(next)];
            if (above == rest || next == bone)
                continue;
            skin.bones[(int)next] = new(next.ToString()) { Transform = { LocalPosition = HumanSkeleton.Offset(next) } };
            above.Children.Add(skin.bones[(int)next]);
        }
        return limb;
    }

    static SceneObject Wound(float radius) => new("Wound")
    {
        Components = { new MeshRenderer { mesh = Shapes.Sphere(radius, 8).Scaled(1, 0.35f, 1).Tinted(flesh), castsShadow = false } },
    };

    /// <summary>
    /// A name with a slash is taken as a full path; any other is looked up among the remains.
    /// </summary>
    static SceneObject? Load(string name) => Resources.Load<SceneObject>(name.Contains('/') ? name : "Remains/" + name);
}
