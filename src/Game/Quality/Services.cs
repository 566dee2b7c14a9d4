namespace App.Util;

/// <summary>Tells everybody when the computer runs short of memory, so that they drop what they can do without.</summary>
public sealed class Services : Component
{
    const float SecondsBetweenChecks = 5;

    int collections;
    bool wasShort;

    protected override void OnCreated() => Invoke(CheckMemory, SecondsBetweenChecks, SecondsBetweenChecks);

    void CheckMemory()
    {
        // Nothing is known anew before the next collection.
        if (collections == GC.CollectionCount(0))
            return;
        collections = GC.CollectionCount(0);
        var isShort = DeviceMemory.IsShort();
        if (isShort && !wasShort)
            ServiceLocator.SendMessage(MessageID.Game.LowMemoryWarning, this);
        wasShort = isShort;
    }
}
