namespace App.Dancing;

/// <summary>What one reads on coming in.</summary>
public sealed class DancingMiniGameEnterView : BaseView
{
    public override PanelType GetViewType() => PanelType.DancingMiniGameEnterView;

    public override bool IsGameplayView() => true;
}
