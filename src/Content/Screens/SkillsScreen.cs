/*
 * Builds the screen for learning skills and the smaller one for putting a power on a button. In
 * both, a view holds the fixed labels and buttons, while the rows of the list come from a template
 * row that is built once and never placed on the screen. ListRow gives both kinds of row the same
 * look, with the button on the row itself. The slots for powers are made here in full, one for
 * each that AbilitySettings allows.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>On the left all that can be learned, on the right what it brings and the powers on the buttons.</summary>
static class SkillsScreen
{
    /// <summary>
    /// Of the width of 980 the left half takes 470, and the right half grows into what remains,
    /// which is 510 less the gaps and edges.
    /// </summary>
    const float Width = 980, ListWidth = 470, ListHeight = 386, SlotSize = 76;

    public static SceneObject Build()
    {
        var (level, next, points, cost) = (Heading("").Sized(34), Heading("").Sized(34), Heading(""), Heading(""));
        // The view later takes the image of this bar's first child as imageProgress, so a change
        // to the order of pieces inside Bar would give it the wrong image.
        var progress = Bar(UiStyle.Primary, 0, 14).Sized(190);
        var head = Row(Title("").Saying(300080).Growing(), Picture("Trophy", 22, UiStyle.Primary), level, progress, next);

        var (skills, powers) = (TextButton("").Saying(300080).With(Sounding()), TextButton("").Saying(300081).With(Sounding()));
        var list = List(ListHeight);
        var left = Column(Row(skills.Growing(), powers.Growing()), list).Sized(ListWidth);

        // The list of levels may be long, so its text shrinks from 16 down to 12 to fit the fixed
        // height it gets below.
        var (icon, name, description, levels) = (Picture("Star", 54, UiStyle.Primary), Heading(""), Text(""), Text(""));
        (levels.Find<Label>()!.fontSize, levels.Find<Label>()!.alignment) = (16, new(0, 1));
        (levels.Find<Label>()!.overflow, levels.Find<Label>()!.smallestSize) = (TextOverflow.Shrink, 12);
        description.Find<Label>()!.alignment = new(0, 1);
        // Range takes a start and a count, so the numbers run from 1 up to and including
        // MaxAbilities, and each slot shows its own.
        var slots = Row([.. Enumerable.Range(1, AbilitySettings.MaxAbilities).Select(Slot)]);
        // Fixed heights keep the slots in place whichever skill is chosen, however long its
        // description is. They add up to 288 before the caption, the slots and the gaps.
        var right = Column(
            Row(icon, name.Growing()).Sized(height: 58), description.Sized(height: 62), levels.Sized(height: 168),
            Caption("").Saying(300084), slots).Growing();

        right.Find<VerticalLayout>()!.alignment = new(0, 0.5f);

        var reset = Answer(300083, "Clock");
        // Two keys press this button: Back, and Skills, the one that other screens use as the way
        // in, so the same key opens and closes.
        var back = Answer(31207, "Back", UiStyle.Primary, "Back").With(new KeyPress { input = "Skills" });
        var sheet = Sheet(Width, head, Halves(left, right),
            Halves(Row(Caption("").Saying(300082), points.Sized(60)), Row(reset.Sized(250), cost.Growing(), back.Sized(220)).Growing()))
            .At(0.5f, 0.5f);
        // The controller gets the control of a fresh Skill row as its template and the content of
        // the scroll view, not the scroll view itself, as the place for rows.
        return Waiting(Screen("Skills", Veil(), sheet).NeedsUpright(height: 1100))
            .With(new SkillsView
            {
                buttonClose = back.Find<Button>(), buttonResetSkills = reset.Find<Button>(), buttonTabSkills = skills.Find<Button>(),
                buttonTabAbilities = powers.Find<Button>(), textName = name.Find<Label>(), textDescription = description.Find<Label>(),
                textAttributesDescription = levels.Find<Label>(), textSkillPoints = points.Find<Label>(),
                textLevelCurrent = level.Find<Label>(),
                textLevelNext = next.Find<Label>(), textResetCost = cost.Find<Label>(), skillImage = icon.Find<Image>(),
                imageProgress = progress.Children[0].Find<Image>(), abilitiesContainer = slots,
            })
            .With(new SkillsViewController { template = Skill().Find<SkillItemControl>()!,
                list = list.Find<ScrollView>()!.content!.Object })
            .With(new ScreenKeys { first = skills.Find<Button>() });
    }

    /// <summary>A button of the HUD, with its key.</summary>
    static SceneObject Slot(int number)
    {
        // Icon and words for an empty slot lie over each other, and AbilitySlotControl holds both
        // to choose between them. The number is only a sign: no KeyPress is set on the slot.
        var (icon, empty, key) = (Picture("Star", 38), Caption("").Saying(300087), Caption(number.ToString()));
        (empty.Find<Label>()!.alignment, key.Find<Label>()!.color) = (new(0.5f, 0.5f), UiStyle.Primary);
        var slot = Piece("Slot", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary },
            new Button { pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors }, Sounding(),
            new AbilitySlotControl { imageIcon = icon.Find<Image>(), textEmpty = empty.Find<Label>() }).Sized(SlotSize, SlotSize);
        slot.Children.Add([icon.At(0.5f, 0.5f), empty.Filling(4), key.Sized(16, 18).At(0, 1, 7, -4)]);
        return slot;
    }

    /// <summary>
    /// The row has two buttons: the row itself, to choose the skill, and the plus for the upgrade.
    /// The image taken from the row is its background, the icon is a separate one.
    /// </summary>
    static SceneObject Skill()
    {
        var (icon, name, level, more) =
            (Picture("Star", 26), Text(""), Heading("").Sized(26), IconButton("Plus", UiStyle.Primary, 36).With(Sounding()));
        var row = ListRow("Skill", icon, name.Growing(), level, more);
        return row.With(new SkillItemControl
        {
            button = row.Find<Button>(), buttonUpgrade = more.Find<Button>(), image = row.Find<Image>()!, imageIcon = icon.Find<Image>(),
            textName = name.Find<Label>()!, textLevel = level.Find<Label>()!,
        });
    }

    /// <summary>
    /// The order of 12 puts it over the skills screen, which has 10, and under the offers with 14.
    /// </summary>
    public static SceneObject Selection()
    {
        var list = List(330);
        var empty = Text("").Saying(300086);
        var back = Answer(31207, "Back", UiStyle.Primary, "Back");
        // The message goes to the view as a whole object and not as a label, so it can be switched
        // on and off beside the list.
        return Waiting(Screen("Powers", Veil(), Sheet(460, Title("").Saying(300085), empty, list, back).At(0.5f, 0.5f)), order: 12)
            .With(new AbilitySelectionView
            {
                template = Power().Find<AbilityItemControl>()!, list = list.Find<ScrollView>()!.content!.Object, textEmptyMessage = empty,
                buttonClose = back.Find<Button>(),
            })
            .With(new AbilitySelectionViewController()).With(new ScreenKeys { first = back.Find<Button>() });
    }

    static SceneObject Power()
    {
        var (icon, name) = (Picture("Star", 26), Text(""));
        var row = ListRow("Power", icon, name.Growing());
        return row.With(new AbilityItemControl { imageIcon = icon.Find<Image>(), button = row.Find<Button>(),
            textName = name.Find<Label>()! });
    }

    /// <summary>
    /// Makes the shell of a row, then adds the pieces in the given order from the left. The layout
    /// doesn't stretch them, so the caller marks one as growing to fill the width.
    /// </summary>
    static SceneObject ListRow(string name, params SceneObject[] pieces)
    {
        var row = Piece(name, new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary },
            new Button { pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors }, Sounding(),
            new HorizontalLayout { padding = new(12, 4), spacing = UiStyle.Medium, alignment = new(0, 0.5f), stretches = false })
                .Sized(height: 46);
        row.Children.Add(pieces);
        return row;
    }
}
