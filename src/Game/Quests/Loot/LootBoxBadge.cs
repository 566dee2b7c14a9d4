namespace App.Quests;

/// <summary>How many loot boxes the player has yet to open, in the colour of the best one.</summary>
public sealed class LootBoxBadge : Component
{
    public Image face = null!;
    public Label count = null!;
    public RarityTextColors colors = null!;

    protected override void OnFirstFrame()
    {
        LootSystemManager.Instance.LootSystemSaveEntity.OnSave += _ => Show();
        Show();
    }

    void Show()
    {
        var owned = LootSystemManager.Instance.LootSystemSaveEntity.Record.ownedLootBoxesSaveData;
        var best = owned.GetTopBox();
        Object.Active = best is not null;
        if (best is null)
            return;
        count.text = owned.boxes.Count.ToString();
        face.color = colors.GetRarityColor(best.rarityType);
    }
}
