namespace App.Garages;

public enum GarageDoorsState
{
    Opening = 0,
    Closing = 1,
    Opened = 2,
    Closed = 3,
}
