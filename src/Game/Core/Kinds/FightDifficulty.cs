/*
 * Grades fights from 0 to 3 in rising order; an unset value is Easy.
 */
namespace App.Core;

public enum FightDifficulty
{
    Easy = 0,
    Moderate = 1,
    Hard = 2,
    Pro = 3,
}
