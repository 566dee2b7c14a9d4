using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Only there while something is wrong with the saved progress.</summary>
static class UnsavedCard
{
    /// <param name="seconds">For so long after each change; 0 for as long as it is so.</param>
    public static SceneObject Build(float seconds = 0)
    {
        var words = Text("");
        words.Find<Label>()!.wraps = true;
        var card = Card(words).Sized(400).At(1, 1);
        return Piece("Unsaved", new UiRect(), new UnsavedNotice { card = card, text = words.Find<Label>()!, seconds = seconds })
            .With(card).Sized(400, 0);
    }
}
