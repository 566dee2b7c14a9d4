namespace App.Vehicles;

/// <summary>Brings a car that has lost its driver to rest.</summary>
public sealed class CarStopper : Component
{
    /// <summary>The car has no driver, and this is at work.</summary>
    public bool Stopping { get; private set; }

    /// <summary>Leaves the car alone for a while, so that a rope can pull it.</summary>
    public void Paralyze() { } // open
}
