/*
 * Shows the score, left joystick and crosshair on the loot game panel; its controller adds nothing
 * to the base class.
 */
namespace App.GUI;

/// <summary>While the boxes have their show.</summary>
public sealed class LootGameView : BaseView
{
    public override PanelType GetViewType() => PanelType.LootGame;

    public override bool IsGameplayView() => true;

    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet, shared.leftJoystick, shared.crosshair);
}

public sealed class LootSceneGameViewController : BaseController<LootGameView>;
