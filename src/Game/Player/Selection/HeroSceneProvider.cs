namespace App.Player;

/// <summary>Brings the chosen hero into a scene.</summary>
public sealed class HeroSceneProvider : Component
{
    public HeroSettings? heroSettings;
    public SpawnPoint? enterSceneSpawnPoint;

    public SceneObject? Player { get; private set; } // open
    public GameTitle CurrentHeroType { get; private set; } // open
    public HeroSettingItem? CurrentHeroSettings { get; private set; } // open
    public HeroModelItem? CurrentHeroModel { get; private set; } // open
}
