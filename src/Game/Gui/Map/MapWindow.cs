namespace App.GUI;

/// <summary>
/// Shows on the screen what a camera above the map plane would see: the map, and every sign on it that is switched on. The camera
/// itself is switched off; nothing of the world is drawn for it.
/// </summary>
[CreationOrder(WakeOrder.Screens + 1)]
public sealed class MapWindow : Component
{
    public Camera eye = null!;

    /// <summary>Carries the picture of the map.</summary>
    public Image sheet = null!;

    /// <summary>What signs and words look like; copied for each. A sign is a badge with a picture below it.</summary>
    public Image markTemplate = null!;
    public Label? textTemplate;

    /// <summary>What lies over the map: names move out from under it.</summary>
    public UiRect[] panels = [];

    /// <summary>Canvas units between a panel and a name that has moved out from under it.</summary>
    const float Gap = 10;

    readonly List<(MapMark Mark, UiRect Sign)> signs = [];
    UiRect window = null!;
    MapPlane? plane;
    int knownMarks = -1;

    /// <summary>Canvas units a metre.</summary>
    public float Scale => window.Size.Y / 2 / MathF.Abs(eye.orthographicSize);

    /// <summary>The heading that is up in this window, in degrees.</summary>
    float Heading => HeadingOf(eye.Transform) + (eye.orthographicSize < 0 ? 180 : 0);

    /// <summary>The point of the world under a point of the window, both from the middle of it.</summary>
    public Vector3 WorldAt(Vector2 point)
    {
        var way = Turned(point / Scale, -Heading);
        return eye.Transform.Position + new Vector3(way.X, 0, way.Y);
    }

    /// <summary>A sign that looks like this is in sight.</summary>
    public bool Shows(Picture? picture, Color color)
    {
        var reach = window.Size / 2;
        foreach (var (mark, sign) in signs)
            if (sign.Object.Active && mark.picture == picture && mark.color == color
                && MathF.Abs(sign.anchoredPosition.X) < reach.X && MathF.Abs(sign.anchoredPosition.Y) < reach.Y)
                return true;
        return false;
    }

    protected override void OnCreated()
    {
        window = Find<UiRect>()!;
        plane = ServiceLocator.Get<MapPlane>();
        markTemplate.Object.Active = false;
        textTemplate.SetActiveSafe(false);
        if (plane.Exists())
            sheet.picture = plane.picture;
    }

    protected override void OnLateFrame()
    {
        if (!plane.Exists())
            return;
        if (knownMarks != plane.Object.Children.Count)
            FindMarks(plane.Object);
        var (scale, heading) = (Scale, Heading);
        PlaceSheet(plane, scale, heading);
        foreach (var (mark, sign) in signs)
            Place(mark, sign, scale, heading);
    }

    void PlaceSheet(MapPlane plane, float scale, float heading)
    {
        var middle = (plane.southWest + plane.northEast) / 2;
        sheet.Rect.Size = (plane.northEast - plane.southWest) * scale;
        sheet.Rect.anchoredPosition = OnScreen(new(middle.X, 0, middle.Y), scale, heading);
        sheet.Transform.LocalEulerAngles = new(0, 0, heading);
    }

    void Place(MapMark mark, UiRect sign, float scale, float heading)
    {
        var isShown = mark.Exists() && mark.Object.ActiveInHierarchy;
        sign.Object.Active = isShown;
        if (!isShown)
            return;
        sign.anchoredPosition = OnScreen(mark.Transform.Position, scale, heading);
        if (mark.turns)
            sign.Transform.LocalEulerAngles = new(0, 0, heading - HeadingOf(mark.Transform));
        if (mark.textID != 0)
            foreach (var panel in panels)
                if (panel.Object.ActiveInHierarchy)
                    KeepClear(sign, panel);
    }

    /// <summary>By the shortest way up or to the side.</summary>
    void KeepClear(UiRect name, UiRect panel)
    {
        var half = name.Find<Label>()!.NaturalSize(float.MaxValue) / 2 + new Vector2(Gap);
        var (least, most) = (InWindow(panel, panel.Area.Min) - half, InWindow(panel, panel.Area.Max) + half);
        var place = name.anchoredPosition;
        if (!new UiArea(least, most).Contains(place))
            return;
        var (up, left, right) = (most.Y - place.Y, place.X - least.X, most.X - place.X);
        name.anchoredPosition = up <= MathF.Min(left, right) ? place with { Y = most.Y }
            : place with { X = left < right ? least.X : most.X };
    }

    Vector2 InWindow(UiRect panel, Vector2 point)
    {
        var there = window.Transform.InverseTransformPoint(panel.Transform.TransformPoint(new(point, 0)));
        return new(there.X, there.Y);
    }

    /// <summary>Canvas units from the middle of the window.</summary>
    Vector2 OnScreen(Vector3 point, float scale, float heading)
    {
        var way = point - eye.Transform.Position;
        return Turned(new Vector2(way.X, way.Z) * scale, heading);
    }

    /// <summary>Of something that looks straight down: where the upper end of its picture lies.</summary>
    static float HeadingOf(Transform transform)
    {
        var up = transform.Up;
        return MathF.Atan2(up.X, up.Z) * Maths.RadiansToDegrees;
    }

    static Vector2 Turned(Vector2 way, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Maths.DegreesToRadians);
        return new(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos);
    }

    /// <summary>Signs may join the plane later; they never leave it.</summary>
    void FindMarks(SceneObject plane)
    {
        knownMarks = plane.Children.Count;
        foreach (var mark in plane.FindAllBelow<MapMark>(includeInactive: true))
        {
            if (signs.Exists(sign => sign.Mark == mark))
                continue;
            var made = MakeSign(mark);
            if (made.Exists())
                signs.Add((mark, made));
        }
    }

    UiRect? MakeSign(MapMark mark)
    {
        if (mark.textID != 0)
        {
            var label = textTemplate.OrNull()?.Instantiate(sheet.Object.Parent);
            if (label.Exists())
                label.text = LocalizationManager.GetLocalizedText(mark.textID);
            return label.OrNull()?.Rect;
        }
        var badge = markTemplate.Instantiate(sheet.Object.Parent);
        badge.Rect.Size = new(mark.size);
        badge.Enabled = !mark.turns;
        var image = badge.Object.Children[0].Find<Image>()!;
        (image.picture, image.color) = (mark.picture, mark.color);
        return badge.Rect;
    }
}
