using System.Runtime.Intrinsics;

namespace Engine.Navigation.Ground;

/// <summary>
/// The stretch of a polygon's border across which one walks into the next polygon. No padding: it is stored as it is.
/// </summary>
internal struct WalkLink
{
    ulong landmarksLow, landmarksHigh;

    /// <summary>The ends of the stretch as seen by someone who walks across it.</summary>
    public Vector2 Left, Right;

    /// <summary>The next polygon.</summary>
    public int Target;

    public int TargetArea;

    /// <summary>How far it is from here to each of the mesh's landmarks.</summary>
    public Vector128<ushort> Landmarks
    {
        readonly get => Vector128.Create(landmarksLow, landmarksHigh).AsUInt16();
        set => (landmarksLow, landmarksHigh) = (value.AsUInt64()[0], value.AsUInt64()[1]);
    }

    public readonly Vector2 Middle => (Left + Right) / 2;

    /// <summary>Links run along x or along z.</summary>
    public readonly Vector2 Closest(Vector2 to) => Vector2.Clamp(to, Vector2.Min(Left, Right), Vector2.Max(Left, Right));
}
