using App.Dancing;
using Content.Clips;

namespace Content.Animators;

/// <summary>
/// For people who go dancing. "CurrentRhytm" tells how lively, 0 to 4, and "CurrentDanceID" which of the dances of that kind;
/// with a rhythm of -1 they stand.
/// </summary>
static class DanceStates
{
    static readonly AnimationClip[][] dances =
    [
        [Dancing.Sway, Dancing.HipCircle],
        [Dancing.SideStep, Dancing.Sway],
        [Dancing.Point, Dancing.HandsUp, Dancing.SideStep],
        [Dancing.RunningMan, Dancing.HandsUp],
        [Dancing.TopRock, Dancing.RunningMan],
    ];

    /// <summary>How many dances there are of each rhythm, as parameters that their dancers read.</summary>
    public static Dictionary<string, float> Counts { get; } = Enumerable.Range(0, dances.Length)
        .ToDictionary(static rhythm => $"{(RhytmType)rhythm}AnimCount", static rhythm => (float)dances[rhythm].Length);

    public static StateGroup Group
    {
        get
        {
            var (states, ways) = (new List<AnimatedState>(), new List<AnimatorTransition>());
            for (var rhythm = 0; rhythm < dances.Length; rhythm++)
                for (var dance = 0; dance < dances[rhythm].Length; dance++)
                {
                    var state = new AnimatedState($"DanceMachine.Rhythm{rhythm}Dance{dance}", dances[rhythm][dance])
                        { scripts = [static () => new DancingDefaultBehavior()] };
                    var isWanted = $"CurrentRhytm = {rhythm} & CurrentDanceID = {dance}";
                    states.Add(state);
                    ways.Add(new("Grounded", state.Name, isWanted, 0.35f));
                    ways.Add(new("DanceMachine.*", state.Name, isWanted, 0.35f));
                }
            ways.Add(new("DanceMachine.*", "Grounded", "CurrentRhytm < 0", 0.4f));
            return new([.. states], [.. ways]);
        }
    }
}
