using Content.Powers;
using Content.Ui;

namespace Content.Catalogues;

using static AttributeType;

static class Skills
{
    [Asset(SettingsManager.SkillSettingsPath)]
    static SkillSettings Catalogue() => new()
    {
        items =
        [
            Skill("ironBody", 22000, "Heart", [Percent(MaxHealth, 10)], [Percent(MaxHealth, 20)], [Percent(MaxHealth, 35)]),
            Skill("deepBreath", 22002, "Energy", [Percent(MaxEnergy, 15)], [Percent(MaxEnergy, 30)], [Percent(MaxEnergy, 50)]),
            Skill("quickRecovery", 22004, "Clock", [Percent(EnergyRegeneration, 15)], [Percent(EnergyRegeneration, 35)]),
            Skill("heavyHands", 22006, "Punch",
                [Percent(MeleeDamage, 15)], [Percent(MeleeDamage, 30)], [Percent(MeleeDamage, 50)]),
            Skill("thickSkin", 22008, "Shield", [Percent(BulletDamageResist, 10)], [Percent(BulletDamageResist, 20)]),
            Skill("goodCustomer", 22010, "Bag", [Percent(WeaponsCost, -10)], [Percent(WeaponsCost, -20)]),
            Skill("goodService", 22018, "Car", [Percent(JobReward, 20)], [Percent(JobReward, 40)], [Percent(JobReward, 60)]),
            // With more, blackjack would pay out more than it takes to whoever plays it well.
            Skill("luckyHand", 22900, "Dice", [Percent(GamblingWinReward, 0.1f)], [Percent(GamblingWinReward, 0.2f)]),
            .. PowerSheet.All.Select(sheet => sheet.Skill).OfType<SkillSettingsItem>(),
        ],
    };

    /// <summary>The description stands right behind the name.</summary>
    public static SkillSettingsItem Skill(string id, int nameID, string icon, params AttributeData[][] levels) => new()
    {
        id = id,
        icon = UiKit.Icon(icon),
        nameID = nameID,
        descriptionID = nameID + 1,
        levels = Array.ConvertAll(levels, changes => new SkillLevel { Data = changes }),
    };

    /// <summary>A change by so many percent.</summary>
    public static AttributeData Percent(AttributeType attribute, float value) =>
        new() { Attribute = attribute, Value = value, IsPercentual = true };
}
