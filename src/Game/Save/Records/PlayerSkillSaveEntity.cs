namespace App.Save;

/// <summary>What the player has learned in the mini games.</summary>
public sealed class PlayerSkillSaveEntity(string parentKey)
    : RecordSaveEntity<PlayerSkillSaveEntity, PlayerSkillData>(parentKey, "playerSkillSaveEntity")
{
    public PlayerSkillData PlayerSkillData => Record;
}
