namespace App.GUI;

/// <summary>What the screens of the stock exchange have in common.</summary>
public abstract class StockExchangeScreenController<ViewType, ContextType> : BaseController<ViewType, ContextType>
    where ViewType : class where ContextType : class
{
    public AudioClip? clickSound, failedSound, cashSound, rewardSound;

    protected IStockExchangeManager manager = null!;
    CameraSounds? sounds;

    protected override void OnInitialize()
    {
        sounds = ServiceLocator.Get<CameraSounds>();
        manager = ServiceLocator.Get<StockExchangeManager>(showError: true)!;
    }

    protected void Play(AudioClip? sound) => sounds.OrNull()?.PlayOneShot(sound);

    protected void GoTo(PanelType screen)
    {
        Play(clickSound);
        viewsManager.ShowView(screen);
    }

    protected void ShowText(int textID, TextColor color) => ServiceLocator.SendMessage(
        MessageID.GUI.ShowText, this, LocalizationManager.Instance.GetColoredText(textID, color));

    protected static string Text(int textID) => LocalizationManager.GetLocalizedText(textID);

    /// <summary>Words before a value.</summary>
    protected static void Caption(Label label, int textID) => label.text = Text(textID) + ":";

    protected static void Most(Label label, int quantity) => label.text = $"({Text(4072)}.: {quantity})";

    /// <summary>What the player typed; 0 for what is no number, or one too large for a purchase.</summary>
    protected static short Read(InputField quantity) => short.TryParse(quantity.text, out var number) ? number : (short)0;
}
