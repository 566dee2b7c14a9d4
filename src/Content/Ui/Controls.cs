/*
 * Builds ready-made controls as small trees of scene objects, which the caller then places and
 * fills with meaning. The usual pattern is to create the rectangles and images first, hand them to
 * the component that works the control, and then put the very same instances into child objects.
 * If a child got a new one instead, the component would change something that is not on the
 * screen. Children added later lie over earlier ones, so their order matters. Nothing is kept here
 * between calls.
 */
using static Content.Ui.UiKit;

namespace Content.Ui;

/// <summary>Everything that can be pressed, moved or typed into.</summary>
static class Controls
{
    /// <summary>
    /// Also the height of the slider, and half of it is the inset of the track at either end.
    /// </summary>
    const float HandleSize = 20;

    public static SceneObject TextButton(string text, Color? color = null, string? icon = null)
    {
        // The colour of the text and icon is derived from the surface, so a caller who passes
        // another colour need not choose one for the words.
        var surface = color ?? UiStyle.Secondary;
        var button = Face(text, surface).Sized(height: UiStyle.ControlHeight);
        var label = Piece("Text", new UiRect(), new Label
        {
            text = text, fontSize = UiStyle.BodySize, weight = FontWeight.Bold, color = TextOn(surface),
            overflow = TextOverflow.Shrink,
        });
        // An icon 28 wide that begins 16 from the left needs the label to start at 46 instead of
        // 14.
        button.Children.Add(label.Filling(new(icon is null ? 14 : 46, 8, icon is null ? 14 : 24, 3)));
        if (icon is not null)
            button.Children.Add(Picture(icon, 28, TextOn(surface)).At(0, 0.5f, 16, 3));
        return button;
    }

    /// <summary>
    /// The icon takes 54 percent of the side, rounded to whole units: 27 on a button of 50.
    /// </summary>
    public static SceneObject IconButton(string icon, Color? color = null, float size = UiStyle.ControlHeight)
    {
        var surface = color ?? UiStyle.Secondary;
        var button = Face(icon, surface).Sized(size, size);
        button.Children.Add(Picture(icon, MathF.Round(size * 0.54f), TextOn(surface)).At(0.5f, 0.5f, 0, 3));
        return button;
    }

    /// <summary>
    /// A round one that lies over the game and lets it shine through. Its image "Wait" covers the part of the time that is left
    /// until it can be pressed again.
    /// </summary>
    public static SceneObject TouchButton(string icon, float size, Color? color = null, float wait = 0)
    {
        // The opacity is set here and replaces whatever the given colour has.
        var button = Piece(icon, new UiRect(),
            new Image { picture = UiStyle.TouchPanel, color = (color ?? UiStyle.Sheet) with { A = 0.82f } },
            new Button { colors = UiStyle.ButtonColors, pressedSink = 2 }).Sized(size, size);
        button.Children.Add(Picture(icon, MathF.Round(size * 0.56f)).At(0.5f, 0.5f));
        // Added last to lie over the icon. It must not catch the pointer, or it would take the
        // presses meant for the button below. With the default of 0 nothing of it is filled.
        button.Children.Add(Piece("Wait", new UiRect(), new Image
        {
            picture = UiStyle.TouchPanel, color = UiStyle.Ink with { A = 0.7f }, fill = FillKind.Radial, fillsBackwards = true,
            fillAmount = wait, catchesPointer = false,
        }).Filling());
        return button;
    }

    public static SceneObject Switch(bool isOn = false)
    {
        var mark = new Image { picture = UiStyle.WellPanel, color = UiStyle.Primary, catchesPointer = false };
        // Anchored to the left edge and stretched over the height of the track. The track is the
        // control of 64 by 36 less 4 on each side, so 56 by 28: the knob is a square of 28 and has
        // exactly its own width left to travel.
        var knob = new UiRect { sizeDelta = new(28, 0), anchorMin = new(0, 0), anchorMax = new(0, 1), pivot = new(0, 0.5f) };
        var control = Piece("Switch", new UiRect(),
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new Toggle { isOn = isOn, mark = mark, knob = knob, pictures = UiStyle.SwitchPictures }).Sized(64, 36);
        // Comes before the track, so that the knob lies over the coloured surface.
        control.Children.Add(Piece("On", new UiRect(), mark).Filling(UiStyle.Outline));
        var track = Piece("Track", new UiRect()).Filling(4);
        track.Children.Add(Piece("Knob", knob,
            new Image { picture = UiStyle.KnobPanel, color = UiStyle.Text, catchesPointer = false }));
        control.Children.Add(track);
        return control;
    }

    /// <summary>
    /// Works with the same Toggle as the switch, but without a knob: only the mark tells the state.
    /// With 6 free on each side of 36 the check mark is 24 wide.
    /// </summary>
    public static SceneObject CheckBox(bool isOn = false)
    {
        var mark = new Image { picture = Icon("Check"), color = UiStyle.Primary, catchesPointer = false };
        var control = Piece("CheckBox", new UiRect(),
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new Toggle { isOn = isOn, mark = mark, pictures = UiStyle.SwitchPictures }).Sized(36, 36);
        control.Children.Add(Piece("Mark", new UiRect(), mark).Filling(6));
        return control;
    }

    public static SceneObject SliderBar(float value, float min = 0, float max = 1, bool wholeNumbers = false)
    {
        // The slider gets these three before they have a place in the tree; the groove takes the
        // bar, and the handle's object takes the other two.
        var bar = new UiRect();
        var handle = new UiRect { sizeDelta = new(HandleSize) };
        var knob = new Image { picture = UiStyle.KnobPanel, color = UiStyle.Text };
        var control = Piece("Slider", new UiRect(), new Slider
        {
            max = max, min = min, wholeNumbers = wholeNumbers, value = value, bar = bar, handle = handle, target = knob,
            pictures = UiStyle.SliderPictures,
        }).Sized(180, HandleSize);
        var groove = Groove("Groove", 8, bar, UiStyle.Primary);
        // Inset by half a handle at both ends, so that the handle's middle moves over 160 of the
        // 180 units and its edge stays inside the control at the lowest and highest value.
        var track = Piece("Track", new UiRect()).Filling(new(HandleSize / 2, 0));
        track.Children.Add(Piece("Handle", handle, knob));
        control.Children.Add([groove, track]);
        return control;
    }

    /// <summary>How much is there of something; its image "Fill" shows the amount.</summary>
    public static SceneObject Bar(Color color, float amount, float height = 24)
    {
        var bar = Piece("Bar", new UiRect(),
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well, catchesPointer = false })
            .Sized(180, height);
        // The amount goes into the image's fill and leaves its rectangle alone, so whoever updates
        // the bar has to set fillAmount, not the width.
        bar.Children.Add(Piece("Fill", new UiRect(), new Image
        {
            picture = UiStyle.FillPanel, color = color, fill = FillKind.Horizontal, fillAmount = amount, catchesPointer = false,
        }).Filling(UiStyle.Outline));
        return bar;
    }

    public static SceneObject Field(string hint, bool wholeNumbers = false)
    {
        // Markup is off, so that typed tags stay plain characters. Without wrapping the text
        // remains on one line, and the mask of the window cuts off what is too long.
        var label = new Label { alignment = new(0, 0.5f), color = UiStyle.Text, wraps = false, hasMarkup = false };
        var shownHint = new Label { text = hint, alignment = new(0, 0.5f), color = UiStyle.FaintText with { A = 0.7f },
            wraps = false };
        var caret = new Image { color = UiStyle.Primary, catchesPointer = false };
        var mark = new Image { color = UiStyle.Secondary, catchesPointer = false };
        var field = Piece("Field", new UiRect(),
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new InputField
            {
                label = label, hint = shownHint, caret = caret, mark = mark, wholeNumbers = wholeNumbers,
                pictures = new() { Selected = UiStyle.ChosenWellPanel, Pressed = UiStyle.ChosenWellPanel },
            }).Sized(200, UiStyle.ControlHeight - 8);
        var window = Piece("Window", new UiRect(), new Mask()).Filling(new(12, 6));
        // The mark lies behind the text and the caret over it. The mark starts with no width and
        // is thus invisible until something widens it.
        window.Children.Add(
        [
            Piece("Hint", new UiRect(), shownHint).Filling(), Piece("Mark", Beside(0), mark),
            Piece("Text", new UiRect(), label).Filling(), Piece("Caret", Beside(2), caret),
        ]);
        field.Children.Add(window);
        return field;
    }

    /// <summary>Rows in a window of their own that can be dragged and wheeled.</summary>
    public static SceneObject List(float height, params SceneObject[] rows)
    {
        // Hangs from the top edge with its pivot there, so that the column grows downwards when
        // FitToContent adapts it to the rows, and the first row stays at the top.
        var content = new UiRect { anchorMin = new(0, 1), anchorMax = new(1, 1), pivot = new(0, 1), sizeDelta = Vector2.Zero };
        var handle = new UiRect();
        var grip = new Image { picture = UiStyle.FillPanel, color = UiStyle.FaintText };
        var scrollbar = new Scrollbar { handle = handle, target = grip };
        var list = Piece("List", new UiRect(),
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well },
            new ScrollView { content = content, verticalBar = scrollbar }).Sized(height: height);

        // The 22 on the right keep the rows clear of the scrollbar, which is 10 wide and ends 9
        // before the edge, so it takes up 9 to 19.
        var window = Piece("Window", new UiRect(), new Mask { radius = 9 }).Filling(new(3, 3, 22, 3));
        var column = Piece("Content", content, new VerticalLayout { padding = UiStyle.Small, spacing = UiStyle.Small },
            new FitToContent());
        column.Children.Add(rows);
        window.Children.Add(column);

        // The same scrollbar that the scroll view was given. The negative height makes it 20
        // shorter than the list, 10 at each end.
        var groove = Piece("Scrollbar",
            new UiRect { anchorMin = new(1, 0), anchorMax = new(1, 1), pivot = new(1, 0.5f), sizeDelta = new(10, -20),
                anchoredPosition = new(-9, 0) },
            scrollbar, new AutomaticScrollToTop());
        groove.Children.Add(Piece("Handle", handle, grip).Filling());
        list.Children.Add([window, groove]);
        return list;
    }

    static SceneObject Face(string name, Color color) => Piece(name, new UiRect(),
        new Image { picture = UiStyle.ButtonPanel, color = color },
        new Button { pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors, pressedSink = 1 });

    /// <summary>
    /// The caller keeps the rectangle of the fill: the slider holds the same one as its bar. The
    /// groove itself spans the width of its parent at a fixed height, centred vertically.
    /// </summary>
    static SceneObject Groove(string name, float height, UiRect bar, Color color)
    {
        var groove = Piece(name, new UiRect { anchorMin = new(0, 0.5f), anchorMax = new(1, 0.5f), sizeDelta = new(0, height) },
            new Image { picture = UiStyle.WellPanel, color = UiStyle.Well });
        groove.Children.Add(Piece("Fill", bar,
            new Image { picture = UiStyle.FillPanel, color = color, catchesPointer = false }).Filling(UiStyle.Outline));
        return groove;
    }

    /// <summary>
    /// A thin upright strip at the left edge, over the middle 80 percent of the height. Its pivot
    /// is on the left, so a greater width extends it to the right only.
    /// </summary>
    static UiRect Beside(float width) => new()
    {
        anchorMin = new(0, 0.1f), anchorMax = new(0, 0.9f), pivot = new(0, 0.5f), sizeDelta = new(width, 0),
    };
}
