namespace App.Minigames.HairDressing;

public enum ChairState : byte
{
    Release = 0,
    Occupy = 1,
}
