namespace App.Save;

/// <summary>Stays through all scenes, for the online services of a device.</summary>
public sealed class MobileServicesInitializer : Component
{
    static readonly Kept<bool> isInitialized = new(() => false);

    public static bool IsInitialized => isInitialized.Value;

    public static void Initialize() => isInitialized.Value = true;

    protected override void OnFirstFrame()
    {
        if (IsInitialized)
            return;
        Object.KeepAcrossScenes();
        Initialize();
    }
}
