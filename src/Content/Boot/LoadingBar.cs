/*
 * Builds the look of the progress bar, empty at first. Nothing here moves it: LoadingOverlay takes
 * the fill and the label out of the result and hands them to LoadingScreen.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Boot;

/// <summary>How far loading has come, as a bar with the number on it.</summary>
static class LoadingBar
{
    public static SceneObject Build(float width)
    {
        var bar = Piece("Progress", new UiRect(),
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well, catchesPointer = false },
            new FitToContent { width = true, margin = UiStyle.Medium }).Sized(width, 34);
        // LoadingOverlay finds these by index, the fill at 0 and the label at 1, so their order
        // must stay.
        bar.Children.Add(
        [
            Piece("ImageProgress", new UiRect(), new Image
            {
                picture = UiStyle.FillPanel, color = UiStyle.Primary, fill = FillKind.Horizontal, fillAmount = 0,
                catchesPointer = false,
            }).Filling(UiStyle.Outline + 1),
            Piece("TextProgress", new UiRect(), new Label
            {
                fontSize = UiStyle.BodySize, weight = FontWeight.Hero, color = UiStyle.Text,
                outline = 2, outlineColor = UiStyle.Ink, wraps = false,
            }).Filling(),
        ]);
        return bar;
    }
}
