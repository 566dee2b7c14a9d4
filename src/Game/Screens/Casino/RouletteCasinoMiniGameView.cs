namespace App.GUI;

/// <summary>Around the roulette table.</summary>
public sealed class RouletteCasinoMiniGameView : CasinoTableViewBase
{
    public Label resultText = null!;
    public Button spinButton = null!;

    /// <summary>All that one bets with. The table shows it again after the result.</summary>
    public SceneObject buttons = null!;

    public Action? onSpinClick { get; set; }

    public override PanelType GetViewType() => PanelType.RouletteGame;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Bind(spinButton, () => onSpinClick);
    }
}
