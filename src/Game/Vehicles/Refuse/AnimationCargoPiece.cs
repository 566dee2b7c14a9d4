namespace App.Vehicles;

/// <summary>Where the box of a garbage truck goes.</summary>
public enum AnimationCargoPiece
{
    CargoDown = 0,
    CargoUp = 1,
}
