namespace App.Traffic;

/// <summary>Where somebody in a hurry drives.</summary>
interface IWay : ICourse
{
    /// <summary>Metres a second that are allowed here.</summary>
    float SpeedLimit { get; }

    /// <summary>Keeps up with the car, once a physics step; false when the way is at its end or lost.</summary>
    bool Follow();
}
