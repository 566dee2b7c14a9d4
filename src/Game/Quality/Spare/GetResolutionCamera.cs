namespace App.Core;

/// <summary>Opens the camera wider on narrow screens, so that they show as much of the world.</summary>
public sealed class GetResolutionCamera : Component
{
    public float Multi = 1;

    protected override void OnCreated()
    {
        if (!TryFind(out Camera? camera) || !Camera.Main.Exists())
            return;
        var (name, factor) = Camera.Main.Aspect switch
        {
            >= 2 => ("18:9", 0),
            >= 1.7f => ("16:9", 1.15f),
            >= 1.5f => ("3:2", 1.35f),
            >= 1.3f => ("4:3", 1.55f),
            _ => ("", 0),
        };
        if (name != "")
            Log.Info(name);
        if (factor > 0)
            camera.fieldOfView *= factor * Multi;
    }
}
