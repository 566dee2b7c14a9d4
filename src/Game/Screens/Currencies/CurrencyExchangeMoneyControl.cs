using App.CurrencyExchange.DataContexts;

namespace App.GUI;

/// <summary>The player's chips beside a casino table. Whoever has none is led to the exchange, once.</summary>
public sealed class CurrencyExchangeMoneyControl : Component
{
    /// <summary>Seconds in which he sees that he has none.</summary>
    const float CheckDelay = 1;

    public Image? icon;
    public Label currencyValue = null!;
    public Button? currencyExchangeButton;

    readonly DurationTimer timerCheck = new();
    CurrencyExchangeDataContext context = null!;
    ViewsManager viewsManager = null!;
    bool isCheckCompleted;

    public bool HasGameMoney => Owned > 0;

    int Owned => context.CurrencyInfo?.CurrentCurrencyData.ownedQuantity ?? 0;

    public void Initialize(CurrencyType currencyType)
    {
        context = new(currencyType);
        viewsManager = ServiceLocator.Get<ViewsManager>(showError: true)!;
        ServiceLocator.Get<CurrencyExchangeManager>(showError: true).OrNull()?.InitializeByData(context);
    }

    public void Show()
    {
        if (icon.Exists() && context.CurrencyInfo?.CurrentCurrencySettings?.currencyImage is { } image)
            icon.picture = image;
        ShowAmount();
        currencyExchangeButton.AddClickListener(() => Exchange(isIgnorePostponed: false));
        if (!HasGameMoney)
            timerCheck.Run(CheckDelay);
    }

    /// <summary>Each frame.</summary>
    public void Refresh()
    {
        ShowAmount();
        // While a screen refreshes, others have to wait, and would then come without their context. A click doesn't meet that.
        if (!isCheckCompleted && timerCheck.Done())
            Exchange(isIgnorePostponed: true);
    }

    public void Hide() => currencyExchangeButton.RemoveAllListeners();

    void ShowAmount() => currencyValue.text = Owned.ToString("N0");

    void Exchange(bool isIgnorePostponed)
    {
        isCheckCompleted = true;
        viewsManager.ShowView(PanelType.CurrencyExchange, context, isIgnorePostponed);
    }
}
