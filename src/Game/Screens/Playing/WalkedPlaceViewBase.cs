namespace App.GUI;

/// <summary>A place behind a door, through which the hero walks and uses what he finds.</summary>
public abstract class WalkedPlaceViewBase : BaseView
{
    public AnyGuiItem InteractionButton { get; private set; } = null!;

    public Image? InteractionIcon { get; private set; }

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() =>
        (InteractionButton, InteractionIcon) = (shared.interactButton, shared.interactButton.GetSnippet<Image>());
}
