namespace App.Quests;

/// <summary>Books a vest: one is as good as new.</summary>
public sealed class ArmorCollectService(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<ICollectableArmor>(playerSaveEntity)
{
    protected override void Collect_Internal(ICollectableArmor item, bool isSaveEntity)
    {
        PlayerSaveEntity.armor = 1;
        Save(isSaveEntity);
    }
}
