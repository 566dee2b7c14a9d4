namespace App.Quests;

/// <summary>Books whatever the player receives into his saved progress.</summary>
public sealed class CollectServices : Component
{
    readonly List<ICollectService> collectServices = new(11);

    /// <summary>The first service that accepts the thing takes it; one that nobody accepts is left alone.</summary>
    public void Collect(ICollectableItem collectItem, bool isSaveEntity) =>
        collectServices.Find(service => service.CanCollect(collectItem))?.Collect(collectItem, isSaveEntity);

    /// <summary>The service of exactly that class.</summary>
    public T? GetCollectService<T>() where T : class, ICollectService =>
        (T?)collectServices.Find(service => service.GetType() == typeof(T));

    protected override void OnCreated()
    {
        var player = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        collectServices.AddRange(
        [
            new CurrencyCollectService(player),
            new WeaponCollectService(player),
            new AirplaneCollectService(player),
            new CarCollectService(player),
            new SkateboardCollectService(player),
            new LootBoxCollectService(player),
            new TankCollectService(player),
            new MotorbikeCollectService(player),
            new ArmorCollectService(player),
            new MechCollectService(player),
        ]);
    }
}
