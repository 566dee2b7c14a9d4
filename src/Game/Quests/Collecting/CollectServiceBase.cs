/*
 * Turns the untyped calls of ICollectService into typed ones: CanCollect tests the item against T,
 * and Collect casts it and hands it to the subclass, which books it and decides when to call Save.
 */
namespace App.Quests;

/// <summary>Accepts whatever keeps the contract <typeparamref name="T"/>.</summary>
public abstract class CollectServiceBase<T>(PlayerSaveEntity playerSaveEntity) : ICollectService where T : class, ICollectableItem
{
    public PlayerSaveEntity PlayerSaveEntity { get; set; } = playerSaveEntity;

    /// <summary>
    /// The cast throws for an item that is not a T, so ask CanCollect first.
    /// </summary>
    public virtual void Collect(ICollectableItem item, bool isSaveEntity) => Collect_Internal((T)item, isSaveEntity);

    public virtual bool CanCollect(ICollectableItem item) => item is T;

    protected abstract void Collect_Internal(T item, bool isSaveEntity);

    protected void Save(bool isSaveEntity)
    {
        if (isSaveEntity)
            PlayerSaveEntity.Save();
    }
}
