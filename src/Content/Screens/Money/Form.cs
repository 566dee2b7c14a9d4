/*
 * Collects rows of captions and values and turns them into one card. Call Line and Question in the
 * order wanted from top to bottom, keep the labels they return for filling in, and call Build
 * last.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Screens.Money;

/// <summary>Lines of a caption and its value, in the order in which they are asked for.</summary>
sealed class Form
{
    const float LineHeight = 28;

    readonly List<SceneObject> lines = [];

    public (Label Caption, Label Value) Line()
    {
        var (caption, value) = (Text(""), Heading(""));
        value.Find<Label>()!.alignment = new(1, 0.5f);
        lines.Add(Row(caption.Growing(), value.Sized(220)).Sized(height: LineHeight));
        return (caption.Find<Label>()!, value.Find<Label>()!);
    }

    /// <summary>For a whole number.</summary>
    public Label Question(out InputField answer, out Label most)
    {
        var (caption, limit, field) = (Text(""), Caption(""), Controls.Field("0", wholeNumbers: true));
        limit.Find<Label>()!.alignment = new(1, 0.5f);
        lines.Add(Row(caption.Growing(), limit.Sized(140), field.Sized(130)).Sized(height: 40));
        (answer, most) = (field.Find<InputField>()!, limit.Find<Label>()!);
        // Five characters allow 99999 at most.
        answer.mostCharacters = 5;
        return caption.Find<Label>()!;
    }

    /// <summary>
    /// Takes the rows as they are now; one asked for later will not be in this card.
    /// </summary>
    public SceneObject Build() => Card([.. lines]);
}
