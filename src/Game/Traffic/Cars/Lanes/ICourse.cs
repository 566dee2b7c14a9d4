namespace App.Traffic;

/// <summary>Where a car drives that may have to get past things.</summary>
interface ICourse
{
    /// <summary>Metres on which anything can be in the way.</summary>
    float Length => float.MaxValue;

    /// <summary>What one drives to is no obstacle.</summary>
    SceneObject? Goal => null;

    /// <summary>The point so many metres ahead.</summary>
    Vector3 Ahead(float distance);
}
