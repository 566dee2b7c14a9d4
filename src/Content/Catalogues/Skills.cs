/*
 * Lists the skills that can be learned and what each of their levels changes. Skill puts an entry
 * together from arrays of changes, one array a level, and Percent and Plus make the single
 * changes. The list ends with the skills that the power sheets bring along, so a new power with a
 * skill needs no line here.
 */
using Content.Powers;
using Content.Ui;

namespace Content.Catalogues;

using static AttributeType;

/// <summary>
/// Text numbers go in pairs, because Skill takes nameID + 1 for the description: ironBody uses
/// 22000 and 22001. A new skill needs two free numbers.
/// </summary>
static class Skills
{
    /// <summary>
    /// The number of arrays is the number of levels: ironBody has three, thickSkin two. Values are
    /// in percent, so 10 is a tenth and the 0.1f of luckyHand is a thousandth. For costs a negative
    /// value makes things cheaper, as with the -25 of ClimbEnergyCost. OfType at the end drops the
    /// sheets whose Skill is null.
    /// </summary>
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
            // The highest number unlocks every grab there is.
            Skill("wrestling", 22020, "Kick", [Plus(CombatMovesLevel, 3), Percent(MeleeComboChance, 5)],
                [Plus(CombatMovesLevel, 6), Percent(MeleeComboChance, 10)], [Plus(CombatMovesLevel, 10), Percent(MeleeComboChance, 15)]),
            Skill("thickSkin", 22008, "Shield", [Percent(BulletDamageResist, 10)], [Percent(BulletDamageResist, 20)]),
            Skill("lightFeet", 22022, "Run", [Percent(BulletEvadeChance, 5), Percent(MeleeDamageResist, 10)],
                [Percent(BulletEvadeChance, 10), Percent(MeleeDamageResist, 20)]),
            Skill("longRope", 22024, "Rope", [Percent(RopeMaxRange, 25), Percent(RopeMovementSpeed, 15)],
                [Percent(RopeMaxRange, 50), Percent(RopeMovementSpeed, 30)]),
            Skill("strongFingers", 22026, "Climb", [Percent(ClimbEnergyCost, -25)], [Percent(ClimbEnergyCost, -50)]),
            Skill("plainFace", 22028, "Mask", [Percent(CrimeLossSpeed, 25)], [Percent(CrimeLossSpeed, 50)]),
            Skill("goodCustomer", 22010, "Bag", [Percent(WeaponsCost, -10)], [Percent(WeaponsCost, -20)]),
            Skill("goodService", 22018, "Car", [Percent(JobReward, 20)], [Percent(JobReward, 40)], [Percent(JobReward, 60)]),
            Skill("goodName", 22030, "Trophy", [Percent(QuestReward, 10), Percent(AirTracksReward, 10)],
                [Percent(QuestReward, 20), Percent(AirTracksReward, 20)]),
            // SkatesCost is a discount; the others change the price.
            Skill("haggler", 22032, "House",
                [Percent(ClothesCost, -5), Percent(SkatesCost, 5), Percent(HouseholdCost, -5), Percent(AirplaneCost, -5)],
                [Percent(ClothesCost, -10), Percent(SkatesCost, 10), Percent(HouseholdCost, -10), Percent(AirplaneCost, -10)]),
            Skill("quickFingers", 22034, "Hand", [Plus(HackingTime, 4), Percent(HackingReward, 25)],
                [Plus(HackingTime, 8), Percent(HackingReward, 50)]),
            Skill("broker", 22036, "Coin", [Plus(InvestmentSlots, 1)], [Plus(InvestmentSlots, 3)]),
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

    /// <summary>
    /// Leaves IsPercentual unset, so the value is an amount and not a share: Plus(InvestmentSlots,
    /// 1) is one more slot, whereas Percent with the same value would be a hundredth more.
    /// </summary>
    static AttributeData Plus(AttributeType attribute, float value) => new() { Attribute = attribute, Value = value };
}
