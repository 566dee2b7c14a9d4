using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Boot;

/// <summary>The first scene: picks the edition and shows its boot screen while the menu is being built.</summary>
static class BootScene
{
    /// <summary>Canvas units by which the cover is larger than the screen: at its edge the opposite one shines through.</summary>
    const float OverTheEdge = 2;

    /// <summary>The boot screen stays in front of the menu until that is ready.</summary>
    const int OverTheMenu = 100;

    [Scene(GameContent.FirstScene, index: 0)]
    static IReadOnlyList<Func<SceneObject>> Boot() =>
        [Edition, Starter, Rehearsal, () => NextScene.Build(SceneNames.MenuScene)];

    static SceneObject Edition() => new("Edition")
    {
        Components =
        {
            new ConfigContainer { gameConfig = Editions.Shipped }, new CheckAppContainer(),
        },
    };

    static SceneObject Starter() => new("Starter")
    {
        Components =
        {
            new AudioSource(),
            new GameInitializationManager
            {
                soundLoadingProgress = Resources.Load<AudioClip>("Sounds/Boot/Tick"),
                soundLoadingDone = Resources.Load<AudioClip>("Sounds/Boot/Done"),
                soundPrivacyPolicyAccepted = Resources.Load<AudioClip>("Sounds/Boot/Accepted"),
            },
        },
        Children =
        {
            BootScreen(Editions.Shipped.title), ConsentPanel(Editions.Shipped.title),
            new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera(), new AudioListener() } },
        },
    };

    /// <summary>
    /// One thing of each kind, drawn behind the cover: the card learns now how to draw them, not when the city comes into view.
    /// </summary>
    static SceneObject Rehearsal() => new("Rehearsal")
    {
        Children =
        {
            new SceneObject("Sun") { Components = { new Light { isSun = true } } },
            Block(Palette.Red), Block(Palette.Glass), Block(Palette.ClearGlass),
            Block(new Material { texture = Resources.Load<Texture>("Boot/Logo") }),
        },
    };

    static SceneObject Block(Material material) => new("Block")
    {
        Transform = { LocalPosition = new(0, 0, 5) },
        Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1), material = material, isStatic = true } },
    };

    static SceneObject BootScreen(GameTitle edition)
    {
        var page = Piece("Page", new UiRect(), Curtain.Opening()).Filling();
        page.Children.Add(
        [
            CoverPage(),
            Piece("Logo", new UiRect(), new Image { picture = Resources.Load<Texture>("Boot/Logo")!, catchesPointer = false },
                new UiPanelAnimation
                {
                    intro = new() { Alpha = 0, Scale = 0.6f, Seconds = 0.5f, Easing = Easing.Spring },
                    loop = new() { Scale = 1.025f, Seconds = 4 },
                }).Sized(760, 380).At(0.5f, 1, 0, -24).Upright(static logo => logo.Sized(600, 300)),
            GuidePanel.Build().At(0.5f, 0, 0, 92),
            LoadingBar.Build(660).At(0.5f, 0, 0, 34),
        ]);
        var screen = Screen("Boot screen", page).With(new InitialGameControl { gameTitle = edition }).With(new Curtain());
        (screen.Find<Canvas>()!.sortOrder, screen.Find<Canvas>()!.coversWorld) = (OverTheMenu, true);
        return screen;
    }

    /// <summary>Fills every screen, whatever its shape.</summary>
    public static SceneObject CoverPage() => Piece("Cover", new UiRect(),
        new Image { picture = Resources.Load<Texture>("Boot/Cover")!, covers = true }).Filling(-OverTheEdge);

    static SceneObject ConsentPanel(GameTitle edition)
    {
        var panel = Screen("Consent", Sheet(460,
            Heading("Videos from our partners"),
            Text("Now and then the game may show you a short video. Is that all right?"),
            TextButton("Yes, that's fine", UiStyle.Primary, "Check")).At(0.5f, 0.5f));
        panel.Find<Canvas>()!.sortOrder = OverTheMenu + 1;
        return new SceneObject("Consent panel")
        {
            Components = { new VideoAdsConsentContents { GameTitle = edition } },
            Children = { panel },
        };
    }
}
