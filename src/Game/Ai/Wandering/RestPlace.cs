namespace App.AI;

/// <summary>A seat for one. The object stands where the feet are and looks as one looks who sits there.</summary>
public sealed class RestPlace : Component
{
    /// <summary>In the place's own space: no path leads right up to a seat.</summary>
    public Vector3 approach = new(0, 0, 0.5f);

    /// <summary>Whoever sits here or is on the way.</summary>
    public Component? Guest { get; set; }

    public bool IsFree => !Guest.Exists();

    public Vector3 Approach => Transform.TransformPoint(approach);
}
