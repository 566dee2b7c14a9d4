namespace App.Core;

/// <summary>Puts the text of an id into something that shows or carries a text, each time it is switched on.</summary>
public abstract class LocalizedTextBase : Component
{
    /// <summary>0 keeps the words that are there already.</summary>
    public int m_TextID;
    public bool m_IsUpperCase;

    /// <summary>Replaces {0} in the text; empty for a text without a place to fill.</summary>
    public string m_DisplayTextValue = "";

    protected abstract string ShownText { get; set; }

    public void GetDisplayTextUpdate()
    {
        var text = ComposeText();
        if (m_DisplayTextValue != "")
            text = text.FormatWith(m_DisplayTextValue);
        text = LocalizationManager.WithLineBreaks(text);
        if (text != ShownText || m_TextID != 0)
            ShownText = m_IsUpperCase ? text.ToUpperInvariant() : text;
    }

    protected virtual string ComposeText() => TextOf(m_TextID);

    protected string TextOf(int id) => id == 0 ? ShownText : LocalizationManager.GetLocalizedText(id);

    protected override void OnEnabled() => GetDisplayTextUpdate();
}
