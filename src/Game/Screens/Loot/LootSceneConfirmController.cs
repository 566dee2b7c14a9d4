namespace App.GUI;

/// <summary>Names what comes out of a box, one thing after the other, until the player takes it all.</summary>
public sealed class LootSceneConfirmController : BaseController<LootConfirmView>
{
    public RarityTextColors rarityColors = null!;
    public ItemInfoControlProvider titleControlProvider = null!;

    protected override void OnInitialize()
    {
        view.ConfirmAction = Confirm;
        Hear(MessageID.LootSystem.LootItemSpawn, NameItem);
        Hear(MessageID.LootSystem.SpawnLootItemsDone, view.ShowControls);
    }

    protected override void OnShow(bool resume) => view.HideControls();

    protected override void OnHide(bool suspend) => titleControlProvider.Restart();

    void Confirm()
    {
        view.Hide();
        ServiceLocator.SendMessage(MessageID.LootSystem.ConfirmClick, this);
    }

    /// <summary>More things than labels: the last ones have none.</summary>
    void NameItem(object? data)
    {
        if (data is not LootItemSupport thing || titleControlProvider.GetFreeControl().OrNull() is not { } label)
            return;
        label.Initialize(thing, rarityColors);
        label.Show();
    }
}
