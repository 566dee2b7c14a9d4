/*
 * Builds a hidden screen panel whose nine labels are handed to a BossDebug component, which from
 * then on holds them as its fields. The labels come first, then the component, and last the
 * layout, because the buttons call methods of the component.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.ProvingGround;

/// <summary>Beside the fight, for those who design it.</summary>
static class BossDebugPanel
{
    /// <summary>It lies over a third of the fight, so C brings it when it is wanted.</summary>
    public static SceneObject Build()
    {
        // The number ties both arrays together: words[1] is laid out after the caption "Attack",
        // and labels[1], found inside it, is the component's SpecialAttackText. Whoever reorders
        // one use has to reorder the other.
        var words = Enumerable.Range(0, 9).Select(static _ => Text("")).ToArray();
        var labels = Array.ConvertAll(words, static word => word.Find<Label>()!);
        var panel = new BossDebug
        {
            visible = false,
            TargetText = labels[0], SpecialAttackText = labels[1], sharedHeaders = labels[2], sharedValues = labels[3],
            DebugedSpecialAttackText = labels[4],
            DebugedSpecialAttack_ForcedCond = labels[5], DebugedSpecialAttack_AttackCond = labels[6], ConsoleForceCond_tostr = labels[7],
            ConsoleAttackCond_tostr = labels[8],
        };
        return Screen("Boss panel", Piece("Side", new UiRect()).At(1, 0.5f, -16).With(Sheet(450,
            Row(Caption("Target"), words[0], Caption("Attack"), words[1]), Row(words[2], words[3]),
            Row(Press("<", panel.PreviousSpecAttack), words[4], Press(">", panel.NextSpecAttack)),
            Row(Press("Force", panel.SetDebugAttack).Growing(), Press("Free", panel.ResetDebugAttack).Growing(),
                Press("Slow", () => panel.SlowDownTime(0.2f)).Growing(), Press("Normal", () => panel.SlowDownTime(1)).Growing()),
            Row(Caption("Forced when"), words[5]), words[7], Row(Caption("Possible when"), words[6]), words[8]).At(1, 0.5f).With(panel)));
    }

    /// <summary>
    /// Gives back the whole object, not the Button found in it, so that a row can hold it.
    /// </summary>
    static SceneObject Press(string text, Action action)
    {
        var button = Controls.TextButton(text);
        button.Find<Button>()!.Clicked.Add(action);
        return button;
    }
}
