namespace Content.Catalogues;

/// <summary>The editions of the game. Vexmoor is the one that is shipped.</summary>
static class Editions
{
    [Asset("Editions/Vexmoor")]
    static GameConfigAsset Vexmoor() => new()
    {
        title = GameTitle.Vexmoor,
        titleName = "Comet Bay",
        killMoneyPercentage = 60,
        minKillMoney = 20,
        maxKillMoney = 120,
        hasDog = true,
        allowedMiniGameScenes =
        [
            SceneType.HairDressingMiniGame, SceneType.RouletteMiniGame, SceneType.CasinoMiniGame, SceneType.BlackJackMiniGame,
            SceneType.DancingMiniGame, SceneType.AirTracksMinigame, SceneType.PrisonFightClub,
        ],
        isAllowedLoots = true,
        numberOfGarages = 11,
        skills = LearnFrom("laserEyes"),
        weapons = new() { weapons = { new("pistol"), new("grenade") } },
    };

    /// <summary>Every skill there is; this one the player has from the start.</summary>
    static SkillsPreset LearnFrom(string knownSkillID)
    {
        var preset = new SkillsPreset { skills = { new() { skillID = knownSkillID, level = 1 } } };
        preset.ImportAllSkills();
        return preset;
    }
}
