using App.CurrencyExchange.DataContexts;
using App.Interaction;

namespace App.GUI;

/// <summary>A window of the casino's exchange, with one kind of chips.</summary>
public sealed class ExchangeCounter : InteractiveObject
{
    public CurrencyType chips;

    protected override void OnFirstFrame()
    {
        Initialize();
        Register();
    }

    protected override void OnInteract() =>
        ServiceLocator.Get<ViewsManager>().OrNull()?.ShowView(PanelType.CurrencyExchange, new CurrencyExchangeDataContext(chips));
}
