namespace Content.Catalogues;

/// <summary>Small catalogues that several screens use.</summary>
static class Shared
{
    [Asset(SettingsManager.CurrencySettingsPath)]
    static CurrencySettings Currencies() => new()
    {
        currencySettings = Array.ConvertAll(Enum.GetValues<CurrencyType>(), type => new CurrencySetting { currencyType = type }),
    };

    [Asset(SettingsManager.InteractiveActionSettingsPath)]
    static InteractiveActionSettings Interactions() => new()
    {
        items = [new() { id = "cashMachine", m_InteractiveActionType = InteractiveActionType.ATMInteraction }],
    };

    [Asset(SettingsManager.SoundSettingsPath)]
    static SoundSettings Sounds() => new();
}
