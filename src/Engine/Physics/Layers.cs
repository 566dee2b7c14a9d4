namespace Engine.Physics;

/// <summary>The layer numbers that everything agrees on, and masks of them.</summary>
public static class Layers
{
    /// <summary>What stands about and has no other layer.</summary>
    public const int Default = 0;

    /// <summary>Zones that only feel who comes: out of sight for queries that name no layers.</summary>
    public const int IgnoreRaycast = 2;

    /// <summary>The sea, ponds, and what lives in them.</summary>
    public const int Water = 4;
    public const int Ui = 5;

    /// <summary>Pieces of road: found by queries, and touched by nothing.</summary>
    public const int Road = 8;

    /// <summary>What lies behind everything else. Cameras that see less far for the player's sake can make an exception for it, see
    /// <see cref="Rendering.Camera.layerCullDistances"/>.</summary>
    public const int Horizon = 9;

    /// <summary>What can be pushed, dented or broken: vehicles, and things that lie about.</summary>
    public const int Impact = 10;
    public const int Player = 11;

    /// <summary>Everybody but the player, however peaceful.</summary>
    public const int Enemy = 12;

    /// <summary>Walls that one can climb.</summary>
    public const int Climbable = 13;
    public const int Ground = 20;

    /// <summary>Tree crowns: nothing meets them.</summary>
    public const int Leaves = 21;

    /// <summary>Splinters: they lie on what has no body, and nothing else meets them.</summary>
    public const int Splinters = 22;

    /// <summary>What one sees of somebody or something beyond his solid colliders: found by shots only, and touched by nothing.</summary>
    public const int Silhouette = 23;

    /// <summary>What queries look for when they are given no mask: everything but
    /// <see cref="IgnoreRaycast"/>, <see cref="Leaves"/>, <see cref="Splinters"/> and <see cref="Silhouette"/>.</summary>
    public const int Seen = ~(1 << IgnoreRaycast | 1 << Leaves | 1 << Splinters | 1 << Silhouette);

    /// <summary>Silhouettes belong to somebody who is there anyway, and would only count him again.</summary>
    public const int Everything = ~(1 << Silhouette);

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers)
            mask |= 1 << layer;
        return mask;
    }
}
