using static Content.Things.Placing;

namespace Content.Bosses;

/// <summary>Words for monsters made of stiff parts that turn in joints, and for how these move.</summary>
static class Limbs
{
    /// <summary>Moments in which a flowing movement is worked out; between two of them parts move evenly.</summary>
    const int Keys = 16;

    /// <summary>A part that turns about its own origin.</summary>
    /// <param name="next">Parts that hang on this one and move along.</param>
    public static SceneObject Joint(string name, Vector3 at, Mesh mesh, params SceneObject[] next) =>
        new SceneObject(name) { Components = { new MeshRenderer { mesh = mesh } }, Children = { next } }.At(at);

    /// <summary>A movement given by rules: how each part stands at a share of the time, 0 to 1.</summary>
    public static PartClip Flowing(string name, float seconds, bool loop, params (string Part, Func<float, PartPose> At)[] parts)
    {
        var clip = new PartClip(name, seconds) { loop = loop };
        foreach (var (part, at) in parts)
            for (var key = 0; key <= Keys; key++)
                clip.Tracks[part].Add((float)key / Keys, at((float)key / Keys));
        return clip;
    }

    /// <summary>A movement given by poses: each part's moments and turns.</summary>
    public static PartClip Posed(string name, float seconds, params (string Part, (float At, PartPose Pose)[] Keys)[] parts)
    {
        var clip = new PartClip(name, seconds);
        foreach (var (part, keys) in parts)
            foreach (var (at, pose) in keys)
                clip.Tracks[part].Add(at, pose);
        return clip;
    }

    /// <summary>The ground shakes at a share of its time.</summary>
    public static PartClip Trembling(PartClip clip, float at, float strength)
    {
        clip.Events.Add(at, "Tremble", strength);
        return clip;
    }

    /// <summary>To and fro, once in the time; shifted by a share of it.</summary>
    public static float Wave(float time, float shift = 0) => MathF.Sin((time + shift) * MathF.Tau);

    public static PartPose Turn(float pitch, float yaw = 0, float roll = 0) => PartPose.Turned(pitch, yaw, roll);

    public static PartPose Shift(float y, float pitch = 0, float yaw = 0, float roll = 0, float z = 0) =>
        new(new(0, y, z), new(pitch, yaw, roll));

    /// <summary>Poses between two moments at rest.</summary>
    public static (float At, PartPose Pose)[] FromRest(params (float At, PartPose Pose)[] keys) => [(0, Turn(0)), .. keys, (1, Turn(0))];

    /// <summary>The left and the right part do the same; their names end with L and R.</summary>
    public static (string Part, Func<float, PartPose> At)[] Both(string part, Func<float, PartPose> at) =>
        [(part + 'L', at), (part + 'R', at)];

    public static (string Part, (float At, PartPose Pose)[] Keys)[] Both(string part, params (float At, PartPose Pose)[] keys) =>
        [(part + 'L', keys), (part + 'R', keys)];

    /// <summary>The same movement with both sides exchanged: parts end with L or R.</summary>
    public static (string Part, (float At, PartPose Pose)[] Keys) Mirrored(this (string Part, (float At, PartPose Pose)[] Keys) track) =>
        (track.Part[..^1] + (track.Part[^1] == 'L' ? 'R' : 'L'), Array.ConvertAll(track.Keys, static key => (key.At,
            new PartPose(key.Pose.Move with { X = -key.Pose.Move.X }, new(key.Pose.Turn.X, -key.Pose.Turn.Y, -key.Pose.Turn.Z)))));
}
