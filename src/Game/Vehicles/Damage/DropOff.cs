namespace App.Vehicles;

/// <summary>A bumper, bonnet or door that falls off when it is bent.</summary>
public sealed class DropOff : Component, IRepairable
{
    public void Process() { } // open
    public void Now() { } // open
    public void Repair() { } // open
}
