namespace App.Core;

/// <summary>Answers for the start of others, too.</summary>
public interface IOnStartChildsInitialize : IEngineObject
{
    bool IsChildsInitialized { get; }
}
