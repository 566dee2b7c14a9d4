namespace App.Minigames;

/// <summary>A team of opponents.</summary>
public sealed class PrisonFightSettingsItem
{
    /// <summary>How good each of them is.</summary>
    public FightDifficulty[] fightedEnemies = [];
}
