namespace App.Minigames.HairDressing;

public sealed class BarberChairManager : ChairManagerBase<BarberChair>;
