namespace Content.Catalogues;

/// <summary>The editions of the game. Vexmoor is the one that is shipped.</summary>
static class Editions
{
    [Asset("Editions/Vexmoor")]
    static GameConfigAsset Vexmoor() => new()
    {
        title = GameTitle.Vexmoor,
        TitleAndorid = "Vexmoor",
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
        skills = new()
        {
            skills =
            {
                new() { skillID = "laserEyes", level = 1 },
                new() { skillID = "tornado" },
                new() { skillID = "blackHole" },
                new() { skillID = "ironBody" },
                new() { skillID = "deepBreath" },
                new() { skillID = "quickRecovery" },
                new() { skillID = "heavyHands" },
                new() { skillID = "thickSkin" },
                new() { skillID = "goodCustomer" },
            },
        },
        weapons = new() { weapons = { new("pistol"), new("grenade") } },
    };
}
