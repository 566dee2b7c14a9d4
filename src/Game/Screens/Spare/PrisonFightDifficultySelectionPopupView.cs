namespace App.GUI;

/// <summary>How hard a fight shall be, in a scene that says itself what its buttons do.</summary>
public sealed class PrisonFightDifficultySelectionPopupView : Component
{
    public Button? easyButton, moderateButton, hardButton, exitButton;

    public PrisonFightPopupManager? popupManager { get; private set; }

    protected override void OnCreated() => popupManager = ServiceLocator.Get<PrisonFightPopupManager>();
}
