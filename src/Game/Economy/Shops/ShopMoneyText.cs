/*
 * Writes the player's score into the Label on the same object, as a whole number with group
 * separators. It listens to OnSave only while enabled.
 */
namespace App.Shop;

/// <summary>A label that always shows the player's cash.</summary>
public sealed class ShopMoneyText : Component
{
    Label moneyText = null!;
    PlayerSaveEntity? playerSave;

    protected override void OnEnabled()
    {
        moneyText = this.GetComponentSafe<Label>()!;
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.PlayerSave;
        if (playerSave is null)
            return;
        playerSave.OnSave += Show;
        // The event comes with the next save, so the present amount is shown here.
        Show(playerSave);
    }

    protected override void OnDisabled()
    {
        if (playerSave is not null)
            playerSave.OnSave -= Show;
    }

    void Show(AbstractSaveEntity save) => moneyText.text = playerSave!.score.ToString("N0");
}
