namespace App.Core;

/// <summary>Puts the text of an id into something that shows or carries a text, each time it is switched on.</summary>
public abstract class LocalizedTextBase : Component
{
    /// <summary>0 keeps the words that are there already.</summary>
    public int textID;
    public bool isUpperCase;

    /// <summary>Replaces {0} in the text; empty for a text without a place to fill.</summary>
    public string displayTextValue = "";

    protected abstract string ShownText { get; set; }

    public void GetDisplayTextUpdate()
    {
        var text = ComposeText();
        if (displayTextValue != "")
            text = text.FormatWith(displayTextValue);
        text = LocalizationManager.WithLineBreaks(text);
        // Words that were there already and have no place to fill stay as they are written.
        if (text != ShownText || textID != 0)
            ShownText = isUpperCase ? text.ToUpperInvariant() : text;
    }

    protected virtual string ComposeText() => TextOf(textID);

    protected string TextOf(int id) => id == 0 ? ShownText : LocalizationManager.GetLocalizedText(id);

    protected override void OnEnabled() => GetDisplayTextUpdate();
}
