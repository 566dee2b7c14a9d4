namespace App.Traffic;

/// <summary>Brakes a car hard, with marks on the road.</summary>
public sealed class SkidBrake : AbstractAIScript
{
    public void ForceBrake(float duration) { } // open

    public bool IsBreaking() => false; // open
}
