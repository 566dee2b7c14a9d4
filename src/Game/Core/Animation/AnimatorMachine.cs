namespace App.Core;

/// <summary>States that belong together; it runs while any of them does.</summary>
public sealed class AnimatorMachine(params AnimatorState[] states)
{
    public bool Running => Array.Exists(states, state => state.Running);

    public bool RunningNext => Array.Exists(states, state => state.RunningNext);

    public bool RunningNowOrNext => Array.Exists(states, state => state.RunningNowOrNext);
}
