namespace App.Player;

/// <summary>Why the hero's body turns over by itself: off the edge of a wall, back onto his feet, or in a flip.</summary>
public enum CharacterRotationType
{
    None = 0,
    LostWall = 1,
    StandUp = 2,
    Flip = 3,
}
