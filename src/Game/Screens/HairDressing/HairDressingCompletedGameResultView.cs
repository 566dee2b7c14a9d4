/*
 * Adds nothing to the shared result window but its own panel type.
 */
namespace App.GUI;

/// <summary>After the last level.</summary>
public sealed class HairDressingCompletedGameResultView : HairDressingResultViewBase
{
    public override PanelType GetViewType() => PanelType.HairDressingCompletedGameResult;
}
