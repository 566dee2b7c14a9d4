using Content.Boot;
using Content.City;
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Menu;

/// <summary>The title over the city at evening, and two ways to go on.</summary>
static class MenuScene
{
    const int PlayText = 31000, QuitText = 31001;

    [Scene(SceneNames.MenuScene, 1), Scene(SceneNames.AndroidMenuScene), Scene(SceneNames.HuaweiMenuScene)]
    static IReadOnlyList<Func<SceneObject>> Menu() =>
    [
        .. CityScene.Sights.Select(ToLookAt), Evening, Flight, () => SceneServices.Build(SceneType.Menu), SceneServices.MusicBox, Buttons,
        () => NextScene.Build(SceneNames.GameScene),
    ];

    /// <summary>Nobody walks here, so nothing has to be solid.</summary>
    static Func<SceneObject> ToLookAt(Func<SceneObject> step) => () =>
    {
        var sight = step();
        SwitchCollidersOff(sight);
        return sight;
    };

    static void SwitchCollidersOff(SceneObject from)
    {
        foreach (var component in from.Components)
            if (component is Collider)
                component.Enabled = false;
        foreach (var child in from.Children)
            SwitchCollidersOff(child);
    }

    static SceneObject Evening() => new("Evening")
    {
        Components =
        {
            new Sky
            {
                zenith = Color.Hex(0x4A3F9E), horizon = Color.Hex(0xFFB483),
                shade = Color.Hex(0x9C98DC), ground = Color.Hex(0xB58A78),
                clouds = 0.7f, haze = 0.0007f,
            },
        },
        Children =
        {
            new SceneObject("Sun")
            {
                Transform = { LocalEulerAngles = new(17, 58, 0) },
                Components = { new Light { isSun = true, color = Color.Hex(0xFFB068), intensity = 1.5f } },
            },
        },
    };

    static SceneObject Flight()
    {
        var theme = Resources.Load<AudioClip>("Menu/Theme")!;
        theme.Prepare();
        return new SceneObject("Eye")
        {
            Tag = Tags.MainCamera,
            Components =
            {
                new Camera { fieldOfView = 50, farClip = 2000 }, new AudioListener(), new CityFlight(),
                new AudioSource { clip = theme, loop = true, ignoresListenerVolume = true }, new MusicVolumeAudioSource(),
                new MenuMusic(),
            },
        };
    }

    static SceneObject Buttons()
    {
        var play = Choice(PlayText, UiStyle.Primary, "Play");
        var quit = Choice(QuitText, UiStyle.Card, "Close");
        var screen = Screen("Menu",
            Piece("Logo", new UiRect(), new Image { picture = Resources.Load<Texture>("Boot/Logo")!, catchesPointer = false },
                new UiPanelAnimation
                {
                    intro = new() { Alpha = 0, Slide = new(-80, 0), Seconds = 0.5f, Easing = Easing.Spring },
                    loop = new() { Slide = new(0, 8), Seconds = 5 },
                }).Sized(600, 300).At(0, 1, 36, -26),
            play.At(0, 0, 84, 176), quit.At(0, 0, 84, 96));
        screen.Components.Add(new MenuButtons { play = play.Find<Button>()!, quit = quit.Find<Button>()! });
        return screen;
    }

    static SceneObject Choice(int text, Color color, string icon)
    {
        var button = TextButton("", color, icon).Sized(300, 64);
        var label = button.FindBelow<Label>(includeInactive: true)!;
        (label.fontSize, label.weight) = (26, FontWeight.Hero);
        label.Object.Components.Add(new LocalizedText { textID = text });
        button.Components.Add(new AudioButton { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") });
        return button;
    }
}
