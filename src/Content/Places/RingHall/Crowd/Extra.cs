using Content.People;

namespace Content.Places.RingHall.Crowd;

/// <summary>
/// A figure of which there are many, worked out once. It hangs on four joints only: feet, waist and both shoulders. Its elbows
/// are bent for good.
/// </summary>
sealed class Extra(Figure figure)
{
    const float Elbow = 34;

    readonly Lazy<(Mesh Near, Mesh Far, Vector3[] Joints)> model = new(() =>
    {
        var person = figure.Build("Extra");
        var (bones, bodies) = (HumanSkeleton.BonesBelow(person), person.FindAllBelow<SkinnedMeshRenderer>(includeInactive: true));
        foreach (var arm in (ReadOnlySpan<HumanBone>)[HumanBone.LeftLowerArm, HumanBone.RightLowerArm])
            bones[(int)arm].Transform.LocalRotation = Maths.Euler(-Elbow, 0);
        Vector3[] joints =
        [
            default, bones[(int)HumanBone.Hips].Transform.Position, bones[(int)HumanBone.LeftUpperArm].Transform.Position,
            bones[(int)HumanBone.RightUpperArm].Transform.Position,
        ];
        return (Posed(bodies[0].mesh!, bones, joints), Posed(bodies[^1].mesh!, bones, joints), joints);
    });

    /// <summary>With a face.</summary>
    public Mesh Near => model.Value.Near;

    public Mesh Far => model.Value.Far;

    /// <summary>The ground between the feet, and seen from there the hips, the left and the right shoulder.</summary>
    public Vector3[] Joints => model.Value.Joints;

    static Mesh Posed(Mesh mesh, SceneObject[] bones, Vector3[] joints)
    {
        var poses = bones.Select((bone, i) => mesh.BindPoses[i] * bone.Transform.LocalToWorld).ToArray();
        var (positions, normals) = (new Vector3[mesh.Positions.Length], new Vector3[mesh.Positions.Length]);
        for (var i = 0; i < positions.Length; i++)
        {
            var (first, second, blend) = mesh.BoneWeights[i];
            var pose = Matrix4x4.Lerp(poses[first], poses[second], blend);
            positions[i] = Vector3.Transform(mesh.Positions[i], pose);
            normals[i] = Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], pose));
        }
        return new(positions, mesh.Indices)
        {
            Name = "Extra", Normals = normals, Colors = mesh.Colors,
            BindPoses = Array.ConvertAll(joints, joint => Matrix4x4.CreateTranslation(-joint)),
            BoneWeights = Array.ConvertAll(mesh.BoneWeights,
                weight => new BoneWeight(Joint(weight.First), Joint(weight.Second), weight.Blend)),
        };
    }

    /// <summary>The one of the four on which a bone's part of the body hangs.</summary>
    static int Joint(int bone) => (HumanBone)bone switch
    {
        HumanBone.LeftLowerLeg or HumanBone.RightLowerLeg or HumanBone.LeftFoot or HumanBone.RightFoot
            or HumanBone.LeftToes or HumanBone.RightToes => 0,
        HumanBone.LeftUpperArm or HumanBone.LeftLowerArm or HumanBone.LeftHand => 2,
        HumanBone.RightUpperArm or HumanBone.RightLowerArm or HumanBone.RightHand => 3,
        _ => 1,
    };
}
