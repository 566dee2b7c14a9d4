/*
 * Shows the value of the stack that BetSpace last set as target, and hides the tip while that
 * stack is missing or empty.
 */
namespace RouletteGame;

/// <summary>Counts the chips on the field that was pointed at last.</summary>
public sealed class ToolTipManager : Component
{
    public SceneObject toolTip = null!;
    public Label toolTipText = null!;

    public static ToolTipManager instance => ServiceLocator.Get<ToolTipManager>(showError: true)!;

    public ChipStack? target { get; set; }

    protected override void OnLateFrame()
    {
        toolTip.Active = target.Exists() && target.value > 0;
        // Without a main camera the tip keeps its last position and text.
        if (!toolTip.Active || Camera.Main.OrNull() is not { } camera)
            return;
        toolTip.Transform.Position = camera.WorldToScreen(target!.Transform.Position) with { Z = 0 };
        toolTipText.text = target.value.ToString();
    }
}
