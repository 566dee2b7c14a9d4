namespace App.Bosses;

/// <summary>
/// Bends a chain of bones, each the only one below the one before, so that its tip follows a target. The clip that plays has its say
/// as well.
/// </summary>
public sealed class TailChain : Component
{
    /// <summary>Rounds in which the tip closes in on its target.</summary>
    const int Rounds = 3;

    /// <summary>From the root to the tip.</summary>
    public Transform[] bones = [];
    public Transform target = null!;

    /// <summary>0 to 1: how much it follows the target, and how much it keeps of the clip's pose where it does not.</summary>
    public float ikWeight, animatorWeight = 1;

    Vector3[] joints = [];
    float[] lengths = [];
    Quaternion[] rest = [];

    protected override void OnCreated()
    {
        joints = new Vector3[bones.Length];
        rest = [.. bones.Select(static bone => bone.LocalRotation)];
        lengths = [.. bones.Skip(1).Select((bone, i) => Vector3.Distance(bone.Position, bones[i].Position))];
    }

    protected override void OnLateFrame()
    {
        if (animatorWeight < 1)
            for (var i = 0; i < bones.Length; i++)
                bones[i].LocalRotation = Quaternion.Slerp(rest[i], bones[i].LocalRotation, animatorWeight);
        if (ikWeight > 0 && bones.Length > 1)
            Bend(Vector3.Lerp(bones[^1].Position, target.Position, ikWeight));
    }

    void Bend(Vector3 goal)
    {
        for (var i = 0; i < joints.Length; i++)
            joints[i] = bones[i].Position;
        var root = joints[0];
        for (var round = 0; round < Rounds; round++)
        {
            joints[^1] = goal;
            for (var i = joints.Length - 2; i >= 0; i--)
                joints[i] = joints[i + 1] + Maths.SafeNormalize(joints[i] - joints[i + 1]) * lengths[i];
            joints[0] = root;
            for (var i = 1; i < joints.Length; i++)
                joints[i] = joints[i - 1] + Maths.SafeNormalize(joints[i] - joints[i - 1]) * lengths[i - 1];
        }
        for (var i = 0; i < joints.Length - 1; i++)
            bones[i].Rotation = Maths.FromTo(bones[i + 1].Position - bones[i].Position, joints[i + 1] - joints[i]) * bones[i].Rotation;
    }
}
