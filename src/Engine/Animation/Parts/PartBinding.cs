namespace Engine.Animation;

/// <summary>The objects below one root that a set of clips moves, found by their names, and how they rest.</summary>
internal sealed class PartBinding
{
    static readonly PoseSum layer = new(), result = new();

    readonly Transform[]? bones;
    readonly int[] parts;
    readonly Transform[] targets;
    readonly Quaternion[] restTurns;
    readonly Vector3[] restMoves, restScales;

    /// <summary>Only of parts that a clip moves or resizes is more than the rotation written; code may set the rest.</summary>
    readonly bool[] moved, scaled;

    public PartBinding(SceneObject root, IReadOnlyCollection<AnimationClip> clips, PartBinding? before = null)
    {
        var wanted = clips.SelectMany(clip => clip.Parts).Distinct().ToDictionary(name => name, AnimatedParts.NumberOf);
        var found = new SortedDictionary<int, Transform>();
        if (HumanSkeleton.FindHips(root).OrNull() is { } hips)
        {
            bones = new Transform[HumanSkeleton.BoneCount];
            CollectBones(hips);
            foreach (var part in wanted.Values)
                if (part < bones.Length && bones[part].OrNull() is { } bone)
                    found.Add(part, bone);
        }
        Collect(root, wanted, found);
        parts = [.. found.Keys];
        targets = [.. found.Values];
        var rests = targets.Select((target, i) => Rest(target, parts[i], before)).ToArray();
        restTurns = Array.ConvertAll(rests, rest => rest.Turn);
        restMoves = Array.ConvertAll(rests, rest => rest.Move);
        restScales = Array.ConvertAll(rests, rest => rest.Scale);
        // People move at the hips only. Other clips are small enough to be looked into here.
        var others = clips.OfType<PartClip>().ToArray();
        moved = Array.ConvertAll(parts, part => part == 0 || others.Any(clip => clip.Frames.Moved.Contains(part)));
        scaled = Array.ConvertAll(parts, part => others.Any(clip => clip.Frames.Scaled.Contains(part)));
    }

    public ReadOnlySpan<int> Parts => parts;

    /// <summary>One past the highest part number.</summary>
    public int Size => parts.Length == 0 ? 0 : AnimatedParts.Count;

    /// <summary>Null when the body has no such bone. Every bone is known, also without a clip that moves it.</summary>
    public Transform? Bone(HumanBone bone) => bones?[(int)bone];

    public void Show(AnimationClip clip, float time)
    {
        if (parts.Length == 0)
            return;
        layer.Clear(Size);
        layer.Add(clip, time, 1);
        result.Rest(Size);
        result.Lay(layer, parts, 1, null, false);
        Write(result);
    }

    public void Write(PoseSum pose)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            var (part, target) = (parts[i], targets[i]);
            var turn = restTurns[i] * pose.Turns[part];
            if (moved[i])
                target.SetLocalPose(restMoves[i] + pose.Moves[part], turn);
            else
                target.LocalRotation = turn;
            if (scaled[i])
                target.LocalScale = restScales[i] * (Vector3.One + pose.Scales[part]);
        }
    }

    /// <summary>
    /// A moved part, or something it carries, can be hit or wants to hear of it. Bodies that wait for a fall, with their colliders
    /// off, do not count.
    /// </summary>
    public bool IsFelt()
    {
        foreach (var target in targets)
            if (IsFelt(target.Object))
                return true;
        return false;
    }

    static bool IsFelt(SceneObject at)
    {
        foreach (var component in at.Components)
            if (component.IsOn && (component is Collider || component.Handles(Callbacks.Contacts)))
                return true;
        foreach (var child in at.Children)
            if (child.Active && !IsBone(child) && IsFelt(child))
                return true;
        return false;
    }

    /// <summary>It is a target of its own.</summary>
    static bool IsBone(SceneObject at) => Array.IndexOf(HumanSkeleton.BoneNames, at.Name) >= 0;

    /// <summary>Bones are looked for in the skeleton only: a mesh may be called "Head".</summary>
    void CollectBones(SceneObject at)
    {
        if (Array.IndexOf(HumanSkeleton.BoneNames, at.Name) is >= 0 and var bone)
            bones![bone] = bones[bone].OrNull() ?? at.Transform;
        foreach (var child in at.Children)
            CollectBones(child);
    }

    /// <summary>Depth first, the first object of a name.</summary>
    static void Collect(SceneObject at, Dictionary<string, int> wanted, SortedDictionary<int, Transform> found)
    {
        if (wanted.TryGetValue(at.Name, out var part) && part >= HumanSkeleton.BoneCount)
            found.TryAdd(part, at.Transform);
        foreach (var child in at.Children)
            Collect(child, wanted, found);
    }

    /// <summary>People rest at attention. Things rest as they stood when they were first animated.</summary>
    static (Quaternion Turn, Vector3 Move, Vector3 Scale) Rest(Transform target, int part, PartBinding? before)
    {
        if (part < HumanSkeleton.BoneCount)
            return (Quaternion.Identity, HumanSkeleton.Offset((HumanBone)part), Vector3.One);
        var known = before is null ? -1 : Array.IndexOf(before.targets, target);
        return known < 0
            ? (target.LocalRotation, target.LocalPosition, target.LocalScale)
            : (before!.restTurns[known], before.restMoves[known], before.restScales[known]);
    }
}
