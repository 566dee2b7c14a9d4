namespace App.Houses;

/// <summary>What the catalogue and the player's save say about a house.</summary>
public sealed class HouseData(HouseSettingsItem settings)
{
    public HouseSettingsItem Settings { get; } = settings;

    public HouseSaveEntity? Save { get; set; }

    public bool IsOwned => Save is { IsOwned: true };
}
