namespace App.Weapons;

/// <summary>The point in the world under the crosshair. Its object moves there in every physics step.</summary>
public sealed class VirtualTarget : Component
{
    RayHit hit;

    /// <summary>There is something under the crosshair.</summary>
    public bool Hitting { get; private set; } // open

    /// <summary>Empty while nothing is hit.</summary>
    public ref readonly RayHit Hit => ref hit;
}
