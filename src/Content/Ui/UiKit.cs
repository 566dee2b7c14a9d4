namespace Content.Ui;

/// <summary>
/// The pieces of which screens are put together. <c>using static Content.Ui.UiKit</c>, and a screen reads like a list of what is
/// on it. Everything here takes its looks from <see cref="UiStyle"/>.
/// </summary>
static class UiKit
{
    /// <summary>Each window has room on it. On narrow screens it is only made as small as that needs, so that it can be read.</summary>
    public static SceneObject Screen(string name, params SceneObject[] pieces) => new(name)
    {
        Components = { new Canvas { referenceSize = new(1040, 720) } },
        Children = { pieces },
    };

    /// <summary>A part of the HUD: it is hidden while the camera shows something by itself.</summary>
    public static SceneObject PlayScreen(string name, params SceneObject[] pieces) =>
        HudScreen(name, pieces).With(new CanvasGroup()).With(new YieldsToShots());

    /// <summary>
    /// It has more side by side than others. On screens that are higher than wide the longest task just fits from side to side.
    /// </summary>
    public static SceneObject HudScreen(string name, params SceneObject[] pieces)
    {
        var screen = Screen(name, pieces);
        (screen.Find<Canvas>()!.referenceSize, screen.Find<Canvas>()!.uprightSize) = (new(1280, 720), new(840));
        return screen;
    }

    /// <summary>It shows more than others, so that it needs more room where the window is higher than wide.</summary>
    public static SceneObject NeedsUpright(this SceneObject screen, float width = 0, float height = 0)
    {
        var canvas = screen.Find<Canvas>()!;
        canvas.uprightSize = Vector2.Max(canvas.uprightSize, new(width, height));
        return screen;
    }

    /// <summary>A window with its rows from the top down; as high as they need, and narrower where the screen is.</summary>
    public static SceneObject Sheet(float width, params SceneObject[] rows)
    {
        var sheet = Surface("Sheet", UiStyle.SheetPanel, UiStyle.Sheet, UiStyle.Large, rows).Sized(width).With(EasesIn());
        (sheet.Find<FitToContent>()!.width, sheet.Find<FitToContent>()!.margin) = (true, UiStyle.Medium);
        return sheet;
    }

    /// <summary>A group on a window or a piece of the head-up display.</summary>
    public static SceneObject Card(params SceneObject[] rows) =>
        Surface("Card", UiStyle.CardPanel, UiStyle.Card, UiStyle.Medium, rows);

    public static SceneObject Row(params SceneObject[] pieces) => new("Row")
    {
        Components = { new UiRect(),
            new HorizontalLayout { spacing = UiStyle.Medium, alignment = new(0, 0.5f), stretches = false } },
        Children = { pieces },
    };

    /// <summary>Side by side, or below each other while the screen is higher than wide.</summary>
    public static SceneObject Halves(SceneObject left, SceneObject right)
    {
        var halves = Row(left, right);
        (halves.Find<HorizontalLayout>()!.turnsUpright, halves.Find<HorizontalLayout>()!.stretches) = (true, true);
        return halves;
    }

    public static SceneObject Column(params SceneObject[] pieces) => new("Column")
    {
        Components = { new UiRect(), new VerticalLayout { spacing = UiStyle.Small } },
        Children = { pieces },
    };

    public static SceneObject Grid(float cell, int columns, params SceneObject[] pieces) => new("Grid")
    {
        Components = { new UiRect(), new GridLayout { cellSize = new(cell), columns = columns, spacing = UiStyle.Small } },
        Children = { pieces },
    };

    /// <summary>Comes and goes softly, as everything on the screen does.</summary>
    public static UiPanelAnimation EasesIn(float right = 0, float up = -12) => new()
    {
        intro = new() { Alpha = 0, Slide = new(right, up), Seconds = UiStyle.EaseSeconds },
        outro = new() { Alpha = 0, Slide = new(right, up), Seconds = UiStyle.EaseSeconds, Easing = Easing.In },
    };

    public static SceneObject Title(string text) => Words(text, new()
    {
        fontSize = UiStyle.TitleSize, weight = FontWeight.Bold, alignment = new(0, 0.5f),
    });

    public static SceneObject Heading(string text) => Words(text, new()
    {
        fontSize = UiStyle.BodySize, weight = FontWeight.Bold, alignment = new(0, 0.5f),
    });

    public static SceneObject Text(string text) =>
        Words(text, new() { fontSize = UiStyle.BodySize, alignment = new(0, 0.5f) });

    public static SceneObject Caption(string text) => Words(text, new()
    {
        fontSize = UiStyle.CaptionSize, weight = FontWeight.SemiBold, alignment = new(0, 0.5f), color = UiStyle.FaintText,
    });

    /// <summary>The first of the keys behind a name of the input map.</summary>
    public static SceneObject KeyName(string input) => Caption("").With(new KeyCaption { button = input });

    /// <summary>Letters that can stand before the world without a panel.</summary>
    public static SceneObject Floating(string text, float size) => Words(text, new()
    {
        fontSize = size, weight = FontWeight.Bold, outline = 2, drop = 1, outlineColor = UiStyle.Ink with { A = 0.9f },
        wraps = false,
    });

    public static SceneObject Centred(SceneObject words)
    {
        words.Find<Label>()!.alignment = new(0.5f, 0.5f);
        return words;
    }

    /// <summary>Takes its words from the table of texts.</summary>
    public static SceneObject Saying(this SceneObject piece, int textID)
    {
        piece.FindBelow<Label>(includeInactive: true)!.Object.Components.Add(new LocalizedText { textID = textID });
        return piece;
    }

    public static SceneObject Picture(string icon, float size, Color? color = null) => Picture(Icon(icon), size, color);

    public static SceneObject Picture(Icon icon, float size, Color? color = null) => Piece("Picture", new UiRect(),
        new Image { picture = icon, color = color ?? UiStyle.Text, catchesPointer = false }).Sized(size, size);

    /// <summary>Before an amount of cash that has no other sign. It has colours of its own.</summary>
    public static SceneObject Coin(float size) => Picture("Coin", size, Color.White);

    public static Icon Icon(string name)
    {
        var icon = Resources.Load<Icon>("Icons/" + name);
        return icon ?? throw new ArgumentException($"There is no icon named '{name}'.");
    }

    /// <summary>What a key does, to stand before the world.</summary>
    public static SceneObject KeyHint(string key, string effect)
    {
        var hint = Floating($"<color=#ffc933>{key}</color>  {effect}", UiStyle.BodySize);
        hint.Find<Label>()!.alignment = new(0, 0.5f);
        return hint;
    }

    /// <summary>An object with a rectangle and what else it is made of.</summary>
    public static SceneObject Piece(string name, UiRect rect, params Component[] components)
    {
        var piece = new SceneObject(name) { Components = { rect } };
        foreach (var component in components)
            piece.Components.Add(component);
        return piece;
    }

    /// <summary>Dark letters on bright colours, bright ones on dark colours.</summary>
    public static Color TextOn(Color surface) =>
        surface.R * 0.3f + surface.G * 0.59f + surface.B * 0.11f > 0.65f ? UiStyle.Ink : UiStyle.Text;

    static SceneObject Words(string text, Label label)
    {
        label.text = text;
        if (label.color == Color.White)
            label.color = UiStyle.Text;
        return Piece("Text", new UiRect(), label);
    }

    static SceneObject Surface(string name, Panel panel, Color color, float padding, SceneObject[] rows)
    {
        var surface = Piece(name, new UiRect(), new Image { picture = panel, color = color },
            new FitToContent(), new VerticalLayout { padding = padding, spacing = UiStyle.Medium });
        surface.Children.Add(rows);
        return surface;
    }
}
