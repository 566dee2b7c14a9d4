namespace App.GUI;

/// <summary>Colours for parts of a text.</summary>
public static class TextColorExt
{
    /// <summary>A rich-text format with one placeholder for the text to colour.</summary>
    public static string GetTextColorFormat(this TextColor color)
    {
        switch (color)
        {
            case TextColor.Green: return "<color=#00ff00ff>{0}</color>";
            case TextColor.Red: return "<color=#ff0000ff>{0}</color>";
            case TextColor.White: return "<color=#ffffffff>{0}</color>";
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(color));
                return "{0}";
        }
    }
}
