namespace App.GUI;

/// <summary>The hero flies, swims or rides through the city. Wherever he is, a boss after him is seen to weaken.</summary>
public abstract class MovingView : BaseView
{
    public sealed override bool IsGameplayView() => true;

    protected override void OnInitialize() => Bind(vars.boss.isThere, isThere => shared.bossStatsSnippet.Active = isThere);
}
