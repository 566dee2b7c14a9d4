namespace App.GUI;

/// <summary>The box in front: what it costs, how many the player has, and what can be in it.</summary>
public sealed class LootShopView : BaseView
{
    public Button? exitButton, infoButton;
    public Label nameLabel = null!, priceLabel = null!, lootCount = null!, boxCount = null!, buyLabel = null!;
    public RowsContainerView gridView = null!;

    public Action? OnExitAction { get; set; }

    public Action? OnInfoAction { get; set; }

    public override PanelType GetViewType() => PanelType.LootShop;

    public override bool IsGameplayView() => true;

    public void SetActiveControls(bool isActive)
    {
        foreach (var control in (Component?[])[nameLabel, priceLabel, lootCount, boxCount, infoButton])
            control.SetActiveSafe(isActive);
    }

    /// <summary>Dim while the list is put away.</summary>
    public void SetInfoButton(bool isOn)
    {
        if ((infoButton.OrNull()?.Find<Image>()).OrNull() is { } face)
            face.color = face.color with { A = isOn ? 1 : 0.5f };
    }

    protected override void OnInitialize()
    {
        Bind(exitButton, () => OnExitAction);
        Bind(infoButton, () => OnInfoAction);
    }

    /// <summary>No joystick: its keys lead from box to box.</summary>
    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);
}
