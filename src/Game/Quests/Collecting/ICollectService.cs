namespace App.Quests;

/// <summary>Books one kind of thing that the player can receive.</summary>
public interface ICollectService
{
    void Collect(ICollectableItem item, bool isSaveEntity);
    bool CanCollect(ICollectableItem item);
}
