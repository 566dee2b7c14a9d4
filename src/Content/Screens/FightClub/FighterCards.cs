using Content.Money;
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens.FightClub;

/// <summary>Both teams, face to face, and what can be set on them.</summary>
static class FighterCards
{
    /// <summary>Below zero for the left team.</summary>
    static readonly int[] stakes = [.. Economy.Bets.Select(static bet => -bet), .. Economy.Bets];

    static readonly ColorBlock pointed = UiStyle.ButtonColors with { Selected = new(1.45f, 1.45f, 1.45f) };

    const float Height = 460, UprightWidth = 612;

    /// <summary>Free beside a team's cards.</summary>
    const float Edge = 28, Middle = 72;

    /// <summary>The room for a team's cards, which share it.</summary>
    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    public static SceneObject Team(float side) => new SceneObject("Team")
    {
        Components =
        {
            new UiRect
            {
                anchorMin = new(side < 0 ? 0 : 0.5f, 0.5f), anchorMax = new(side < 0 ? 0.5f : 1, 0.5f),
                sizeDelta = new(-Edge - Middle, Height), anchoredPosition = new(side * (Middle - Edge) / 2, 58),
            },
            new HorizontalLayout { spacing = UiStyle.Small, alignment = new(0.5f, 0.5f) },
        },
    }.Upright(team => team.Sized(UprightWidth).At(0.5f, 0.5f, 0, 72 - side * (Height / 2 + 33)));

    /// <summary>Copied for each fighter.</summary>
    public static SceneObject Card(Color color)
    {
        var (picture, name, stats) = (new Image { keepsAspect = true, catchesPointer = false }, Heading(""), Text(""));
        var (label, lines) = (name.Find<Label>()!, stats.Find<Label>()!);
        (label.alignment, label.overflow) = (new(0.5f, 0.5f), TextOverflow.Shrink);
        (lines.overflow, lines.color, lines.alignment) = (TextOverflow.Shrink, UiStyle.Text, new(0.5f, 1));
        var ground = color.Darker(0.55f);
        // Wherever he stands, it sees nothing before him nor behind.
        var eye = new SceneObject("Eye")
        {
            Components =
            {
                new Camera { fieldOfView = 21, nearClip = 4.6f, farClip = 6.8f, clear = CameraClear.Color, background = ground },
            },
        };
        var card = Piece("Fighter", new UiRect(), new Image { picture = UiStyle.CardPanel, color = ground },
            new PrisonFightFighterSubView
            {
                fighterRenderImage = picture, fighterNameText = label, fighterStatsText = lines, renderCamera = eye.Find<Camera>()!,
            }).Sized(height: Height);
        // He stands behind his numbers, which leaves the whole card to him.
        var words = Piece("Words", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = ground with { A = 0.85f }, catchesPointer = false });
        words.Children.Add([name.Filling(new(8, 112, 8, 8)), stats.Filling(new(8, 6, 8, 40))]);
        // As high as the card, however narrow that is: only the air beside him is cut off.
        var window = Piece("Window", new UiRect(), new Mask { radius = 6 });
        window.Children.Add(Piece("Picture", new UiRect(), picture).Sized(Height / 2, Height).At(0.5f, 0.5f));
        card.Children.Add([window.Filling(4), eye, words.Filling(new(0, 0, 0, Height - 150))]);
        return card;
    }

    /// <param name="chosen">Takes whoever wants to know the choice.</param>
    public static SceneObject Bets(out Action<Action<int>> chosen)
    {
        var tabs = new TabsParent { ActiveTabSprite = UiStyle.FocusPanel, NonActiveTabSprite = UiStyle.ButtonPanel };
        SceneObject[] teams = [Close(Row()).Growing(), Close(Row()).Growing()];
        var row = Close(Halves(teams[0], teams[1])).With(tabs).Sized(712, 44)
            .Upright(static row => row.Sized(420, 96).At(0.5f, 0, 0, 86));
        foreach (var stake in stakes)
        {
            var button = TextButton($"{Math.Abs(stake):N0}", stake < 0 ? Palette.Blue : Palette.Red, "Coin").Sized(112, 44).Growing();
            // Its outline is that of the chosen stake. What the arrow keys are on is brighter.
            (button.Find<Button>()!.pictures, button.Find<Button>()!.colors) = (null, pointed);
            tabs.Tabs.Add(new() { tabButton = button.Find<Button>()! });
            teams[stake < 0 ? 0 : 1].Children.Add(button);
        }
        chosen = choose =>
        {
            for (var i = 0; i < stakes.Length; i++)
            {
                var stake = stakes[i];
                tabs.Tabs[i].tabSelectedAction.Add(() => choose(stake));
            }
        };
        return row;
    }

    static SceneObject Close(SceneObject row)
    {
        row.Find<HorizontalLayout>()!.spacing = UiStyle.Small;
        return row;
    }
}
