namespace Engine.Animation;

/// <summary>
/// Gives a skeleton bodies with colliders and limited joints, so that it can go limp. Call it where a person's template is
/// built. Until somebody sets them free, the bodies follow the animation and their colliders are off.
/// </summary>
public static class RagdollParts
{
    public const string Tag = "RagdollPart";

    static readonly Vector3 down = -Vector3.UnitY;

    /// <summary>Answers the hips that it was given.</summary>
    public static SceneObject AddTo(SceneObject hips)
    {
        var bones = HumanSkeleton.BonesBelow(hips);
        var pelvis = Add(HumanBone.Hips, 4, new BoxCollider { center = new(0, 0.02f, 0), size = new(0.3f, 0.22f, 0.2f) });
        var chest = Add(HumanBone.Chest, 4, new BoxCollider { center = new(0, 0.1f, 0), size = new(0.34f, 0.34f, 0.22f) },
            new BallJoint { connected = pelvis, swing = 35, twist = 25 });
        Add(HumanBone.Head, 2, new SphereCollider { center = new(0, 0.11f, 0.01f), radius = 0.115f },
            new BallJoint { connected = chest, swing = 45, twist = 50 });
        foreach (var side in (ReadOnlySpan<int>)[0, 1])
        {
            var outwards = side * 2 - 1;
            var upperArm = Add(HumanBone.LeftUpperArm + side, 1.5f, Limb(0.285f, 0.05f), new BallJoint
            {
                connected = chest, axis = down, middle = new(outwards * 0.7f, -0.5f, 0.5f), swing = 85, twist = 60,
            });
            Add(HumanBone.LeftLowerArm + side, 1, Limb(0.4f, 0.045f),
                new HingeJoint { connected = upperArm, from = -140, to = 0 });
            var upperLeg = Add(HumanBone.LeftUpperLeg + side, 3, Limb(0.42f, 0.075f), new BallJoint
            {
                connected = pelvis, axis = down, middle = new(outwards * 0.2f, -1, 0.8f), swing = 55, twist = 25,
            });
            Add(HumanBone.LeftLowerLeg + side, 2, Limb(0.5f, 0.06f), new HingeJoint { connected = upperLeg, from = 0, to = 135 });
        }
        return hips;

        Body Add(HumanBone bone, float mass, Collider collider, Joint? joint = null)
        {
            var part = bones[(int)bone];
            var body = new Body { mass = mass, isKinematic = true, drag = 0.05f, angularDrag = 1.5f };
            collider.Enabled = false;
            part.Tag = Tag;
            part.Components.Add(body);
            part.Components.Add(collider);
            if (joint.Exists())
                part.Components.Add(joint);
            return body;
        }
    }

    /// <summary>Hangs from its joint.</summary>
    static CapsuleCollider Limb(float length, float radius) =>
        new() { center = down * (length / 2), height = length, radius = radius };
}
