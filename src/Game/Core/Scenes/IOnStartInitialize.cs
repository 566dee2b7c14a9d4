namespace App.Core;

/// <summary>Takes part in a start of several stages, which whoever runs it can begin and look after.</summary>
public interface IOnStartInitialize : IEngineObject
{
    bool IsOnStartInitialized { get; }

    void OnStartInitialize();
}
