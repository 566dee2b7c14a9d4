namespace App.RPG.Skills;

/// <summary>A skill that the hero has learned. Its level changes his attributes.</summary>
public sealed class Skill(SkillSettingsItem settings, ISkillData data) : IAttributeModifier
{
    public SkillSettingsItem Settings { get; } = settings;

    public ISkillData Data { get; } = data;

    public int Level => Data.Level;

    public bool CanUpgrade => Level < Settings.levels.Length;

    public void GetModifiers(List<AttributeData> list) => list.AddRange(Settings.GetAttributesData(Level) ?? []);
}
