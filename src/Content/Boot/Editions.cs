using Content.Money;

namespace Content.Boot;

/// <summary>The editions of the game.</summary>
public static class Editions
{
    /// <summary>The one that players get.</summary>
    public static GameConfigAsset Shipped => Resources.Load<GameConfigAsset>("Editions/Vexmoor")!;

    [Asset("Editions/Vexmoor")]
    static GameConfigAsset Vexmoor() => new()
    {
        title = GameTitle.Vexmoor,
        titleName = "Comet Bay",
        killMoneyPercentage = Economy.GunmenWithMoney,
        minKillMoney = Economy.LeastOnGunman,
        maxKillMoney = Economy.MostOnGunman,
        hasDog = true,
        allowedMiniGameScenes =
        [
            SceneType.HairDressingMiniGame, SceneType.RouletteMiniGame, SceneType.CasinoMiniGame, SceneType.BlackJackMiniGame,
            SceneType.DancingMiniGame, SceneType.AirTracksMinigame, SceneType.PrisonFightClub,
        ],
        isAllowedLoots = true,
        // Eleven in the streets, and one in each of the four homes.
        numberOfGarages = 15,
        skills = LearnFrom("hurl", "lift", "blackHole", "laserEyes"),
        weapons = new() { weapons = { new("grenade"), new("stickyRocket"), new("knives") } },
    };

    /// <summary>Every skill there is; these the player has from the start, the first powers among them on his buttons.</summary>
    static SkillsPreset LearnFrom(params ReadOnlySpan<string> knownSkillIDs)
    {
        var preset = new SkillsPreset();
        foreach (var known in knownSkillIDs)
            preset.skills.Add(new() { skillID = known, level = 1 });
        preset.ImportAllSkills();
        return preset;
    }
}
