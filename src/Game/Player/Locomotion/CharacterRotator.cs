namespace App.Player;

/// <summary>Turns a body upright after climbs, falls and flips, about a point that stays where it is.</summary>
public sealed class CharacterRotator : Component
{
    public float flipRotationSpeed = 350, standUpRotationSpeed = 350, commonRotationSpeed = 180;
    public float flipDownForce = 1000;

    public bool FixingRotation { get; private set; }

    public void StandUp(Quaternion targetRotation, Transform rotationPoint) { } // open

    public void CommonRotate(Quaternion targetRotation, Transform rotationPoint) { } // open

    public void Flip(Transform rotationPoint) { } // open

    public void Interrupt() => FixingRotation = false;
}
