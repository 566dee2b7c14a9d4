/*
 * Builds the bars that show the hero's health, armor, energy and air. Gauge joins a sign and a Bar
 * and returns both the object to show and its ProgressBar. Body and Air place the first in a card
 * and hand the second to a snippet component, which holds it from then on.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>Thin bars with their signs.</summary>
static class Gauges
{
    /// <summary>
    /// The corner radius of the line below is half of Thickness, which makes the ends round; change
    /// both together.
    /// </summary>
    const float Length = 176, Thickness = 7, SignSize = 17;

    /// <summary>Beside the little map: what keeps the hero going.</summary>
    public static SceneObject Body()
    {
        // Armor has no ramp and so keeps its one colour.
        var (health, healthBar) = Gauge("Heart", UiStyle.Good, [UiStyle.Danger, UiStyle.Primary, UiStyle.Good]);
        var (armor, armorBar) = Gauge("Shield", UiStyle.FaintText);
        var (energy, energyBar) = Gauge("Energy", UiStyle.Energy, [UiStyle.Danger, UiStyle.Energy, UiStyle.Energy, UiStyle.Energy]);
        return Stack(energy, armor, health).With(
            new PlayerStatsSnippet { healthBar = healthBar, armorBar = armorBar, energyBar = energyBar });
    }

    /// <summary>
    /// The snippet sits on an outer pile, not on the card it is given, so the card can be switched
    /// without it.
    /// </summary>
    public static SceneObject Air()
    {
        var (air, bar) = Gauge("Swim", UiStyle.Text);
        var card = Stack(air);
        return Pile(card).With(new OxygenSnippet { oxygenParent = card, oxygenBar = bar });
    }

    /// <summary>
    /// The row is as wide as sign, gap and bar together.
    /// </summary>
    public static (SceneObject, ProgressBar) Gauge(string icon, Color color, Color[]? ramp = null, float length = Length)
    {
        var bar = Bar(color, length, Thickness, ramp);
        var gauge = UiKit.Row(Picture(icon, SignSize), bar).Sized(SignSize + UiStyle.Medium + length, SignSize);
        return (gauge, bar.Find<ProgressBar>()!);
    }

    public static SceneObject Bar(Color color, float length, float thickness, Color[]? ramp = null)
    {
        // Anchored and pivoted at the left, so a change of width moves only the right end. This
        // same object must go to the ProgressBar and to the visible piece.
        var fill = new UiRect
        {
            anchorMin = new(0, 0.5f), anchorMax = new(0, 0.5f), pivot = new(0, 0.5f), sizeDelta = new(length, thickness),
        };
        var progress = new ProgressBar { innerBar = fill, changeColor = ramp is not null };
        if (ramp is not null)
            progress.colors = ramp;
        var bar = Piece("Bar", new UiRect(), new Image { picture = line, color = UiStyle.Glass, catchesPointer = false }, progress)
            .Sized(length, thickness);
        bar.Children.Add(Piece("Fill", fill, new Image { picture = line, color = color, catchesPointer = false }));
        return bar;
    }

    static readonly Panel line = new() { Name = "Line", radius = 3.5f };

    /// <summary>
    /// Relies on Pile for the VerticalLayout it pads.
    /// </summary>
    static SceneObject Stack(params SceneObject[] gauges)
    {
        var card = Pile(gauges);
        card.Find<VerticalLayout>()!.padding = new(10, 8);
        card.Components.Add(new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass, catchesPointer = false });
        return card;
    }

    static SceneObject Pile(params SceneObject[] pieces) => new("Gauges")
    {
        Components = { new UiRect(), new VerticalLayout { spacing = 7, stretches = false }, new FitToContent { width = true } },
        Children = { pieces },
    };
}
