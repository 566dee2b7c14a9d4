namespace Content.Powers;

static class PowerCatalogue
{
    [Asset(SettingsManager.AbilitySettingsPath)]
    static AbilitySettings Catalogue() => new() { items = [.. PowerSheet.All.Select(sheet => sheet.Power)] };
}
