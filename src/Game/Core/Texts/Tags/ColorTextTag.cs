namespace App.Core;

public sealed class ColorTextTag : TextTagBase
{
    public override string StartTagTextBody => "<color=";

    public override string EndTagTextBody => "</color>";
}
