namespace App.Vehicles;

/// <summary>One shape of a skate park's ramps, in its own frame.</summary>
public sealed class RampData : Asset
{
    /// <summary>Out of the ramp's wall.</summary>
    public Vector3 vertNormal;

    /// <summary>On the upper edge.</summary>
    public Vector3 copingPosition;

    /// <summary>From this height on a jump goes up along the wall.</summary>
    public float minVertY;
    public bool isCorner;
}
