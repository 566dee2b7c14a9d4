namespace App.Core;

/// <summary>
/// Notes how much memory the computer has, for everything that is only done where there is plenty: textures in full, say.
/// </summary>
[CreationOrder(WakeOrder.Saves + 1)]
public sealed class GetMemory : Component
{
    /// <summary>In megabytes.</summary>
    const int Plenty = 2000;

    protected override void OnCreated()
    {
        Log.Info($"memory {DeviceMemory.Size}");
        // Between little and plenty, what is set stays.
        if (DeviceMemory.Size != Plenty)
            QualitySettings.SkippedCopies = DeviceMemory.Size < Plenty ? 1 : 0;
        if (ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave is not { } settings)
            return;
        settings.memoryRam = DeviceMemory.Size;
        settings.Save();
    }
}
