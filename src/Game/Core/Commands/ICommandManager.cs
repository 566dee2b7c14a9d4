namespace App.Core;

/// <summary>A scripted sequence, for whoever only keeps it going.</summary>
public interface ICommandManager
{
    CommandStatus CommandStatus { get; }

    /// <summary>Every frame.</summary>
    void Execute(float deltaTime);
}
