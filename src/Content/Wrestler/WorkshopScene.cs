/*
 * Builds two scenes for trying clothes on a wrestler: one with buttons and two boards for his skin
 * pictures, one with panels for the pieces and sliders for mass and height. Both begin with the
 * steps of the studio and end with a build method. Somebody makes a fresh copy and its
 * customization controller; the build method gives that controller to a UI component, attaches
 * both to the wrestler and ties the controls to the component's methods.
 */
using Content.People;
using Content.Ui;
using static App.Clothing.CustomizationItemTypes;
using static Content.Ui.UiKit;

namespace Content.Wrestler;

/// <summary>For those who make his clothes: every piece at a click, on somebody new each time, beside the pictures of his skin.</summary>
static class WorkshopScene
{
    /// <summary>
    /// Build is handed over, not called: it runs when its turn comes after the studio's steps.
    /// </summary>
    [Scene("WrestlerWorkshop")]
    static IReadOnlyList<Func<SceneObject>> Steps() => [.. Studio.Scene(), Build];

    /// <summary>The same with all pieces side by side.</summary>
    [Scene("WrestlerWardrobe")]
    static IReadOnlyList<Func<SceneObject>> Wardrobe() => [.. Studio.Scene(), BuildWardrobe];

    static SceneObject Build()
    {
        var (wrestler, builder) = Somebody();
        // Both boards are twice as wide as high, like the sheets for body and head (1024 by 512
        // and 512 by 256), so the pictures aren't stretched.
        var (torso, head) = (Board(1.6f, 0.8f, new(-2, 1.5f, 1.5f)), Board(1.2f, 0.6f, new(-2, 0.7f, 1.5f)));
        var tools = new CustomSimpleUICntrl
        {
            wrestler = builder, TexPlaneTorso = torso.Find<MeshRenderer>()!, TexPlaneHead = head.Find<MeshRenderer>()!
        };
        // The component's fields are filled in before this, so neither is attached half ready.
        wrestler.AddAll(builder, tools);
        return new("Workshop") { Children = { wrestler, torso, head, Panel(tools, wrestler.Transform) } };
    }

    static SceneObject BuildWardrobe()
    {
        var (wrestler, builder) = Somebody();
        var (mass, height) = (Text(""), Text(""));
        // The texts and columns given here are the same objects that go on the screen below, so
        // what the component writes or adds there can be seen. The bodyPanel stands under the
        // heading Head.
        var tools = new CustomComplexUICntrl
        {
            wrestler = builder, buttonTemplate = Controls.TextButton("Piece"), textMassValue = mass.Find<Label>()!,
            textHeightValue = height.Find<Label>()!, bodyPanel = Column(), clothesPanel = Column(), headPanel = Column(),
            armPanel = Column(), legPanel = Column(),
        };
        wrestler.AddAll(builder, tools);
        return new("Wardrobe")
        {
            Children =
            {
                wrestler,
                Screen("Wardrobe panel",
                    Column(mass, Choice(tools.OnSliderMassValueChanged), height, Choice(tools.OnSliderHeightValueChanged))
                        .Sized(240, 200).At(0, 0.5f, 16),
                    Controls.List(680, Heading("Head"), tools.bodyPanel, tools.headPanel, Heading("Body"), tools.clothesPanel,
                        Heading("Arms"), tools.armPanel, Heading("Legs"), tools.legPanel).Sized(260, 680).At(1, 0.5f, -16)),
            },
        };
    }

    static SceneObject Choice(Action<float> act)
    {
        // Whole numbers from 0 to 2 leave three stops. The handler is added afterwards, so
        // building the slider doesn't call it.
        var slider = Controls.SliderBar(1, 0, 2, wholeNumbers: true);
        slider.FindBelow<Slider>()!.ValueChanged.Add(act);
        return slider;
    }

    static (SceneObject Person, WrestlerCustomizationController Builder) Somebody()
    {
        // The pose is set on a copy, so the loaded figure keeps its own.
        var wrestler = Resources.Load<SceneObject>("People/Wrestler")!.Copy();
        wrestler.Transform.SetLocalPose(new(0, 0, 1.5f), Maths.Euler(0, 180));
        return (wrestler, new() { skeleton = Wrestler.SkeletonOf(wrestler), assetsPath = Wrestler.Catalogue });
    }

    static SceneObject Board(float width, float height, Vector3 at) => new("Board")
    {
        Transform = { LocalPosition = at },
        Components = { new MeshRenderer { mesh = new Painting.Swatch(0, 0, 1, 1).Panel(width, height), isStatic = false } },
    };

    static SceneObject Panel(CustomSimpleUICntrl tools, Transform wrestler)
    {
        (string Caption, Action Act)[] buttons =
        [
            ("Random Wrestler", tools.BuildRandomWrestler), ("Random Color", tools.RandomColor),
            ("Undressed", tools.BuildUndressedWrestler),
            ("Body Mass Next", tools.NextMass), ("Body Height Next", tools.NextHeight), ("Haircut Next", () => tools.NextItem(Haircut)),
            ("Beard Next", () => tools.NextItem(CustomizationItemTypes.Beard)), ("Torso Next", () => tools.NextItem(Torso)),
            ("Tatoo Face Next", () => tools.NextItem(TattoFace)), ("Tatoo Front Next", () => tools.NextItem(TatooTorsoFront)),
            ("Tatoo Back Next", () => tools.NextItem(TattoTorsoBack)), ("Tatoo Arms Next", () => tools.NextItem(TattoArm)),
            ("Pants Next", tools.NextPants),
        ];
        // Its clear image fills the panel unseen, and beside it sits the component that has the
        // wrestler's transform as its target.
        var hand = Piece("Hand", new UiRect(), new Image { color = Color.Clear },
            new UICustomizationRotateCharacter { RotateTarget = wrestler });
        return Screen("Workshop panel", hand.Filling(),
            Column([.. buttons.Select(static button => Press(button.Caption, button.Act))]).Sized(210, 696).At(1, 0.5f, -16));
    }

    static SceneObject Press(string caption, Action act)
    {
        var button = Controls.TextButton(caption);
        button.Find<Button>()!.Clicked.Add(act);
        return button;
    }
}
