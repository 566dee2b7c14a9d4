namespace App.Core;

/// <summary>A part of a scene that is busy in its first frames. The loading screen stays before it until it is done.</summary>
public interface IFirstFilling : IEngineObject
{
    bool IsFilled { get; }
}
