namespace App.Vehicles;

/// <summary>How far the work of a garbage truck is.</summary>
public enum MissionPiece
{
    Empty = 0,
    Collecting = 1,
    Landfill = 2,
    Done = 3,
}
