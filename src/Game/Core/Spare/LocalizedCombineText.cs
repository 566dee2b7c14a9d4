namespace App.Core;

/// <summary>Shows one localised text, and behind it a second one when asked to.</summary>
public sealed class LocalizedCombineText : LocalizedText
{
    public int secondTextID;

    /// <summary>Only for the very first text; from then on the first one stands alone.</summary>
    public bool showsSecondText = true;

    /// <summary>Replaces {0} in the second text.</summary>
    public string secondTextValue = "Game";

    protected override void OnCreated()
    {
        GetDisplayTextUpdate();
        showsSecondText = false;
    }

    protected override string ComposeText() =>
        TextOf(textID) + (showsSecondText ? TextOf(secondTextID).FormatWith(secondTextValue) : "");
}
