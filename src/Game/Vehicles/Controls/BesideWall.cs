namespace App.Vehicles;

/// <summary>
/// Whoever wants to turn off and is still beside the last house holds the key against its wall. His wheels then stay straight until it
/// ends: turned into the wall, they would brake him.
/// </summary>
sealed class BesideWall
{
    /// <summary>Seconds for which a touch counts: a vehicle bounces a little.</summary>
    const float Lasting = 0.15f;

    /// <summary>How much a touch pushes aside at least; less, and he has run into it.</summary>
    const float Aside = 0.5f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);

    float touchedAt = float.MinValue;

    /// <summary>-1 is to the left, 1 to the right.</summary>
    int side;

    /// <summary>Call it for what touches the vehicle.</summary>
    internal void Feel(Transform vehicle, in Collision touch)
    {
        var push = Vector3.Dot(touch.Normal, vehicle.Right);
        if (!touch.OtherBody.Exists() && (walls & 1 << touch.Other.Object.Layer) != 0 && MathF.Abs(push) > Aside)
            (touchedAt, side) = (Time.PhysicsNow, -MathF.Sign(push));
    }

    /// <param name="steering">-1 to 1.</param>
    internal float Ease(float steering) => steering * side > 0 && Time.PhysicsNow <= touchedAt + Lasting ? 0 : steering;
}
