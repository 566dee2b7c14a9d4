namespace App.GUI;

/// <summary>
/// Opens all that is hidden on a screen and draws it, between two pictures and so seen by nobody. Its letters and icons are ready
/// then, and the room for them: what comes up in the middle of play comes as quickly as the second time.
/// </summary>
static class DressRehearsal
{
    public static void Hold(SceneObject screen) => Chance.Aside(seed: 1, () =>
    {
        var hidden = new List<SceneObject>();
        Open(screen, hidden);
        var canvases = screen.FindAllBelow<Canvas>();
        var fades = canvases.ConvertAll(static canvas => canvas.secondsToFade);
        foreach (var canvas in canvases)
        {
            // Nothing of this may linger on the screen.
            canvas.secondsToFade = 0;
            if (canvas.IsRoot)
                canvas.Refresh();
        }
        for (var i = hidden.Count - 1; i >= 0; i--)
            if (hidden[i].Exists())
                hidden[i].Active = false;
        for (var i = 0; i < canvases.Count; i++)
            canvases[i].secondsToFade = fades[i];
    });

    static void Open(SceneObject part, List<SceneObject> hidden)
    {
        if (!part.Active)
        {
            hidden.Add(part);
            part.Active = true;
        }
        for (var i = 0; i < part.Children.Count; i++)
            Open(part.Children[i], hidden);
    }
}
