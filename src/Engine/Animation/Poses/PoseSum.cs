/*
 * Blends clips in two stages. After Clear, the Add methods gather weighted turns, moves and scales
 * together with the weight each part received. Lay then divides or normalizes those sums and puts
 * them over a finished pose, which begins with Rest. The sums are therefore not usable as a pose
 * until they have been laid.
 */
using System.Runtime.CompilerServices;

namespace Engine.Animation;

/// <summary>
/// A pose in the making: the weighted sum of what several clips say of each part, or the finished pose of a body. Arrays go
/// by part number. Parts that no clip mentions have weight 0 and rest.
/// </summary>
internal sealed class PoseSum
{
    public Quaternion[] Turns = [];
    public float[] TurnWeights = [];
    /// <summary>
    /// Scales hold the difference from the resting size, so zero means unchanged.
    /// </summary>
    public Vector3[] Moves = [], Scales = [];
    public float[] MoveWeights = [], ScaleWeights = [];

    /// <summary>
    /// Call it before summing anew. Only the first parts entries are reset; larger arrays are kept,
    /// and entries beyond that keep old values.
    /// </summary>
    public void Clear(int parts)
    {
        if (Turns.Length < parts)
        {
            Turns = new Quaternion[parts];
            TurnWeights = new float[parts];
            Moves = new Vector3[parts];
            Scales = new Vector3[parts];
            MoveWeights = new float[parts];
            ScaleWeights = new float[parts];
            // New arrays are already zero.
            return;
        }
        Array.Clear(Turns, 0, parts);
        Array.Clear(TurnWeights, 0, parts);
        Array.Clear(Moves, 0, parts);
        Array.Clear(MoveWeights, 0, parts);
        Array.Clear(Scales, 0, parts);
        Array.Clear(ScaleWeights, 0, parts);
    }

    /// <summary>Starts from the resting body.</summary>
    public void Rest(int parts)
    {
        Clear(parts);
        // A cleared quaternion is all zero, which is no rotation and would spoil every product.
        Array.Fill(Turns, Quaternion.Identity, 0, parts);
    }

    public void Add(AnimationClip clip, float time, float weight)
    {
        var frames = clip.Frames;
        var (frame, part) = frames.Find(time);
        var turned = frames.Turned;
        // Spans two neighbouring frames, so Find must return a frame that has another after it.
        var turns = frames.Turns.AsSpan(frame * turned.Length, turned.Length * 2);
        for (var i = 0; i < turned.Length; i++)
            AddTurn(turned[i], Mix(turns[i], turns[i + turned.Length], part), weight);
        AddVectors(frames.Moved, frames.Moves, frame, part, weight, Moves, MoveWeights);
        AddVectors(frames.Scaled, frames.Scales, frame, part, weight, Scales, ScaleWeights);
    }

    /// <summary>Adds a share of another sum, as it is.</summary>
    public void Add(PoseSum other, ReadOnlySpan<int> parts, float weight)
    {
        foreach (var i in parts)
        {
            // A turn sum of zero cannot be normalized. Otherwise it is brought to length one and
            // given its gathered weight again, because blending different turns shortens the sum.
            if (other.TurnWeights[i] > 0)
                AddTurn(i, Quaternion.Normalize(other.Turns[i]), other.TurnWeights[i] * weight);
            // Moves and scales already contain their weights, so scaling the sum is enough.
            Moves[i] += other.Moves[i] * weight;
            MoveWeights[i] += other.MoveWeights[i] * weight;
            Scales[i] += other.Scales[i] * weight;
            ScaleWeights[i] += other.ScaleWeights[i] * weight;
        }
    }

    /// <summary>Lays a layer over this finished pose.</summary>
    public void Lay(PoseSum layer, ReadOnlySpan<int> parts, float weight, BodyMask? mask, bool additive)
    {
        foreach (var i in parts)
        {
            var share = mask is null || mask.Covers(i) ? weight : 0;
            // The weight gathered by a part limits the layer: 0.5 gathered under a layer weight of
            // 0.5 gives a share of 0.25, and a part no clip mentions stays as it is.
            var (turn, move, scale) = (share * layer.TurnWeights[i], share * layer.MoveWeights[i], share * layer.ScaleWeights[i]);
            if (turn > 0)
            {
                var goal = Quaternion.Normalize(layer.Turns[i]);
                // An additive layer turns further from the present rotation by a part of the goal,
                // at most all of it. Otherwise the turn moves towards the goal, which replaces it
                // outright when the share is practically full.
                Turns[i] = additive
                    ? Turns[i] * Quaternion.Slerp(Quaternion.Identity, goal, MathF.Min(turn, 1))
                    : turn > 0.9999f ? goal : Near(Turns[i], goal, turn);
            }
            // Dividing gives the weighted mean: a sum of 0.3 at weight 0.5 means a move of 0.6.
            // The check also keeps a zero weight out of the division.
            if (move > 0)
                Moves[i] = Lay(Moves[i], layer.Moves[i] / layer.MoveWeights[i], move, additive);
            if (scale > 0)
                Scales[i] = Lay(Scales[i], layer.Scales[i] / layer.ScaleWeights[i], scale, additive);
        }
    }

    static Vector3 Lay(Vector3 below, Vector3 goal, float share, bool additive) =>
        additive ? below + goal * share : Vector3.Lerp(below, goal, share);

    /// <summary>
    /// The first turn of a part meets a zero sum, so it is added unflipped and sets the side for
    /// those that follow.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    void AddTurn(int part, Quaternion turn, float weight)
    {
        // A rotation and its negative are the same; only those on one side can be summed.
        Turns[part] += turn * (Quaternion.Dot(Turns[part], turn) < 0 ? -weight : weight);
        TurnWeights[part] += weight;
    }

    /// <summary>
    /// Values lie frame after frame, one per listed part: with three parts, frame 2 and i 1 give
    /// index 7, and 10 is the same part one frame on.
    /// </summary>
    static void AddVectors(int[] parts, Vector3[] values, int frame, float part, float weight, Vector3[] sums, float[] weights)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            var at = frame * parts.Length + i;
            sums[parts[i]] += Vector3.Lerp(values[at], values[at + parts.Length], part) * weight;
            weights[parts[i]] += weight;
        }
    }

    /// <summary>
    /// The result is not normalized; callers do that later, once everything is summed.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Quaternion Mix(Quaternion from, Quaternion to, float part) => from * (1 - part) + to * part;

    /// <summary>
    /// Flipping the goal when the dot product is negative takes the shorter way round.
    /// </summary>
    static Quaternion Near(Quaternion from, Quaternion to, float part) =>
        Quaternion.Normalize(Mix(from, Quaternion.Dot(from, to) < 0 ? -to : to, part));
}
