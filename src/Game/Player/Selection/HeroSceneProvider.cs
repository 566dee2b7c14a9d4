namespace App.Player;

/// <summary>Brings the chosen hero into a scene.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed class HeroSceneProvider : Component
{
    public HeroSettings? heroSettings;
    public SpawnPoint? enterSceneSpawnPoint;

    public SceneObject? Player { get; private set; }
    public GameTitle CurrentHeroType { get; private set; }
    public HeroSettingItem? CurrentHeroSettings { get; private set; }
    public HeroModelItem? CurrentHeroModel { get; private set; }

    protected override void OnCreated()
    {
        // A scene may hold a hero for trying it out. There is one at a time, so he makes room for the chosen one.
        World.FindByTag(Tags.Player).OrNull()?.Active = false;
        CurrentHeroType = GameConfigProvider.Instance.GameConfig.GameTitle;
        if (heroSettings?.GetHeroSetting(CurrentHeroType) is not { } settings)
            return;
        var save = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave;
        CurrentHeroSettings = settings;
        CurrentHeroModel = settings.HeroModelItems.Chosen(save?.characterIndex ?? 0);
        var template = CurrentHeroModel is null ? null : Resources.Load<SceneObject>(CurrentHeroModel.HeroTemplatePath);
        if (!template.Exists())
            return;
        var place = enterSceneSpawnPoint.Exists() ? enterSceneSpawnPoint.Transform : Transform;
        Player = template.Instantiate(place.Position, place.Rotation);
        ChosenHero.Introduce(Player, save?.colorIndex ?? 0);
    }
}
