namespace Engine.Splines;

/// <summary>A control point, in the spline's own space. Call <see cref="Spline.Refresh"/> after changing one.</summary>
public sealed class SplinePoint(Vector3 position)
{
    public Vector3 position = position;

    /// <summary>Lays the handles along the curve; otherwise they are the designer's.</summary>
    public bool autoHandles = true;

    /// <summary>Length of the automatic handles, as a part of the way to the neighbour. Zero makes a sharp corner.</summary>
    public float handleLength = 1 / 3f;

    /// <summary>From the point to its handles.</summary>
    public Vector3 handleIn, handleOut;

    /// <summary>Degrees by which the curve leans to the left here.</summary>
    public float roll;

    /// <summary>A designer's values for this place, blended on the way to the next point.</summary>
    public Vector3[] vectors = [];

    /// <summary>Whether followers may take another way at this point's junction.</summary>
    public bool usesJunction = true;

    public SplinePoint() : this(Vector3.Zero)
    {
    }

    /// <summary>The place it shares with points of other splines, if any.</summary>
    public SplineJunction? Junction { get; internal set; }

    /// <summary>Metres from the spline's start.</summary>
    public float Distance { get; internal set; }

    /// <summary>The spline it is part of, once that spline has been looked at.</summary>
    public Spline? Spline { get; internal set; }
}
