namespace Engine.Ui;

/// <summary>
/// The one look of all screens: a comic page. Flat bright colours inside ink outlines, so that a panel reads before a white wall
/// as well as at night; slanted heavy titles; buttons like key caps that go down when pressed.
/// </summary>
public static class UiStyle
{
    // Colours: the sheet and what lies on it
    public static readonly Color Ink = Color.Hex(0x111A2B);
    public static readonly Color Sheet = Color.Hex(0x23355A);
    public static readonly Color Card = Color.Hex(0x31497A);
    public static readonly Color Well = Color.Hex(0x18253F);
    public static readonly Color Text = Color.Hex(0xFDF8EC);
    public static readonly Color FaintText = Color.Hex(0xB9C7E2);

    // Colours: what can be done and what matters
    public static readonly Color Primary = Color.Hex(0xFFC933);
    public static readonly Color Secondary = Color.Hex(0x3E8FE8);
    public static readonly Color Danger = Color.Hex(0xF0483E);
    public static readonly Color Good = Color.Hex(0x4CC364);
    public static readonly Color Energy = Color.Hex(0x35C3E8);

    // Distances, in canvas units
    public const float Small = 8, Medium = 14, Large = 24;

    // Letters
    public const float CaptionSize = 14, BodySize = 18, ButtonSize = 20, HeadingSize = 24, TitleSize = 40, HugeSize = 52;

    public const float ControlHeight = 52;
    public const float Outline = 3;
    public const float ButtonSink = 4;

    /// <summary>Windows and dialogs.</summary>
    public static readonly Panel SheetPanel = new()
    {
        Name = "Sheet", radius = 22, outline = 4, outlineColor = Ink, glint = 2, shine = 0.06f, shadow = 18, shadowDrop = 10,
        shadowColor = new(0, 0, 0, 0.4f),
    };

    /// <summary>Groups on a window, rows of a list, pieces of the head-up display.</summary>
    public static readonly Panel CardPanel = new() { Name = "Card", radius = 14, outline = Outline, outlineColor = Ink,
        glint = 1.5f };

    /// <summary>What is let into a surface: grooves of bars and sliders, fields to type into.</summary>
    public static readonly Panel WellPanel = new() { Name = "Well", radius = 12, outline = Outline, outlineColor = Ink };

    public static readonly Panel ButtonPanel = new()
    {
        Name = "Button", radius = 14, outline = Outline, outlineColor = Ink, lip = 6, shine = 0.22f,
    };

    public static readonly Panel PressedPanel = new()
    {
        Name = "Pressed button", radius = 14, outline = Outline, outlineColor = Ink, lip = 2, sunk = ButtonSink,
    };

    public static readonly Panel FocusPanel = new()
    {
        Name = "Chosen button", radius = 14, outline = 4, outlineColor = Text, lip = 6, shine = 0.22f,
    };

    public static readonly Panel ChosenWellPanel = new() { Name = "Chosen well", radius = 12, outline = Outline,
        outlineColor = Primary };

    /// <summary>Round buttons over the game.</summary>
    public static readonly Panel TouchPanel = new() { Name = "Touch button", radius = 200, outline = Outline, outlineColor = Ink,
        shine = 0.15f };

    /// <summary>What slides in a switch or on a slider.</summary>
    public static readonly Panel KnobPanel = new() { Name = "Knob", radius = 200, outline = Outline, outlineColor = Ink,
        lip = 3 };

    /// <summary>A filled bar inside a well.</summary>
    public static readonly Panel FillPanel = new() { Name = "Fill", radius = 9, shine = 0.35f };

    public static readonly PictureSet ButtonPictures = new() { Pressed = PressedPanel, Selected = FocusPanel };

    public static readonly ColorBlock ButtonColors = new()
    {
        Highlighted = new(1.1f, 1.1f, 1.1f),
        Pressed = new(0.88f, 0.88f, 0.9f),
        Disabled = new(0.62f, 0.66f, 0.74f, 0.55f),
    };
}
