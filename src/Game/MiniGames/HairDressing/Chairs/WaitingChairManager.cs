namespace App.Minigames.HairDressing;

/// <summary>The chairs for whoever comes while all others are taken.</summary>
public sealed class WaitingChairManager : ChairManagerBase<WaitingChair>;
