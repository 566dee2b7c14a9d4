namespace App.Scenery;

/// <summary>Where a vehicle comes by, a board goes ahead of it.</summary>
public sealed class checkCarPos : Component
{
    /// <summary>Where the board goes.</summary>
    public Transform? pos;
    public changePositionbanner? changepositionbanner;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.HandleTrigger || !pos.Exists())
            return;
        Log.Info(Object.Name);
        changepositionbanner.OrNull()?.setPosEvent(pos);
    }
}
