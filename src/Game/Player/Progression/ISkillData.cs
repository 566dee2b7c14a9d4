namespace App.RPG.Skills;

/// <summary>How far the player has come with one skill.</summary>
public interface ISkillData
{
    string ID { get; }
    int Level { get; }

    /// <summary>The edition gives it for free, so a reset leaves it learned.</summary>
    bool IsAlwaysLearned { get; }
}
