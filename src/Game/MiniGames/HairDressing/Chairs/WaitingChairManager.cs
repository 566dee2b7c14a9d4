namespace App.Minigames.HairDressing;

public sealed class WaitingChairManager : ChairManagerBase<WaitingChair>;
