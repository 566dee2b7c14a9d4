namespace App.Garages;

/// <summary>What the doors of a garage are doing.</summary>
public enum GarageDoorsState
{
    Opening = 0,
    Closing = 1,
    Opened = 2,
    Closed = 3,
}
