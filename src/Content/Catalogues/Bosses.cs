namespace Content.Catalogues;

static class Bosses
{
    [Asset(SettingsManager.BossSettingsPath)]
    static BossSettings Catalogue() => new()
    {
        items =
        [
            new() { id = "karcinomorph", nameID = 340000, prefab = Template("Karcinomorph"), attackRange = 5.5f, runSpeed = 6.5f, specialAttackCheck_FrequencyMin = 5, specialAttackCheck_FrequencyMax = 9 },
            new()
            {
                id = "twinsting", nameID = 340001, prefab = Template("Twinsting"), health = 9500, runSpeed = 7, attackRange = 5, expPerKill = 2000,
                specialAttackCheck_FrequencyMin = 3, specialAttackCheck_FrequencyMax = 6,
            },
            new()
            {
                id = "gravelKing", nameID = 340002, prefab = Template("GravelKing"), health = 10000, walkSpeed = 1.5f, runSpeed = 3, attackRange = 5.5f, expPerKill = 3000,
                specialAttackCheck_FrequencyMin = 1.5f, specialAttackCheck_FrequencyMax = 3.5f,
            },
        ],
    };

    static Boss Template(string name) => Resources.Load<SceneObject>($"Bosses/{name}")!.Find<Boss>()!;
}
