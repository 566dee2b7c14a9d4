namespace App.Core;

/// <summary>Shows fixed words followed by a localised text.</summary>
public sealed class ConcatenationText : Component
{
    public int textID;

    /// <summary>An example, until a designer sets his own.</summary>
    public string firstWords = "C 2 500";
    public string between = " + ";

    protected override void OnFirstFrame()
    {
        if (TryFind(out Label? label))
            label.text = firstWords + between + LocalizationManager.GetLocalizedText(textID);
    }
}
