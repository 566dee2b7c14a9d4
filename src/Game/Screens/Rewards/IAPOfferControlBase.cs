namespace App.GUI;

/// <summary>One way to money on the screen with the offers.</summary>
public abstract class IAPOfferControlBase : Component
{
    public Button button = null!;

    protected ViewsManager ViewsManager { get; private set; } = null!;

    protected abstract void OnClick();

    protected virtual void OnStart() => ViewsManager = ServiceLocator.Get<ViewsManager>(showError: true)!;

    protected override void OnCreated()
    {
        button.AddClickListener(OnClick);
        OnStart();
    }
}
