namespace App.Vehicles;

/// <summary>What the fork of a garbage truck is doing.</summary>
public enum AnimationPitchforkPiece
{
    StartLift = 0,
    Lifting = 1,
    EndLift = 2,
    PitchforkUp = 3,
    PitchforkDown = 4,
}
