namespace App.Core;

/// <summary>Keeps the first screen up until the menu behind it is ready to be seen.</summary>
public sealed class Curtain : Component
{
    /// <summary>Until then it is not known yet what has to be made ready.</summary>
    const int FirstFrames = 3;

    string firstScene = "";
    int frames;

    public static UiPanelAnimation Opening() => new()
    {
        playsIntroWhenShown = false, outro = new() { Alpha = 0, Seconds = 0.5f, Easing = Easing.Linear },
    };

    protected override void OnFirstFrame()
    {
        firstScene = SceneLoader.ActiveScene.Name;
        Object.KeepAcrossScenes();
    }

    protected override void OnFrame()
    {
        if (SceneLoader.ActiveScene.Name == firstScene)
            return;
        Find<InitialGameControl>()!.SetProgress(1);
        if (++frames <= FirstFrames || RenderStatistics.Unready > 0)
            return;
        Enabled = false;
        Find<Canvas>()!.coversWorld = false;
        FindBelow<UiPanelAnimation>()!.PlayOutro(() => Object.Destroy());
    }
}
