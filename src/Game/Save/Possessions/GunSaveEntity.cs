namespace App.Save;

/// <summary>What the player has of one weapon kind.</summary>
public sealed class GunSaveEntity : CloudSaveEntity<GunSaveEntity>
{
    public bool buyed;

    /// <summary>Loaded rounds; for grenades and bombs, the pieces carried.</summary>
    public int ammo;
    public int ammoReserve;

    /// <summary>Lent by a festival.</summary>
    public bool isFromGameEvent;

    public GunSaveEntity(string parentKey, string key, GunType gunType)
    {
        GenerateEntityKey(parentKey, key);
        GunType = gunType;
    }

    public GunType GunType { get; }

    public bool IsOwned => buyed || isFromGameEvent;

    public bool IsGrenade => GunType.IsGrenade();

    public bool IsGun => GunType.IsGun();

    public bool IsMelee => GunType.IsMelee();

    protected override void Exchange(ValueExchange values)
    {
        // Grenades and bombs are no weapon to own: whoever has some can throw them.
        values.Value("buyed", ref buyed, absent: !IsGun && !IsMelee);
        values.Value("ammo", ref ammo);
        values.Value("ammoReserve", ref ammoReserve);
        values.Value("isFromGameEvent", ref isFromGameEvent);
    }

    protected override void OnCloudDataMerge(GunSaveEntity cloudData)
    {
        if (!buyed && !cloudData.buyed)
            return;
        buyed = true;
        ammo = ammo.PlusSaturated(cloudData.ammo);
        ammoReserve = ammoReserve.PlusSaturated(cloudData.ammoReserve);
        isFromGameEvent = cloudData.isFromGameEvent;
    }
}
