namespace Content.Powers;

/// <summary>All powers from their sheets, in the list from which the rules take them.</summary>
static class PowerCatalogue
{
    [Asset(SettingsManager.AbilitySettingsPath)]
    static AbilitySettings Catalogue() => new() { items = [.. PowerSheet.All.Select(sheet => sheet.Power)] };
}
