namespace App.Minigames.HairDressing;

/// <summary>Whether a chair is free or taken.</summary>
public enum ChairState : byte
{
    Release = 0,
    Occupy = 1,
}
