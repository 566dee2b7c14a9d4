using Content.Boot;
using static Content.Ui.UiKit;

namespace Content.Menu;

/// <summary>Keeps the first screen's picture up until the world behind it is ready to be seen.</summary>
sealed class Curtain : Component
{
    /// <summary>Until then it is not known yet what has to be made ready.</summary>
    const int FirstFrames = 3;

    int frames;

    public static SceneObject Build()
    {
        var page = BootScene.CoverPage();
        page.Components.Add(new UiPanelAnimation
        {
            playsIntroWhenShown = false, outro = new() { Alpha = 0, Seconds = 0.5f, Easing = Easing.Linear },
        });
        var curtain = Screen("Curtain", page);
        (curtain.Find<Canvas>()!.sortOrder, curtain.Find<Canvas>()!.coversWorld) = (100, true);
        curtain.Components.Add(new Curtain());
        return curtain;
    }

    protected override void OnFrame()
    {
        if (++frames <= FirstFrames || RenderStatistics.Unready > 0)
            return;
        Enabled = false;
        Find<Canvas>()!.coversWorld = false;
        FindBelow<UiPanelAnimation>()!.PlayOutro(() => Object.Destroy());
    }
}
