namespace App.GUI;

public sealed class LootSceneConfirmController : BaseController<LootConfirmView>
{
    public RarityTextColors rarityColors = null!;
    public ItemInfoControlProvider titleControlProvider = null!;

    protected override void OnInitialize() => view.ConfirmAction = () =>
    {
        view.Hide();
        ServiceLocator.SendMessage(MessageID.LootSystem.ConfirmClick, this);
    };

    protected override void OnShow(bool resume)
    {
        view.HideControls();
        ServiceLocator.SubscribeMessage(MessageID.LootSystem.LootItemSpawn, this, NameItem);
        ServiceLocator.SubscribeMessage(MessageID.LootSystem.SpawnLootItemsDone, this, OfferToTake);
    }

    protected override void OnHide(bool suspend)
    {
        ServiceLocator.UnsubscribeMessage(MessageID.LootSystem.LootItemSpawn, this, NameItem);
        ServiceLocator.UnsubscribeMessage(MessageID.LootSystem.SpawnLootItemsDone, this, OfferToTake);
        titleControlProvider.Restart();
    }

    /// <summary>More things than labels: the last ones have none.</summary>
    void NameItem(object? sender, object? data)
    {
        if (data is not LootItemSupport thing || titleControlProvider.GetFreeControl().OrNull() is not { } label)
            return;
        label.Initialize(thing, rarityColors);
        label.Show();
    }

    void OfferToTake(object? sender, object? data) => view.ShowControls();
}
