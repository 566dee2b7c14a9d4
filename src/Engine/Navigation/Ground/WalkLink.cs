using System.Runtime.Intrinsics;

namespace Engine.Navigation.Ground;

/// <summary>The stretch of a polygon's border across which one walks into the next polygon.</summary>
internal struct WalkLink
{
    /// <summary>The ends of the stretch as seen by someone who walks across it.</summary>
    public Vector2 Left, Right;

    /// <summary>The next polygon.</summary>
    public int Target;

    public int TargetArea;

    /// <summary>How far it is from here to each of the mesh's landmarks.</summary>
    public Vector128<ushort> Landmarks;

    public readonly Vector2 Middle => (Left + Right) / 2;
}
