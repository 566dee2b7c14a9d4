namespace Content.Catalogues;

static class Bosses
{
    [Asset(SettingsManager.BossSettingsPath)]
    static BossSettings Catalogue() => new()
    {
        items =
        [
            new() { id = "karcinomorph", nameID = 340000, prefab = Template("Karcinomorph"), attackRange = 5.5f, runSpeed = 6.5f, specialAttackCheck_FrequencyMin = 5, specialAttackCheck_FrequencyMax = 9 },
        ],
    };

    static Boss Template(string name) => Resources.Load<SceneObject>($"Bosses/{name}")!.Find<Boss>()!;
}
