namespace App.Core;

/// <summary>Shows a text on the label beside it.</summary>
public class LocalizedText : LocalizedTextBase
{
    protected override string ShownText
    {
        get => Find<Label>().OrNull()?.text ?? "";
        set
        {
            if (TryFind(out Label? label))
                label.text = value;
        }
    }
}
