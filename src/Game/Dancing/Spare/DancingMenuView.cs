namespace App.Dancing;

/// <summary>The controls of somebody who walks about beside the dance floor: those of the city.</summary>
public sealed class DancingMenuView : GameView
{
    public override PanelType GetViewType() => PanelType.DancingMiniGameMenu;
}
