using App.GUI.Buttons;
using Content.Ui;
using static Content.Ui.UiKit;
using static Engine.Ui.IconLayer;

namespace Content.Hud;

/// <summary>The round map in the lower left corner. It turns with the view; a click or its key opens the great one.</summary>
static class LittleMap
{
    public const float Size = 176;

    /// <summary>From the middle to the rim, in metres.</summary>
    const float Reach = 105;

    static readonly Icon rim = new(Ring(12, 12, 11.5f, 0.8f));
    /// <summary>Of the line that says what is to be done, of the pointer to it, and of its sign on the map.</summary>
    public static readonly Color JobColor = UiStyle.Primary, QuestColor = UiStyle.Good;

    /// <summary>What points to a goal, in the colour of its kind.</summary>
    public static readonly Icon Pointer = new(Fill("M12 2 L20 18 L12 14 L4 18 Z", round: 2));

    /// <summary>Takes the map's colours back, so that the signs on it speak first.</summary>
    static readonly Color dusk = new(0.6f, 0.65f, 0.76f), badge = UiStyle.Ink with { A = 0.82f };

    /// <summary>Beyond the edge of the map.</summary>
    static readonly Color sea = Palette.Sea.Lighter(0.2f) * dusk;

    public static SceneObject Build()
    {
        var eye = Eye("Eye of the little map", Reach);
        var (target, objective) = (Cursor("Target", JobColor), Cursor("Objective", QuestColor));
        var map = Piece("Little map", new UiRect(),
            new Image { picture = UiStyle.TouchPanel, color = UiStyle.Glass },
            new MiniMap
            {
                miniMapCamera = eye.Find<Camera>()!, miniMapViewTransform = eye.Transform, playerIconTemplate = HeroMark(),
                targetCursor = target.Find<UiRect>(), objectiveCursor = objective.Find<UiRect>(),
            },
            new ShowMapButton(), new KeyPress { input = "Map" }).Sized(Size, Size);
        map.Children.Add(
        [
            eye, Window(eye.Find<Camera>()!, Size / 2 - 3).Filling(3),
            Piece("Rim", new UiRect(), new Image { picture = rim, color = UiStyle.Ink, catchesPointer = false }).Filling(),
            // The job that he does now lies on top.
            objective, target,
        ]);
        return map;
    }

    /// <summary>
    /// Looks onto the map plane. It is switched off: only its place and its size count. The rules want its head to the south and a size
    /// below 0, which turns the map round again.
    /// </summary>
    public static SceneObject Eye(string name, float reach) => new(name)
    {
        Transform = { LocalEulerAngles = new(90, 180, 0) },
        Components = { new Camera { orthographic = true, orthographicSize = -reach, Enabled = false } },
    };

    public static SceneObject Window(Camera eye, float radius, SceneObject? words = null)
    {
        var sheet = new Image { color = dusk, catchesPointer = false };
        var sign = Piece("Sign", new UiRect(), new Image { picture = UiStyle.TouchPanel, color = badge, catchesPointer = false });
        sign.Children.Add(Piece("Picture", new UiRect(), new Image { catchesPointer = false }).Filling(4));
        var window = Piece("Window", new UiRect(), new Mask { radius = radius },
            new MapWindow { eye = eye, sheet = sheet, markTemplate = sign.Find<Image>()!, textTemplate = words.OrNull()?.Find<Label>() });
        window.Children.Add([Piece("Sea", new UiRect(), new Image { color = sea }).Filling(), Piece("Sheet", new UiRect(), sheet), sign]);
        if (words.Exists())
            window.Children.Add(words.Sized(220, 30));
        return window;
    }

    static SceneObject HeroMark() => new("Hero")
    {
        Components = { new MapMark { picture = Pointer, size = 34, turns = true, color = UiStyle.Text } },
    };

    /// <summary>Turns around the middle; its point walks along the rim.</summary>
    static SceneObject Cursor(string name, Color color)
    {
        var cursor = Piece(name, new UiRect()).Filling();
        cursor.Children.Add(Piece("Point", new UiRect(), new Image { picture = Pointer, color = color, catchesPointer = false })
            .Sized(20, 20).At(0.5f, 1, 0, 4));
        return cursor;
    }
}
