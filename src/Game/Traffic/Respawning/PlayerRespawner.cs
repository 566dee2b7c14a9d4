namespace App.Spawn;

/// <summary>Brings the player back after death or arrest, for a price.</summary>
public sealed class PlayerRespawner : Component
{
    public int MoneyDeadPenalty = 200;

    public event Action? AfterRespawn { add { } remove { } } // open

    /// <summary>What the last return took.</summary>
    public int LostMoney { get; set; }
    public float LostArmor { get; set; }
    public GunType LostWeapon { get; set; }
    public RespawnType RespawnReason { get; set; }

    public void ReturnLostItems(bool weapon, bool armor, bool money) { } // open

    public bool HasLostItems(bool weapon, bool armor, bool money) =>
        (weapon && LostWeapon != GunType.Unknown) || (armor && LostArmor != 0) || (money && LostMoney != 0);

    public enum RespawnType
    {
        Busted = 0,
        Dead = 1,
    }
}
