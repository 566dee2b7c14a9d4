namespace Engine.Ui;

/// <summary>
/// The one look of all screens: quiet dark glass before the bright city, white words in three sizes, and yellow for what can be
/// done or has just changed. Made for a big window at arm's length.
/// </summary>
public static class UiStyle
{
    // Colours: the sheet and what lies on it
    public static readonly Color Ink = Color.Hex(0x0C1320);
    public static readonly Color Sheet = Color.Hex(0x121B2B) with { A = 0.93f };
    public static readonly Color Card = Color.Hex(0x22304A) with { A = 0.72f };
    public static readonly Color Well = Color.Hex(0x060A12) with { A = 0.6f };
    public static readonly Color Text = Color.Hex(0xF7F8FA);
    public static readonly Color FaintText = Color.Hex(0xB3BED0);

    /// <summary>What lies right over the game, so that it can be read before snow and at night.</summary>
    public static readonly Color Glass = Color.Hex(0x0C1320) with { A = 0.58f };

    // Colours: what can be done and what matters
    public static readonly Color Primary = Color.Hex(0xFFC933);
    public static readonly Color Secondary = Color.Hex(0x2C3C59);
    public static readonly Color Danger = Color.Hex(0xF0544A);
    public static readonly Color Good = Color.Hex(0x5CCB72);
    public static readonly Color Energy = Color.Hex(0x4DB9EC);

    // Distances, in canvas units
    public const float Small = 8, Medium = 14, Large = 24;

    // Letters: there are no other sizes
    public const float CaptionSize = 14, BodySize = 19, TitleSize = 36;

    public const float ControlHeight = 46;
    public const float Outline = 2;

    /// <summary>Real seconds in which screens and values come and go.</summary>
    public const float EaseSeconds = 0.25f;

    /// <summary>Windows and dialogs.</summary>
    public static readonly Panel SheetPanel = new()
    {
        Name = "Sheet", radius = 14, shadow = 26, shadowDrop = 8, shadowColor = new(0, 0, 0, 0.35f),
    };

    /// <summary>Groups on a window, rows of a list, pieces of the head-up display.</summary>
    public static readonly Panel CardPanel = new() { Name = "Card", radius = 9 };

    /// <summary>What is let into a surface: grooves of bars and sliders, fields to type into.</summary>
    public static readonly Panel WellPanel = new() { Name = "Well", radius = 7 };

    public static readonly Panel ButtonPanel = new() { Name = "Button", radius = 9 };

    /// <summary>What the arrow keys have chosen.</summary>
    public static readonly Panel FocusPanel = new() { Name = "Chosen button", radius = 9, outline = 2, outlineColor = Text };

    public static readonly Panel ChosenWellPanel = new() { Name = "Chosen well", radius = 7, outline = 2, outlineColor = Primary };

    static readonly Panel focusWellPanel = new() { Name = "Chosen switch", radius = 7, outline = 2, outlineColor = Text };

    /// <summary>Round buttons over the game.</summary>
    public static readonly Panel TouchPanel = new() { Name = "Touch button", radius = 200 };

    /// <summary>What slides in a switch or on a slider.</summary>
    public static readonly Panel KnobPanel = new() { Name = "Knob", radius = 200, shadow = 4, shadowDrop = 1 };

    static readonly Panel focusKnobPanel = new()
        { Name = "Chosen knob", radius = 200, shadow = 4, shadowDrop = 1, outline = 4, outlineColor = Primary };

    /// <summary>A filled bar inside a well.</summary>
    public static readonly Panel FillPanel = new() { Name = "Fill", radius = 5 };

    public static readonly PictureSet ButtonPictures = new() { Selected = FocusPanel };
    public static readonly PictureSet SwitchPictures = new() { Selected = focusWellPanel };
    public static readonly PictureSet SliderPictures = new() { Selected = focusKnobPanel, Pressed = focusKnobPanel };

    public static readonly ColorBlock ButtonColors = new()
    {
        Highlighted = new(1.08f, 1.08f, 1.08f),
        Pressed = new(0.8f, 0.8f, 0.84f),
        Disabled = new(0.7f, 0.74f, 0.8f, 0.4f),
    };
}
