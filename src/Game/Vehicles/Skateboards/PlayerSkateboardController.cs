namespace App.Vehicles;

/// <summary>The player on a skateboard.</summary>
public sealed class PlayerSkateboardController : Component
{
    public bool InAir { get; private set; }
    public bool IsVertJumping { get; private set; }

    /// <summary>1 rides nose first, -1 tail first.</summary>
    public int Direction { get; private set; } = 1;
    public Vector3 VertNormal { get; private set; } // open
}
