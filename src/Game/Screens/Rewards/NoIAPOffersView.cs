namespace App.GUI;

/// <summary>Ways to money for a player who has too little of it. Each is a control of its own on this screen.</summary>
public sealed class NoIAPOffersView : BaseView
{
    /// <summary>What a video brings.</summary>
    public readonly StringVar reward = new();

    public Button? closeButton;
    public Label textReward = null!;

    public Action? CloseAction { get; set; }

    public override PanelType GetViewType() => PanelType.NoIAPOffers;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(closeButton, () => CloseAction);
        Bind(textReward, reward);
    }
}
