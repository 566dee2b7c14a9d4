namespace App.GUI;

/// <summary>A surface behind words, and the signs beside them. It is gone while there are no words.</summary>
public sealed class WordPlate : Component
{
    readonly List<Label> words = [];
    readonly List<Image> surfaces = [];

    protected override void OnCreated()
    {
        FindAllBelow(surfaces, includeInactive: true);
        FindAllBelow(words, includeInactive: true);
    }

    protected override void OnLateFrame()
    {
        var hasWords = false;
        foreach (var label in words)
            hasWords |= label.Object.Active && label.text != "";
        foreach (var surface in surfaces)
            surface.Enabled = hasWords;
    }
}
