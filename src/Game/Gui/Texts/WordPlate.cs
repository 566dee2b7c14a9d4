namespace App.GUI;

/// <summary>A surface behind words that is gone while there are none.</summary>
public sealed class WordPlate : Component
{
    readonly List<Label> words = [];
    Image surface = null!;

    protected override void OnCreated()
    {
        surface = Find<Image>()!;
        FindAllBelow(words, includeInactive: true);
    }

    protected override void OnLateFrame()
    {
        var hasWords = false;
        foreach (var label in words)
            hasWords |= label.Object.Active && label.text != "";
        surface.Enabled = hasWords;
    }
}
