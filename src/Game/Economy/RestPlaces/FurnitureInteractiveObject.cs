namespace App.Houses;

/// <summary>Furniture that one can do something with. Each kind is introduced to the player until he has used it once.</summary>
public class FurnitureInteractiveObject : InteractiveObject
{
    SettingsSaveEntity? settingsSave;

    public FurnitureSettingsItem? Settings { get; private set; }

    public FurnitureSpawnPoint? FurniturePoint { get; private set; }

    public bool IsKnownToPlayer { get; private set; }

    public void Initialize(FurnitureSettingsItem settings, FurnitureSpawnPoint spawnPoint)
    {
        (Settings, FurniturePoint) = (settings, spawnPoint);
        Initialize();
    }

    /// <summary>At home only: not through the wall from the street.</summary>
    public override bool IsInReach(Vector3 hero) => base.IsInReach(hero) && OpenRoom.Covers(hero);

    protected override void OnInitialized()
    {
        settingsSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave;
        IsKnownToPlayer = Settings is not null && settingsSave?.knownFurnitureTypes.Contains((int)Settings.type) == true;
    }

    protected override void OnInteract()
    {
        if (IsKnownToPlayer || Settings is null || settingsSave is null)
            return;
        settingsSave.knownFurnitureTypes = [.. settingsSave.knownFurnitureTypes, (int)Settings.type];
        settingsSave.Save();
        IsKnownToPlayer = true;
    }
}
