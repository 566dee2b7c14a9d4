namespace App.Core;

/// <summary>Marks the coloured part of a text.</summary>
public sealed class ColorTextTag : TextTagBase
{
    public override string StartTagTextBody => "<color=";

    public override string EndTagTextBody => "</color>";
}
