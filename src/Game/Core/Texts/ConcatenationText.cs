namespace App.Core;

/// <summary>Shows fixed words followed by a localised text.</summary>
public sealed class ConcatenationText : Component
{
    public int Id1;
    public string Text1 = "C 2 500";
    public string between = " + ";

    protected override void OnFirstFrame()
    {
        if (TryFind(out Label? label))
            label.text = Text1 + between + LocalizationManager.GetLocalizedText(Id1);
    }
}
