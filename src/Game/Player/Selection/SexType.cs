/*
 * The numbers start at 1, so a default value of 0 is neither.
 */
namespace App.Player;

public enum SexType
{
    Man = 1,
    Woman = 2,
}
