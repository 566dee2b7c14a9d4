/*
 * Paints the pictures of three games in code and hangs them on one clickable board with two legs.
 * Build turns the table of games into pictures and ids in the same order and gives both to Poutac.
 * The pictures lie on one another and all begin inactive, as does the screen's canvas, so nothing
 * shows until other components switch them on.
 */
using Content.Painting;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Menu;

/// <summary>A billboard at the edge of the menu with the makers' other games. A click opens the page about them in the browser.</summary>
static class PromotionBoard
{
    /// <summary>
    /// The picture is twice as wide as high, like the texture of 768 by 384 and the brush's 8 by 4;
    /// change one alone and the paintings are stretched.
    /// </summary>
    const float Width = 336, Height = 168, Border = 10, Legs = 54;

    /// <summary>
    /// The order binds a picture to its id: PelicanPost and "pelican-post" are both at 0. A new
    /// game needs only a new pair here.
    /// </summary>
    static readonly (string Id, Action<Brush> Paint)[] games =
        [("pelican-post", PelicanPost), ("last-tram", LastTram), ("soup-admiral", SoupAdmiral)];

    public static SceneObject Build()
    {
        // The list is made at once because it is read twice, by Poutac and as children. A lazy
        // query would paint again for the second reader and give it other objects.
        var pictures = games.Select(game => Picture(game.Paint)).ToList();
        // With its border the board measures 356 by 188. It stands 40 from the right edge, or 14
        // on an upright screen.
        var board = Piece("Promotion board", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = Palette.Slate }, new Button { colors = UiStyle.ButtonColors, pressedSink = 2 },
            Choices.Sounding(),
            new Poutac
            {
                poutac = [.. pictures], ID_hry = [.. games.Select(static game => game.Id)],
                ownPage = "Games.html",
            }).Sized(Width + 2 * Border, Height + 2 * Border).At(1, 0, -40, Legs)
            .Upright(static board => board.At(1, 0, -14, Legs));
        board.Children.Add([Leg(0.2f), Leg(0.8f), .. pictures]);
        var screen = Screen("Promotion", board).With(new SeenWithView { view = PanelType.MainMenu });
        // Only the canvas is off, not the object, so the component that watches the view can still
        // run.
        screen.Find<Canvas>()!.Enabled = false;
        return screen;
    }

    /// <summary>Down to the edge of the screen.</summary>
    static SceneObject Leg(float x) =>
        Piece("Leg", new UiRect { pivot = new(0.5f, 1) }, new Image { color = Palette.Slate.Darker(0.2f), catchesPointer = false })
            .Sized(16, Legs + 4).At(x, 0, 0, -Legs);

    /// <summary>
    /// The picture lets the pointer through, so that a click reaches the button on the board behind
    /// it.
    /// </summary>
    static SceneObject Picture(Action<Brush> paint)
    {
        var texture = Texture.Painted(768, 384, canvas =>
        {
            // One unit of the brush is 96 pixels, 768 / 8 and 384 / 4. It is disposed before the
            // painting is handed back.
            using var brush = new Brush(canvas, 0, 0, 768, 384, new(8, 4));
            paint(brush);
        });
        var picture = Piece("Game", new UiRect(), new Image { picture = texture, catchesPointer = false }).Filling(Border);
        picture.Active = false;
        return picture;
    }

    /// <summary>
    /// Heights count upwards, and what comes later covers what came before: the letter's red flap
    /// begins at 1.27, the top edge of its box (0.55 + 0.72).
    /// </summary>
    static void PelicanPost(Brush brush) => brush.Shaded(0, 0, 8, 4, Palette.Sea, Palette.Haze)
        .Oval(5.9f, 1.9f, 1.15f, 0.75f, Palette.Chalk).Disc(6.9f, 2.75f, 0.45f, Palette.Chalk).Disc(7.05f, 2.85f, 0.09f, Palette.Ink)
        .Shape(Palette.Orange, new(7.2f, 2.9f), new(7.95f, 2.35f), new(7.1f, 2.1f))
        .Shape(Palette.Concrete, new(5, 2.1f), new(6.5f, 2.3f), new(5.2f, 3.4f), new(4.3f, 3.2f))
        .Box(5.4f, 0.55f, 1.1f, 0.72f, Palette.Butter).Shape(Palette.Red, new(5.4f, 1.27f), new(6.5f, 1.27f), new(5.95f, 0.85f))
        .Text("PELICAN", 2.3f, 2.3f, 0.62f, Palette.Chalk, 0.1f).Text("POST", 2.3f, 1.35f, 0.62f, Palette.Yellow, 0.1f)
        .Text("delivers it wet or dry", 2.3f, 0.6f, 0.28f, Palette.Chalk);

    static void LastTram(Brush brush)
    {
        // The wheels come after the body, as they reach up to 0.9 and overlap its lower edge at
        // 0.7.
        brush.Shaded(0, 0, 8, 4, Palette.Violet.Darker(0.4f), Palette.Ink).Disc(7, 3.2f, 0.45f, Palette.Butter)
            .Box(0, 0.45f, 8, 0.08f, Palette.Steel).Box(3.9f, 0.7f, 3.8f, 1.65f, Palette.Red).Box(3.9f, 2.25f, 3.8f, 0.2f, Palette.Chalk)
            .Disc(4.7f, 0.65f, 0.25f, Palette.Ink).Disc(6.9f, 0.65f, 0.25f, Palette.Ink);
        // Windows begin at 4.1, 5, 5.9 and 6.8; the last ends at 7.5, which leaves 0.2 to either
        // end of the tram. The third one is dark.
        for (var window = 0; window < 4; window++)
            brush.Box(4.1f + window * 0.9f, 1.35f, 0.7f, 0.7f, window == 2 ? Palette.Slate : Palette.Butter);
        brush.Text("THE LAST", 1.95f, 2.55f, 0.48f, Palette.Chalk).Text("TRAM", 1.95f, 1.55f, 0.8f, Palette.Yellow)
            .Text("get off in time", 1.95f, 0.85f, 0.32f, Palette.Lilac);
    }

    /// <summary>
    /// The orange oval is smaller than the pale one below it, 1.45 against 1.7, which leaves the
    /// plate's rim. The sails end at 5.8 and 6, just clear of the mast between 5.85 and 5.95.
    /// </summary>
    static void SoupAdmiral(Brush brush) => brush.Shaded(0, 0, 8, 4, Palette.Terracotta, Palette.Butter)
        .Oval(5.9f, 1.55f, 1.7f, 0.4f, Palette.Chalk).Shape(Palette.Chalk, new(4.2f, 1.5f), new(7.6f, 1.5f), new(6.8f, 0.35f),
            new(5, 0.35f))
        .Oval(5.9f, 1.58f, 1.45f, 0.27f, Palette.Orange).Box(5.85f, 1.6f, 0.1f, 1.9f, Palette.DarkWood)
        .Shape(Palette.Blue, new(6, 3.45f), new(7.3f, 2.1f), new(6, 2.1f))
        .Shape(Palette.Teal, new(5.8f, 3.2f), new(4.8f, 2.1f), new(5.8f, 2.1f))
        .Text("SOUP", 2.2f, 2.4f, 0.8f, Palette.Brick.Darker(0.2f)).Text("ADMIRAL", 2.2f, 1.45f, 0.6f, Palette.Chalk)
        .Text("all hands on spoon", 2.2f, 0.7f, 0.3f, Palette.Brick.Darker(0.3f));
}
