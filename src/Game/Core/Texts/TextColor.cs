/*
 * Picks a text's colour; only the first three have a rich-text format.
 */
namespace App.GUI;

public enum TextColor
{
    Green = 0,
    Red = 1,
    White = 2,
    Yellow = 3,
    Purple = 4,
    Blue = 5,
}
