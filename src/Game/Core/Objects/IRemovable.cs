namespace App.Core;

/// <summary>Leaves the world in a way of its own: back to its pool, and everybody aboard as well.</summary>
public interface IRemovable : IEngineObject
{
    void Remove();
}
