namespace App.Minigames;

/// <summary>Who somebody is in the ring, and how good.</summary>
public sealed class FighterStats
{
    /// <summary>The highest levels that somebody can have.</summary>
    public const int MAX_DAMAGE = 5, MAX_SPEED = 5, MAX_SPECIAL_ATTACKS = 10, MAX_FIGHTING_SPEED = 5, MAX_HEALTH = 5;

    /// <summary>What each level adds.</summary>
    public const float MULTIPLIER_DAMAGE = 0.05f, MULTIPLIER_SPEED = 0.6f, MULTIPLIER_FIGHTING_SPEED = 0.4f, MULTIPLIER_HEALTH = 20;

    public const int LOCALIZATION_ID_DAMAGE = 19217, LOCALIZATION_ID_SPEED = 19218, LOCALIZATION_ID_SPECIAL_ATTACKS = 19219,
        LOCALIZATION_ID_FIGHTING_SPEED = 19220, LOCALIZATION_ID_HEALTH = 19221;

    public int DAMAGE_LEVEL = MAX_DAMAGE, SPEED_LEVEL = MAX_SPEED, SPECIAL_ATTACKS_LEVEL = MAX_SPECIAL_ATTACKS,
        FIGHTING_SPEED_LEVEL = MAX_FIGHTING_SPEED, HEALTH_LEVEL = MAX_HEALTH;

    /// <summary>On which side of the ring he fights.</summary>
    public bool LeftSide = true;
    public FightDifficulty FighterDifficulty;
    public string Name = "";

    public string NameDificulty => $"{Name} [{FighterDifficulty}]";

    /// <summary>Counted in whole numbers, so that no level is enough for more than 1: nobody hits harder than others.</summary>
    public int Damage => (int)(1 + MULTIPLIER_DAMAGE * DAMAGE_LEVEL);

    public float Speed => MULTIPLIER_SPEED * SPEED_LEVEL;

    public int SpecialAttacks => SPECIAL_ATTACKS_LEVEL;

    public float FightingSpeed => MULTIPLIER_FIGHTING_SPEED * FIGHTING_SPEED_LEVEL;

    public float BonusHealth => MULTIPLIER_HEALTH * HEALTH_LEVEL;

    public bool CanUseCombos => FighterDifficulty != FightDifficulty.Easy;

    /// <summary>By luck, within what is usual for the difficulty.</summary>
    public void GenerateRandomStats(FightDifficulty difficulty)
    {
        FighterDifficulty = difficulty;
        DAMAGE_LEVEL = Draw(MAX_DAMAGE);
        SPEED_LEVEL = Draw(MAX_SPEED);
        SPECIAL_ATTACKS_LEVEL = Draw(MAX_SPECIAL_ATTACKS);
        FIGHTING_SPEED_LEVEL = Draw(MAX_FIGHTING_SPEED);
        HEALTH_LEVEL = Draw(MAX_HEALTH);
    }

    /// <summary>A line for each of them.</summary>
    public override string ToString() => string.Concat(
        Line(LOCALIZATION_ID_DAMAGE, DAMAGE_LEVEL, MAX_DAMAGE), Line(LOCALIZATION_ID_SPEED, SPEED_LEVEL, MAX_SPEED),
        Line(LOCALIZATION_ID_SPECIAL_ATTACKS, SPECIAL_ATTACKS_LEVEL, MAX_SPECIAL_ATTACKS),
        Line(LOCALIZATION_ID_FIGHTING_SPEED, FIGHTING_SPEED_LEVEL, MAX_FIGHTING_SPEED),
        Line(LOCALIZATION_ID_HEALTH, HEALTH_LEVEL, MAX_HEALTH));

    int Draw(int max)
    {
        const float Difficulties = (int)FightDifficulty.Pro + 1;
        var (from, to) = ((int)FighterDifficulty / Difficulties, ((int)FighterDifficulty + 1) / Difficulties);
        return Math.Clamp((int)(Chance.Range(from, to) * max), 1, max);
    }

    static string Line(int textID, int level, int max) => string.Format(LocalizationManager.GetLocalizedText(textID), level, max) + "\n";
}
