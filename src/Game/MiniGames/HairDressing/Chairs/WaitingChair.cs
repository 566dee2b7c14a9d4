namespace App.Minigames.HairDressing;

/// <summary>For those who come when every barber chair is taken. Nobody calls them up later.</summary>
public sealed class WaitingChair : ChairBase;
