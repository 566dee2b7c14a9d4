namespace App.Minigames.HairDressing;

/// <summary>The chairs in which hair is cut.</summary>
public sealed class BarberChairManager : ChairManagerBase<BarberChair>;
