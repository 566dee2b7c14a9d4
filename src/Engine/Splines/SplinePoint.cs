namespace Engine.Splines;

/// <summary>A control point with its two handles, all in the spline's own space.</summary>
public record struct SplinePoint(Vector3 Position, Vector3 HandleIn, Vector3 HandleOut);
