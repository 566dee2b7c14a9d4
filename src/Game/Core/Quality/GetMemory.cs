namespace App.Core;

/// <summary>Notes how much memory the computer has, for everything that is only done where there is plenty.</summary>
[CreationOrder(WakeOrder.Saves + 1)]
public sealed class GetMemory : Component
{
    protected override void OnCreated()
    {
        Log.Info($"memory {DeviceMemory.Size}");
        if (ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave is not { } settings)
            return;
        settings.memoryRam = DeviceMemory.Size;
        settings.Save();
    }
}
