/*
 * Numbers the contents of loot boxes in a short, with localisation ids that do not follow the
 * numbers: Weapon is 1 with 12801, Undefined 0 with 12812.
 */
namespace App.Core;

/// <summary>What a loot box can hold. Kinds that no box of this game gives keep their numbers.</summary>
public enum LootCategory : short
{
    [LocalizedEnumValue(12812)] Undefined = 0,
    [LocalizedEnumValue(12801)] Weapon = 1,
    [LocalizedEnumValue(12802)] Money = 2,
    [LocalizedEnumValue(12803)] Airplane = 3,
    [LocalizedEnumValue(12804)] Car = 4,
    [LocalizedEnumValue(12805)] Skateboard = 5,
    [LocalizedEnumValue(12806)] Nothing = 6,
    [LocalizedEnumValue(12807)] Tank = 7,
    [LocalizedEnumValue(12808)] Motorbike = 8,
    /// <summary>
    /// Shares label 12504 with CurrencyType.BlackJackMoney, yet is 9 here and 3 there, so a cast
    /// between the enums picks the wrong member.
    /// </summary>
    [LocalizedEnumValue(12504)] BlackJackMoney = 9,
    [LocalizedEnumValue(12503)] RouletteMoney = 10,
    [LocalizedEnumValue(12811)] Armor = 11,
    [LocalizedEnumValue(12813)] CasinoMoney = 12,
    [LocalizedEnumValue(12814)] Mech = 13,
    [LocalizedEnumValue(12508)] SuitsSlotMoney = 14,
    [LocalizedEnumValue(12507)] HorsesRaceMoney = 15,
    [LocalizedEnumValue(12816)] Booster = 16,
    UndefinedLootTable = 17,
}
