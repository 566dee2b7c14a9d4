/*
 * Tells whether a touch has begun, goes on or has ended.
 */
namespace Engine.Inputs;

public enum TouchPhase
{
    Began,
    Moved,
    Ended,
}
