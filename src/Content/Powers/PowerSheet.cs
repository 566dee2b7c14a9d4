using Content.Catalogues;

namespace Content.Powers;

/// <summary>
/// What the lists of the game say about one power. Each power has a file of its own in this folder with its sheet, its template, its
/// icon and its sounds; <c>[Asset("PowerSheets/Name")]</c> on the sheet puts it into the catalogues of powers and of skills.
/// </summary>
sealed class PowerSheet : Asset
{
    /// <summary>
    /// Its place on the skills screen; 10 and more apart, so that others fit in between. From 900 on: powers that nobody learns.
    /// </summary>
    public required int Order { get; init; }

    public required AbilitySettingsItem Power { get; init; }

    /// <summary>How the hero learns it; null for a power that he has anyway, or never gets.</summary>
    public SkillSettingsItem? Skill { get; private init; }

    /// <summary>All there are.</summary>
    public static IEnumerable<PowerSheet> All => Resources.LoadAll<PowerSheet>("PowerSheets").OrderBy(sheet => sheet.Order);

    /// <summary>A power that the hero learns and puts on a button.</summary>
    /// <param name="nameID">Of its name; its description stands right behind.</param>
    /// <param name="levels">
    /// What each level changes, of the power or of the hero himself. The first only unlocks the power, so it is mostly empty.
    /// </param>
    public static PowerSheet Learned(int order, int nameID, string icon, AbilitySettingsItem power, params AttributeData[][] levels)
    {
        var skill = Skills.Skill(power.id, nameID, icon, levels);
        (skill.isAbility, skill.abilityID, power.icon) = (true, power.id, skill.icon);
        return new() { Order = order, Power = power, Skill = skill };
    }
}
