namespace App.GUI;

/// <summary>A bar whose filled part tells how much there is, with a colour from empty to full.</summary>
public sealed class ProgressBar : Component
{
    public UiRect innerBar = null!;
    public bool changeColor;
    public Color[] colors = [];

    /// <summary>0 to 1.</summary>
    public void SetProgress(float progress) { } // open
}
