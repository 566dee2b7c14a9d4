namespace Engine.Scenes;

/// <summary>The places in a frame at which routines go on.</summary>
public enum RoutineMoment
{
    Frame,
    PhysicsStep,
    EndOfFrame,
}
