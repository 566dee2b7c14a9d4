/*
 * Turns the written condition of a transition into numbers once, so that testing it needs no text.
 * The constructor splits the words at '&' into comparisons, triggers and an exit share, and fails
 * on a number it cannot read. Holds then tests the comparisons against the current parameter
 * values, and TakeTriggers uses up the triggers. Holds doesn't look at Exit, so a caller must
 * weigh that share itself.
 */
using System.Globalization;

namespace Engine.Animation;

/// <summary>One transition, its words understood.</summary>
internal sealed class TransitionPlan
{
    /// <summary>
    /// Each value is the index of its sign in the array below. The two-character signs come first
    /// because the first sign found in a word wins: "Speed&gt;=0.5" contains "&gt;=", "&gt;" and
    /// "=", and has to be split at "&gt;=".
    /// </summary>
    enum Comparison { AtMost, AtLeast, Not, Below, Above, Equal }

    /// <summary>In the order of <see cref="Comparison"/>.</summary>
    static readonly string[] comparisons = ["<=", ">=", "!=", "<", ">", "="];

    public readonly StatePlan Target;
    public readonly float Over, StartAt;

    /// <summary>The share of the state after which it can be taken; null for at any time.</summary>
    public readonly float? Exit;

    readonly List<(int Parameter, Comparison Comparison, float Value)> conditions = [];
    readonly List<int> triggers = [];

    public TransitionPlan(AnimatorTransition written, StatePlan target, ControllerPlan controller)
    {
        (Target, Over, StartAt) = (target, written.Over, written.StartAt);
        foreach (var word in written.When.Split('&', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (word == "end")
                Exit = 1;
            else if (word.StartsWith("after ", StringComparison.Ordinal))
                Exit = Number(word[6..]);
            else if (Array.FindIndex(comparisons, word.Contains) is >= 0 and var comparison)
            {
                var sides = word.Split(comparisons[comparison], StringSplitOptions.TrimEntries);
                conditions.Add((controller.IndexOf(sides[0]), (Comparison)comparison, Number(sides[1])));
            }
            else
            {
                // A bare name asks for a value other than 0, and "!name" for exactly 0.
                var name = word.TrimStart('!');
                conditions.Add((controller.IndexOf(name), word[0] == '!' ? Comparison.Equal : Comparison.Not, 0));
                if (controller.IsTrigger(name))
                    triggers.Add(controller.IndexOf(name));
            }
        // Without a condition or an exit share, Holds would be true at once in every frame.
        if (Exit is null && conditions.Count == 0)
            throw new InvalidOperationException($"'{written.From}' never leads to '{written.To}' in '{controller.Name}'.");

        // The invariant culture reads "0.5" alike whatever the player's regional settings.
        float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"'{written.When}' of '{controller.Name}' holds '{text}', which is no number.");
    }

    public bool Holds(AnimatorParameters parameters)
    {
        // All conditions must hold; with none, as for a plain "end", the answer is true.
        foreach (var (parameter, comparison, value) in conditions)
            if (!Holds(parameters.Values[parameter], comparison, value))
                return false;
        return true;
    }

    public void TakeTriggers(AnimatorParameters parameters)
    {
        // At 0 the bare-name condition fails until the trigger is set again.
        foreach (var trigger in triggers)
            parameters.Values[trigger] = 0;
    }

    static bool Holds(float actual, Comparison comparison, float value) => comparison switch
    {
        Comparison.AtMost => actual <= value,
        Comparison.AtLeast => actual >= value,
        Comparison.Not => actual != value,
        Comparison.Below => actual < value,
        Comparison.Above => actual > value,
        _ => actual == value,
    };
}
