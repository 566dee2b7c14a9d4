namespace App.Dogs;

/// <summary>A place beside the hero that one of his dogs keeps to.</summary>
public sealed class DogSpot : BaseBehaviour
{
    public DogManager.DogSlot slot;

    public DogManager.DogSlot Slot => slot;
}
