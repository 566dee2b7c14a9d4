/*
 * Tells curly hair from straight, for definitions and spoken wishes.
 */
namespace App.Minigames.HairDressing;

public enum HairType
{
    [LocalizedEnumValue(11005)] Curly = 0,
    [LocalizedEnumValue(11006)] Straight = 1,
}
