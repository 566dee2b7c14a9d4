/*
 * Gives access to the player's boxes through Instance, which binds the manager to the present
 * player save at each read. The boxes live in the save record, and adding, finding, counting and
 * removing work on that one list. Adding leaves the save to the caller, while removing writes it
 * at once.
 */
namespace App.Quests;

/// <summary>The loot boxes that the player owns, in the saved progress of the present scene.</summary>
public sealed class LootSystemManager
{
    const int LootBoxTextID = 12913;

    static readonly Kept<LootSystemManager> instance = new(() => new());

    PlayerSaveEntity playerSaveEntity = null!;

    public static LootSystemManager Instance
    {
        get
        {
            // Done at each read and not just once: a binding kept from an earlier scene would
            // change the boxes of that scene's save.
            instance.Value.Initialize();
            return instance.Value;
        }
    }

    public LootSystemSaveEntity LootSystemSaveEntity { get; set; } = null!;

    List<LootBoxSaveData> Boxes => LootSystemSaveEntity.Record.ownedLootBoxesSaveData.boxes;

    /// <summary>Every scene has saves of its own.</summary>
    public void Initialize()
    {
        playerSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        LootSystemSaveEntity = playerSaveEntity.lootSystemSaveEntity;
    }

    /// <summary>Does not save.</summary>
    public void Add(LootBoxSaveData lootBoxSaveData) => Boxes.Add(lootBoxSaveData);

    public LootBoxSaveData? FindOwnedBox(RarityType rarity) =>
        LootSystemSaveEntity.Record.ownedLootBoxesSaveData.FindLootBox(rarity);

    public void RemoveOwnedBox(LootBoxSaveData lootBoxSaveData)
    {
        // The box goes first, so that the save no longer has it. If it isn't in the list, the list
        // stays as it is, but the save is still written.
        Boxes.Remove(lootBoxSaveData);
        playerSaveEntity.Save();
    }

    public int GetCountByRarity(RarityType rarity) => LootSystemSaveEntity.Record.ownedLootBoxesSaveData.GetCount(rarity);

    public int GetTotalCount() => Boxes.Count;

    /// <summary>Tells the player and adds the box; does not save.</summary>
    public void ReceiveReward(LootBoxSaveData lootBox, RarityTextColors textColors)
    {
        // Goes out before the box is added, so a listener that counts the boxes while it is being
        // sent doesn't find the new one.
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, GetRewardedMessage(lootBox, textColors));
        Add(lootBox);
    }

    public string GetRewardedMessage(LootBoxSaveData lootBox, RarityTextColors textColors) =>
        LocalizationManager.Instance.GetColoredText(
            $"{LocalizationManager.GetLocalizedText(LootBoxTextID)}: {lootBox.rarityType.GetLootBoxString()}",
            textColors.GetRarityColor(lootBox.rarityType));
}
