/*
 * Assembles the loading screen template from the cover page, the logo, the guide and the progress
 * bar. LoadingScreen then gets references to parts inside the guide and the bar, so both are built
 * before the screen. SceneServices loads the finished template and gives a copy to its
 * SceneLoadManager.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Boot;

/// <summary>What covers the way from one scene to the next.</summary>
static class LoadingOverlay
{
    /// <summary>Above everything that any scene shows.</summary>
    const int OnTop = 1000;

    [Template("Boot/LoadingScreen")]
    static SceneObject Build()
    {
        // The bar stands 34 above the lower edge and is 34 high, so it ends at 68 and leaves 24
        // free below the guide.
        var guide = GuidePanel.Build().At(0.5f, 0, 0, 92);
        var bar = LoadingBar.Build(660).At(0.5f, 0, 0, 34);
        var screen = Screen("Loading screen",
            BootScene.CoverPage(),
            Piece("Logo", new UiRect(), new Image { picture = Resources.Load<Texture>("Boot/Logo")!, catchesPointer = false })
                .Sized(420, 210).At(0.5f, 1, 0, -40),
            guide, bar);
        (screen.Find<Canvas>()!.sortOrder, screen.Find<Canvas>()!.coversWorld) = (OnTop, true);
        screen.Components.Add(new AudioSource { ignoresListenerVolume = false });
        screen.Components.Add(new KeysUnderCover());
        screen.Components.Add(new LoadingScreen
        {
            imageProgress = bar.Children[0].Find<Image>(),
            textProgress = bar.Children[1].Find<Label>(),
            guideControl = guide.Find<PlayersGuideControl>(),
            progressSound = Resources.Load<AudioClip>("Sounds/Boot/Tick"),
            finishedSound = Resources.Load<AudioClip>("Sounds/Boot/Done"),
        });
        return screen;
    }
}
