namespace Content.Catalogues;

static class Bosses
{
    [Asset(SettingsManager.BossSettingsPath)]
    static BossSettings Catalogue() => new()
    {
        items =
        [
            new() { id = "gravelKing", nameID = 27000 },
            new() { id = "theTide", nameID = 27001, health = 14000, runSpeed = 8, attackRange = 6, expPerKill = 2000 },
        ],
    };
}
