namespace App.Util;

/// <summary>
/// Chooses for the player what suits his computer, once. From then on the options are his.
/// </summary>
[CreationOrder(WakeOrder.Saves + 2)]
public sealed class FirstOptions : Component
{
    protected override void OnCreated()
    {
        if (ServiceLocator.Get<SaveEntities>(showError: true).OrNull() is { } saves)
            Choose(saves);
    }

    public static void Choose(SaveEntities saves)
    {
        if (saves.HistorySave.optionsViewDisplayed)
            return;
        var settings = saves.SettingsSave;
        (settings.graphicQuality, settings.sightSetting) = ForMemory(settings);
        // The best picture is made for a sun that throws shadows.
        settings.enableShadows |= settings.graphicQuality == (int)GraphicsQuality.VeryHigh;
        settings.Save();
        saves.HistorySave.optionsViewDisplayed = true;
        saves.HistorySave.Save();
    }

    /// <summary>
    /// By its megabytes: the quality, and the view distance as a share of the most. The smallest computers keep the distance that is set.
    /// </summary>
    static (int Quality, float Sight) ForMemory(SettingsSaveEntity settings) => settings.memoryRam switch
    {
        < 2500 => (0, settings.sightSetting),
        < 3000 => (1, 0.5f),
        < 4000 => (2, 0.7f),
        _ => (3, 1),
    };
}
