/*
 * Lists the bosses with their health, speeds, reach and the shortest and longest time between
 * checks for a special attack. Values that an entry leaves out, such as walkSpeed for the first
 * two, keep the defaults of its type.
 */
namespace Content.Catalogues;

static class Bosses
{
    [Asset(SettingsManager.BossSettingsPath)]
    static BossSettings Catalogue() => new()
    {
        // A hero of level 5 with a rifle and rounds worth a thousand wins about every other fight, in three to five minutes.
        items =
        [
            new() { id = "karcinomorph", nameID = 340000, prefab = Template("Karcinomorph"), health = 6000, attackRange = 5.5f,
                runSpeed = 5.2f, specialAttackCheck_FrequencyMin = 6, specialAttackCheck_FrequencyMax = 10 },
            new()
            {
                id = "twinsting", nameID = 340001, prefab = Template("Twinsting"), health = 3600, runSpeed = 5.1f, attackRange = 5,
                expPerKill = 2000,
                specialAttackCheck_FrequencyMin = 3.5f, specialAttackCheck_FrequencyMax = 7.5f,
            },
            new()
            {
                id = "gravelKing", nameID = 340002, prefab = Template("GravelKing"), health = 3600, walkSpeed = 1.5f, runSpeed = 3,
                attackRange = 5.5f, expPerKill = 3000,
                specialAttackCheck_FrequencyMin = 4.5f, specialAttackCheck_FrequencyMax = 8,
            },
        ],
    };

    /// <summary>
    /// Takes the Boss component out of the loaded template, so each name needs a scene object under
    /// Bosses that carries one.
    /// </summary>
    static Boss Template(string name) => Resources.Load<SceneObject>($"Bosses/{name}")!.Find<Boss>()!;
}
