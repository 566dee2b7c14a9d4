namespace App.GUI;

/// <summary>A thing of the world that the map can point to.</summary>
public interface INavigationItem : IEngineObject
{
    Vector3 Position { get; }

    bool ShowOnMap { get; }
}
