/*
 * Builds the states for casting, chosen by the number in MagicShield. Each row of gestures gives
 * one state, and Begin gives the ways into them, from Grounded as well as from other magic states,
 * so that one power can follow another directly.
 */
using Content.Clips;
using Content.Powers;

namespace Content.Animators;

/// <summary>Powers that are woven, thrown and called with both hands.</summary>
static class CastingStates
{
    /// <summary>Under 1 and 2 stand powers without a gesture of their own.</summary>
    static readonly (int Gesture, AnimationClip Clip)[] gestures =
    [
        (1, Casting.Weave), (2, Casting.Weave), (Gestures.Slam, Casting.Slam), (Gestures.Call, Casting.Call), (Gestures.Push, Casting.Push),
        (Gestures.Vanish, Casting.Vanish), (Gestures.Hurl, Casting.Hurl), (Gestures.Ward, Casting.Ward),
        (Gestures.Storm, Casting.CallStorm),
    ];

    /// <summary>
    /// The number names the state and is also its condition, so each row needs its own, and none
    /// may be 0, which leads back to Grounded.
    /// </summary>
    public static StateGroup Group => new(
        [.. gestures.Select(one => new AnimatedState($"Magic.Magic{one.Gesture}", one.Clip))],
        [
            .. Begin("Grounded"), .. Begin("Magic.*"), new("Magic.*", "Grounded", "MagicShield = 0", 0.2f),
        ]);

    /// <summary>
    /// Gestures numbered below Gestures.Slam blend in over 0.15, the others faster, over 0.08.
    /// </summary>
    static IEnumerable<AnimatorTransition> Begin(string from) => gestures.Select(one => new AnimatorTransition(from,
        $"Magic.Magic{one.Gesture}", $"MagicShield = {one.Gesture}", one.Gesture < Gestures.Slam ? 0.15f : 0.08f));
}
