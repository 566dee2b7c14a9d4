namespace App.Quests;

/// <summary>Books one kind of thing that the player can receive.</summary>
public interface ICollectService
{
    /// <param name="isSaveEntity">It is kept on disk at once; otherwise the caller saves when all is booked.</param>
    void Collect(ICollectableItem item, bool isSaveEntity);
    bool CanCollect(ICollectableItem item);
}
