namespace App.Util;

/// <summary>Tells everybody when the computer runs short of memory, so that they drop what they can do without.</summary>
public sealed class Services : Component
{
    const float SecondsBetweenChecks = 5;

    bool wasShort;

    protected override void OnCreated() => Invoke(CheckMemory, SecondsBetweenChecks, SecondsBetweenChecks);

    void CheckMemory()
    {
        var isShort = DeviceMemory.IsShort();
        if (isShort && !wasShort)
            ServiceLocator.SendMessage(MessageID.Game.LowMemoryWarning, this);
        wasShort = isShort;
    }
}
