/*
 * Names the hair lengths whose localized words describe a customer's wish.
 */
namespace App.Minigames.HairDressing;

public enum HairLengthType
{
    [LocalizedEnumValue(11000)] Short = 0,
    [LocalizedEnumValue(11001)] Medium = 1,
    [LocalizedEnumValue(11002)] Long = 2,
}
