/*
 * Builds the guide card and wires it up. Build makes the image, labels and arrow buttons first,
 * because the same instances go both into the child pieces that show them and into
 * PlayersGuideControl. GuideKeys receives the same two buttons as that control, so keys and
 * pointer work on one pair.
 */
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Boot;

/// <summary>The players' guide as a card with a picture on the left and arrows to leaf through.</summary>
static class GuidePanel
{
    const float Width = 660, Height = 168, PictureSize = 104;

    public static SceneObject Build()
    {
        var image = new Image { color = UiStyle.Ink, catchesPointer = false };
        var title = new Label
        {
            fontSize = UiStyle.BodySize, weight = FontWeight.Bold, color = UiStyle.Primary, alignment = new(0, 0.5f),
        };
        var text = new Label { fontSize = UiStyle.BodySize, color = UiStyle.Text, alignment = new(0, 1) };
        var pages = new Label { fontSize = UiStyle.CaptionSize, weight = FontWeight.Bold, color = UiStyle.FaintText };
        var (back, next) = (IconButton("ArrowLeft", UiStyle.Card, 44), IconButton("ArrowRight", UiStyle.Card, 44));
        Click(back);
        Click(next);

        var frame = Piece("Frame", new UiRect(), new Image { picture = badge, color = UiStyle.Primary, catchesPointer = false })
            .Sized(PictureSize + 28, PictureSize + 28).At(0, 0.5f, 20);
        // The picture is 84 wide in a frame of 132, which leaves 24 of the badge around it.
        frame.Children.Add(Piece("Picture", new UiRect(), image).Sized(PictureSize - 20, PictureSize - 20).At(0.5f, 0.5f));

        var panel = Piece("Guide", new UiRect(),
            new Image { picture = UiStyle.SheetPanel, color = UiStyle.Sheet },
            new PlayersGuideControl
            {
                textTitle = title, textDescription = text, textPages = pages, image = image,
                buttonPrev = back.Find<Button>(), buttonNext = next.Find<Button>(),
            },
            new GuideKeys { back = back.Find<Button>()!, next = next.Find<Button>()! },
            new FitToContent { width = true, margin = UiStyle.Medium }).Sized(Width, Height);
        panel.Find<LayoutItem>()!.uprightHeight = Height + 28;
        // The frame ends at 20 + 132 = 152, so title and text start at 176. The title stretches
        // with the card: at 660 wide it keeps 464 and leaves 20 free on the right. The page number
        // is 56 wide and fits between the two arrows.
        panel.Children.Add(
        [
            frame,
            Piece("Title", new UiRect
            {
                anchorMin = new(0, 1), anchorMax = new(1), pivot = new(0, 1), sizeDelta = new(-196, 32), anchoredPosition = new(176, -24),
            }, title),
            Piece("Text", new UiRect(), text).Filling(new(176, Height - 118, 34, 62)),
            back.At(1, 0, -128, 14), Piece("Pages", new UiRect(), pages).Sized(56, 44).At(1, 0, -70, 14), next.At(1, 0, -20, 14),
        ]);
        return panel;
    }

    static readonly Panel badge = new()
    {
        Name = "Badge", radius = 18, outline = UiStyle.Outline, outlineColor = UiStyle.Ink, shine = 0.25f,
    };

    static void Click(SceneObject button)
    {
        // The source sits on the button itself, next to AudioButton, which is given no reference
        // to it here.
        button.Components.Add(new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Interface/Click") });
        button.Components.Add(new AudioButton());
    }
}
