/*
 * Builds the screen on which a song is danced, and the templates of the symbols that rise over it.
 * Build makes one DancingView and passes it to Lanes, Points and Ready, each of which stores its
 * labels, effects or particles in it, before the view goes to the manager. Lanes also gives the
 * manager the points where symbols start, can first be hit and end. The order of the table of
 * kinds numbers the symbols, and its icon names pick the picture, the enum value and the button
 * component.
 */
using App.Dancing;
using App.GUI.Buttons;
using Content.Screens;
using Content.Ui;
using static Content.Places.Club.Dance.SongScreen;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Places.Club.Dance;

/// <summary>
/// Four lanes at the side, in which symbols rise to the buttons with their keys; the hero keeps the rest of the picture. On the other
/// side stand the points and the combo.
/// </summary>
static class DanceScreen
{
    /// <summary>
    /// The lanes are 4 * 84 + 20 = 356 wide. They reach 320 up and down from their middle, so Start
    /// at -290 and End at 270 lie inside.
    /// </summary>
    const float Lane = 84, Height = 640, ButtonSize = 74, SignWidth = 60;

    /// <summary>Where symbols begin and end, from the middle of the lanes, and from which share of their way on they can be hit.</summary>
    const float Start = -290, End = 270, Acceptance = 0.8f;

    /// <summary>In the middle of the part in which a symbol can be hit.</summary>
    const float Buttons = Start + (End - Start) * (1 + Acceptance) / 2;

    /// <summary>By the numbers of the symbols; the keys run from left to right.</summary>
    static readonly (string Icon, int Key, Color Color)[] kinds =
    [
        ("Spades", 4, SymbolIcons.SpadesColor), ("Hearts", 2, SymbolIcons.HeartsColor), ("Diamonds", 3, SymbolIcons.DiamondsColor),
        ("Clubs", 1, SymbolIcons.ClubsColor),
    ];

    static readonly Panel ring = new() { Name = "Symbol ring", radius = 200, outline = 4, outlineColor = Color.White };

    /// <summary>
    /// Time against scale: up to 1.28 after a fifth, a little under 1 at 0.6, and back to 1, so the
    /// piece ends at its own size. Each read makes a new curve, so no two effects share one.
    /// </summary>
    public static Curve Jump => new() { { 0, 1 }, { 0.2f, 1.28f }, { 0.6f, 0.96f }, { 1, 1 } };

    public static SceneObject Build(DancingManager game)
    {
        var view = new DancingView();
        var lanes = Lanes(game, view).At(1, 0.5f, -40).Upright(static lanes => lanes.At(1, 0.5f, -12));
        var panel = Panel("Dance", lanes, Points(view).At(0, 1, 40, -28), Ready(view),
            Answer(31110, "Back").With(new LeaveDancingButton()).Pressed("Back", UiStyle.Primary).Sized(170).At(0, 0, 40, 28));
        game.dancingView = view;
        return panel.With(view).With(new DancingViewController());
    }

    /// <summary>One a kind. They hang below the lanes while they rise.</summary>
    public static SceneObject[] Symbols() => Array.ConvertAll(kinds, static kind =>
    {
        var face = new Image { picture = Icon(kind.Icon), catchesPointer = false };
        var burst = Sparks.Burst(kind.Color);
        // Enum.Parse throws if an icon's name is no DancingSymbol, so a kind can only be renamed
        // together with its enum value.
        var mover = new SymbolMover
        {
            symbol = Enum.Parse<DancingSymbol>(kind.Icon), xOffset = Across(kind.Key), targetScale = 1.2f, symbolImage = face,
            successParticles = burst,
        };
        // The burst has no rect of its own, so OnGlass takes the nearest one above it, the
        // symbol's, and the sparks go off where the symbol is.
        var symbol = Piece(kind.Icon, new UiRect(), mover).Sized(50, 50);
        symbol.Children.Add([Piece("Face", new UiRect(), face).Filling(), new("Burst") { Components = { burst, new OnGlass() } }]);
        return symbol;
    });

    /// <summary>
    /// Keys 1 to 4 land at -126, -42, 42 and 126, evenly about the middle.
    /// </summary>
    static float Across(int key) => (key - 2.5f) * Lane;

    static SceneObject Lanes(DancingManager game, DancingView view)
    {
        var lanes = Piece("Lanes", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass, catchesPointer = false })
            .Sized(Lane * 4 + 20, Height);
        // Filled in the order of kinds, so an index here is a symbol's number and not its key.
        view.buttonBooms = new TextBoomEffect[kinds.Length];
        for (var i = 0; i < kinds.Length; i++)
        {
            var (icon, key, color) = kinds[i];
            view.buttonBooms[i] = new() { boomScaleCurve = new() { { 0, 1.25f }, { 1, 1 } }, AnimSpeed = 6 };
            // Buttons comes to -290 + 560 * 0.9 = 214, halfway between the acceptance point at 158
            // and the end at 270.
            lanes.Children.Add(Button(icon, key, color).With(view.buttonBooms[i]).With(MessageOf(icon))
                .At(0.5f, 0.5f, Across(key), Buttons));
        }
        (game.SymbolSpawningPoint, game.SymbolAcceptancePoint, game.SymbolEndingPoint) =
            (Point(lanes, Start), Point(lanes, Start + (End - Start) * Acceptance), Point(lanes, End));
        view.failParticles = [Sparks.Splinters()];
        // Has to come after the points are set, since spot takes the ending point as it is now;
        // with null, OnGlass would fall back on the rect of the lanes.
        lanes.Children.Add(new SceneObject("Splinters")
        {
            Components = { view.failParticles[0], new OnGlass { spot = game.SymbolEndingPoint } },
        });
        return lanes;
    }

    static SceneObject Button(string icon, int key, Color color)
    {
        var button = Piece(icon + " button", new UiRect(), new Image { picture = ring, color = color with { A = 0.35f } })
            .Sized(ButtonSize, ButtonSize);
        button.Children.Add(
        [
            Picture(icon, 36, Color.White with { A = 0.4f }).At(0.5f, 0.5f),
            Floating($"{key}", UiStyle.BodySize).Sized(30, 24).At(0.5f, 1, 0, 26),
        ]);
        return button;
    }

    /// <summary>
    /// Spades get the circle through the last case, and so would a new kind without a case of its
    /// own.
    /// </summary>
    static AbstractSymbolButton MessageOf(string icon) => icon switch
    {
        "Clubs" => new TriangleButton(),
        "Hearts" => new SquareButton(),
        "Diamonds" => new CrossButton(),
        _ => new CircleButton(),
    };

    static UiRect Point(SceneObject lanes, float height)
    {
        var point = Piece("Point", new UiRect()).Sized(0, 0).At(0.5f, 0.5f, 0, height);
        lanes.Children.Add(point);
        return point.Find<UiRect>()!;
    }

    /// <summary>The points, and below them what each hit counts.</summary>
    static SceneObject Points(DancingView view)
    {
        var (score, combo, bar) = (Floating("0", 56).Sized(220, 64), Piece("Combo", new UiRect()).Sized(SignWidth, 48), ComboBar());
        score.Find<Label>()!.alignment = new(0, 0.5f);
        view.scoreText = score.Find<Label>()!;
        (view.scoreBoomEffect, view.comboTextBoom) = (Boom(score), Boom(combo));
        view.comboProgressBar = bar.Find<ProgressBar>()!;
        // Index 0 holds ×1. The four signs lie on one spot, and only the first starts active.
        view.comboSigns = [.. Enumerable.Range(1, 4).Select(times => Sign(combo, times))];
        view.comboFires = [.. Enumerable.Range(1, 3).Select(strength => Effect(combo, Sparks.Fire(strength)))];
        view.comboAddParticle = Effect(combo, Sparks.Burst(UiStyle.Primary));
        view.scoreOnFireParticles = [Effect(score, Sparks.Fire(3))];
        return Column(score, combo, bar).Sized(220, 130);
    }

    static TextBoomEffect Boom(SceneObject piece)
    {
        var boom = new TextBoomEffect { boomScaleCurve = Jump, AnimSpeed = 4 };
        piece.Components.Add(boom);
        return boom;
    }

    static SceneObject ComboBar() => Hud.Gauges.Bar(UiStyle.Primary, 180, 9);

    static UiPanelAnimation Sign(SceneObject combo, int times)
    {
        var move = new UiPanelAnimation
        {
            intro = new() { Alpha = 0, Scale = 1.8f, Seconds = 0.3f }, outro = new() { Alpha = 0, Seconds = 0.15f },
        };
        var sign = Floating($"×{times}", UiStyle.TitleSize).With(move).Sized(SignWidth, 48).At(0, 0.5f);
        sign.Find<Label>()!.alignment = new(0, 0.5f);
        // ×1 keeps the plain text colour, ×2 goes a third of the way to the primary one, ×4 all of
        // it. With 3 in place of 3f the division would give 0 for ×2 and ×3 too.
        sign.Find<Label>()!.color = Color.Lerp(UiStyle.Text, UiStyle.Primary, (times - 1) / 3f);
        sign.Active = times == 1;
        combo.Children.Add(sign);
        return move;
    }

    /// <summary>Behind the first letters.</summary>
    static ParticleSystem Effect(SceneObject words, ParticleSystem particles)
    {
        // A spot without size, 30 from the left edge; the particles below it have no rect, so
        // OnGlass finds this one.
        var place = Piece("Sparks", new UiRect()).Sized(0, 0).At(0, 0.3f, SignWidth / 2);
        place.Children.Add(new SceneObject("Glow") { Components = { particles, new OnGlass() } });
        words.Children.Add(place);
        return particles;
    }

    static SceneObject Ready(DancingView view)
    {
        view.prepareForDanceText = new() { intro = new() { Alpha = 0, Scale = 1.4f, Seconds = 0.5f, Easing = Easing.Spring } };
        // Shifted 120 to the left, away from the lanes at the right edge. Upright it is centred at
        // 390, above the lanes, which end at 320.
        var words = Floating("", 60).Saying(11720).With(view.prepareForDanceText).Sized(700, 80).At(0.5f, 0.5f, -120, 190)
            .Upright(static words => words.At(0.5f, 0.5f, 0, 390));
        words.Active = false;
        return words;
    }
}
