namespace App.Scenery;

/// <summary>Isn't there on a small computer.</summary>
public sealed class AdmixMemOptimal : Component
{
    /// <summary>In megabytes.</summary>
    public int minMemory = 1500;

    protected override void OnCreated()
    {
        if (DeviceMemory.Size < minMemory)
            Object.Active = false;
    }
}
