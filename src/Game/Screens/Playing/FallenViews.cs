namespace App.GUI;

/// <summary>Between the hero's death and his return. Nothing of the HUD is left.</summary>
public sealed class DeadView : BaseView
{
    public override PanelType GetViewType() => PanelType.Dead;

    public override bool IsGameplayView() => true;
}

/// <summary>Between the hero's arrest and his release.</summary>
public sealed class BustedView : BaseView
{
    public override PanelType GetViewType() => PanelType.Busted;

    public override bool IsGameplayView() => true;
}
