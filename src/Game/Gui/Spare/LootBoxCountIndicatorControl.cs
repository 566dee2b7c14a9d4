namespace App.GUI;

/// <summary>How many loot boxes the player has yet to open.</summary>
public sealed class LootBoxCountIndicatorControl : Component
{
    public Label text = null!;

    protected override void OnEnabled() =>
        text.text = LootSystemManager.Instance.LootSystemSaveEntity.Record.ownedLootBoxesSaveData.boxes.Count.ToString();
}
