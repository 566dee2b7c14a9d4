namespace App.Core;

/// <summary>What the loading screen shows.</summary>
public interface ISceneLoadingContext : IEngineObject
{
    /// <summary>0 to 1.</summary>
    float Progress { get; }
}
