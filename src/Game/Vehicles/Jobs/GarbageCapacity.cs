namespace App.Vehicles;

/// <summary>How full the refuse lorry is.</summary>
public sealed class GarbageCapacity : Component
{
    static GarbageCapacity? instance;

    public static GarbageCapacity Instance => instance.Exists()
        ? instance
        : instance = World.Place(new SceneObject("~GarbageCapacity~") { Components = { new GarbageCapacity() } }).Find<GarbageCapacity>()!;

    /// <summary>0 to 1.</summary>
    public float Progress => 0; // open
}
