namespace App.AI;

/// <summary>A place where somebody likes to stay for a while, looking ahead.</summary>
public sealed class RestingPlace : Component
{
    /// <summary>One sits here. The object stands where the feet are, the seat is behind them.</summary>
    public bool isSeat;

    /// <summary>What there is to look at, if anything.</summary>
    public Transform? sight;

    /// <summary>Seconds.</summary>
    public float shortestStay = 8, longestStay = 24;

    /// <summary>Whoever is here or on the way.</summary>
    public Component? Guest { get; set; }

    /// <summary>In the spot's own space: where one comes from. No path leads right up to a seat.</summary>
    public Vector3 approach;

    public bool IsFree => !Guest.Exists();

    public Vector3 Approach => Transform.TransformPoint(approach);
}
