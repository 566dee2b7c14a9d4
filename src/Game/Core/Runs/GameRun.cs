namespace App.Core;

/// <summary>One run of the game, from its start to its end. What outlives scenes, but not the run, is <see cref="Kept{T}"/>.</summary>
public static class GameRun
{
    internal static int Number { get; private set; }

    /// <summary>Everything is as if the game had just been started; what is saved stays.</summary>
    public static void Begin()
    {
        // What the last run leaves behind with its last words belongs to that run.
        World.Reset();
        Number++;
    }

    /// <summary>The player leaves. He is paid first what he only had to read about; then everything has its last words.</summary>
    public static void End()
    {
        ServiceLocator.GetMessages()?.Send(MessageID.Game.Ending, null, null);
        World.Reset();
    }
}
