namespace App.Core;

/// <summary>Shows one localised text, and behind it a second one when asked to.</summary>
public sealed class LocalizedCombineText : LocalizedText
{
    public int m_TextID_2;

    /// <summary>Only for the very first text; from then on the first one stands alone.</summary>
    public bool On_Text2 = true;

    /// <summary>Replaces {0} in the second text.</summary>
    public string s = "Game";

    protected override void OnCreated()
    {
        GetDisplayTextUpdate();
        On_Text2 = false;
    }

    protected override string ComposeText() => TextOf(m_TextID) + (On_Text2 ? TextOf(m_TextID_2).FormatWith(s) : "");
}
