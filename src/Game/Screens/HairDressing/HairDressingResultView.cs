/*
 * Adds labels for the tip and the experience to the shared result window; its controller fills
 * them.
 */
namespace App.GUI;

/// <summary>After each haircut.</summary>
public sealed class HairDressingResultView : HairDressingResultViewBase
{
    public Label privateBonusTextCaption = null!, privateBonusTextValue = null!, experienceTextCaption = null!, experienceTextValue = null!;

    public override PanelType GetViewType() => PanelType.HairDressingResult;
}
