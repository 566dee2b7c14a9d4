namespace App.AI;

static class PlayingStateExtensions
{
    /// <summary>Seconds until the state has played once.</summary>
    public static float Remaining(this PlayingState state) => state.Length * (1 - state.NormalizedTime);
}
