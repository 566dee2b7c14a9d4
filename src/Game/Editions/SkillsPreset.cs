namespace App.RPG.Skills;

/// <summary>The skills that exist in an edition.</summary>
public sealed class SkillsPreset : Asset
{
    public List<SkillPresetData> skills = [];

    /// <summary>Adds every skill of the catalogue that is missing here and not disabled, not yet learned.</summary>
    public void ImportAllSkills()
    {
        foreach (SettingsItem item in SettingsManager.SkillSettings?.Items ?? [])
            if (item.ID.HasValue() && !item.IsDisabled && !skills.Exists(skill => skill.skillID == item.ID))
                skills.Add(new SkillPresetData { skillID = item.ID });
    }
}
