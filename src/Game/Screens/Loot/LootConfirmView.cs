namespace App.GUI;

/// <summary>The names of what came out of a box, and a button to take it all.</summary>
public sealed class LootConfirmView : BaseView
{
    public Button confirmButton = null!;

    public Action? ConfirmAction { get; set; }

    public override PanelType GetViewType() => PanelType.LootConfirm;

    public override bool IsGameplayView() => true;

    public void HideControls() => confirmButton.SetActiveSafe(false);

    public void ShowControls() => confirmButton.SetActiveSafe(true);

    protected override void OnInitialize() => Bind(confirmButton, () => ConfirmAction);

    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet, shared.leftJoystick, shared.crosshair);
}
