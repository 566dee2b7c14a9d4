/*
 * Runs a purchase screen for one seller, its context: OnInitialize wires the view's buttons,
 * OnShow has the subclass describe the seller, and Buy leaves the screen only if BuyFrom returns
 * true.
 */
namespace App.GUI;

/// <summary>Closes after a purchase and stays open when the money isn't enough.</summary>
public abstract class PurchaseViewController<ViewType, ContextType> : BaseController<ViewType, ContextType>
    where ViewType : PurchaseView where ContextType : class, IEngineObject
{
    ShopSounds? sounds;

    /// <summary>
    /// False keeps the screen open with the no-money sound, whatever the reason for the refusal.
    /// </summary>
    protected abstract bool BuyFrom(ContextType seller);

    /// <summary>Fills the view.</summary>
    protected abstract void Describe(ContextType seller);

    protected override void OnInitialize()
    {
        sounds = ServiceLocator.Get<ShopSounds>();
        view.Buy = Buy;
        view.Back = () => viewsManager.ShowLastGameplayView();
    }

    protected override void OnShow(bool resume)
    {
        shared.Show(shared.scoreSnippet);
        if (context.Exists())
            Describe(context);
    }

    void Buy()
    {
        // A seller that is gone ends like a refused purchase, without BuyFrom being called.
        if (!context.Exists() || !BuyFrom(context))
        {
            sounds.OrNull()?.PlayNoMoneySound();
            return;
        }
        sounds.OrNull()?.PlayBuySound();
        viewsManager.ShowLastGameplayView();
    }
}
