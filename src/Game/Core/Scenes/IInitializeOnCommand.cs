namespace App.Core;

/// <summary>Waits for the word of whoever runs the scene's start, who asks first whether all are there.</summary>
public interface IInitializeOnCommand : IEngineObject
{
    bool IsStartCompleted { get; }
}
