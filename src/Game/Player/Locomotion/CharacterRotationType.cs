namespace App.Player;

public enum CharacterRotationType
{
    None = 0,
    LostWall = 1,
    StandUp = 2,
    Flip = 3,
}
