namespace App.Traffic;

/// <summary>Where a car drives that may have to get past things.</summary>
interface IWay
{
    /// <summary>Metres a second that are allowed here.</summary>
    float SpeedLimit { get; }

    /// <summary>Keeps up with the car, once a physics step; false when the way is at its end or lost.</summary>
    bool Follow();

    /// <summary>The point so many metres ahead.</summary>
    Vector3 Ahead(float distance);

    /// <summary>Metres on which anything can be in the way.</summary>
    float Length => float.MaxValue;

    /// <summary>What one drives to is no obstacle.</summary>
    SceneObject? Goal { get; }
}
