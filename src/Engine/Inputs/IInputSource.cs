namespace Engine.Inputs;

/// <summary>The devices of a window, or a script that stands in for them.</summary>
public interface IInputSource
{
    /// <summary>Called once a frame, with a state in which nothing is held.</summary>
    void Read(InputState state);
}
