/*
 * Shows either a label for the haircut being worn or a button to get it. The controller writes the
 * state into three variables, and OnRefresh redraws when one of them has changed. The customer's
 * words are run by the controller through monologTextControl.
 */
namespace App.GUI;

/// <summary>A customer's wish, and one haircut after the other on his head.</summary>
public sealed class HairDressingShopScreenView : BaseView
{
    const int BuyText = 105, WearText = 110;

    public readonly BoolVar itemBought = new(), itemEquiped = new();
    public readonly IntVar itemPrice = new(1999);

    public SceneObject equipedLabel = null!, buyButton = null!;
    public Label buyButtonLabel = null!, clothesKindLabel = null!;
    public MonologTextControl monologTextControl = null!;

    public override PanelType GetViewType() => PanelType.HairDressingShop;

    public override bool IsGameplayView() => true;

    protected override void OnRefresh(bool force)
    {
        // The force flag plays no part here; the variables alone decide.
        if (!VarIsDirty(itemBought, itemEquiped, itemPrice))
            return;
        equipedLabel.Active = itemEquiped.Value;
        buyButton.Active = !itemEquiped.Value;
        // A bought haircut offers to be worn, any other shows its price, such as $950. While it is
        // worn the button is hidden and its text left alone.
        if (!itemEquiped.Value)
            buyButtonLabel.text = itemBought.Value ? LocalizationManager.GetLocalizedText(WearText)
                : $"{LocalizationManager.GetLocalizedText(BuyText)} ${itemPrice.Value:N0}";
    }
}
