using static Content.Vehicles.Bodywork.SheetMetal;

namespace Content.Vehicles.Bodywork;

/// <summary>Cuts the panels of a car along its lines.</summary>
static class CarPanels
{
    /// <summary>Between two panels.</summary>
    const float Gap = 0.008f;

    /// <summary>Between a tyre and its arch.</summary>
    const float ArchRoom = 0.07f;

    /// <summary>How far the middle of a face lies beyond its edges, and the share of it at its upper edge.</summary>
    const float NoseBow = 0.07f, TailBow = 0.05f, UpperBow = 0.6f;

    const float CellLength = 0.17f;
    const int SideRows = 4, AcrossCells = 8;

    static readonly Color inside = Palette.Slate.Darker(0.25f);

    /// <summary>The right side between two places, with openings for the wheels.</summary>
    public static Mesh Side(this CarShape shape, float from, float to, float? sill = null)
    {
        var stations = new List<(float Z, float Low)>();
        var cells = Math.Max(1, (int)MathF.Ceiling((from - to) / CellLength));
        for (var i = 0; i <= cells; i++)
        {
            var z = Maths.Lerp(from, to, (float)i / cells);
            var arch = ArchAt(shape, z);
            // Over a wheel the arch has stations of its own.
            if (i == 0 || i == cells || arch is null)
                stations.Add((z, arch ?? sill ?? shape.Sill));
        }
        foreach (var axle in (float[])[shape.FrontAxle, shape.RearAxle])
            AddArch(stations, shape, axle, sill ?? shape.Sill);
        stations.RemoveAll(station => station.Z > from + 1e-4f || station.Z < to - 1e-4f);
        stations.Sort((one, other) => one.Z != other.Z ? other.Z.CompareTo(one.Z) : 0);
        return Net(stations.Count - 1, SideRows, Vector3.UnitX, (column, row) =>
        {
            var (z, low) = stations[column];
            var y = Maths.Lerp(low, shape.Belt.At(z), (float)row / SideRows);
            return new(shape.SideAt(z, y), y, z);
        });
    }

    /// <summary>A lid from side to side: bonnet or boot. Its outer end follows the face below it.</summary>
    public static Mesh Lid(this CarShape shape, float from, float to, float crown = 0.05f) =>
        Sheet((int)MathF.Ceiling((from - to) / CellLength), AcrossCells, Vector3.UnitY, (along, across) =>
        {
            var (z, side) = (Maths.Lerp(from, to, along), across * 2 - 1);
            var height = shape.Belt.At(z);
            var bow = from > 0 ? NoseBow * Maths.InverseLerp(0.5f, 0, along) : -TailBow * Maths.InverseLerp(0.5f, 1, along);
            return new(side * (shape.SideAt(z, height) - Gap), height + crown * (1 - side * side), z + bow * UpperBow * (1 - side * side));
        });

    /// <summary>The face of the nose or the tail, below the lid.</summary>
    public static Mesh Face(this CarShape shape, bool isFront)
    {
        var z = isFront ? shape.Nose : shape.Tail;
        var height = shape.Belt.At(z);
        return Sheet(AcrossCells, SideRows, Vector3.UnitZ * MathF.Sign(z), (across, up) =>
        {
            var (side, y) = (across * 2 - 1, Maths.Lerp(shape.Sill, height, up));
            var x = side * shape.SideAt(z, y);
            // The upper edge follows the lid's crown.
            return new(x, y + up * 0.05f * (1 - side * side), shape.FaceAt(isFront, x, y));
        });
    }

    /// <summary>Where the face of the nose or the tail lies, along the car.</summary>
    public static float FaceAt(this CarShape shape, bool isFront, float x, float y)
    {
        var (z, bow) = isFront ? (shape.Nose, NoseBow) : (shape.Tail, -TailBow);
        var (side, up) = (x / shape.SideAt(z, y), (y - shape.Sill) / (shape.Belt.At(z) - shape.Sill));
        return z + bow * (1 - side * side) * Maths.Lerp(1, UpperBow, up);
    }

    /// <summary>A piece of the nose's or the tail's face, so far before it.</summary>
    public static Mesh OnFace(this CarShape shape, bool isFront, float left, float right, float low, float high, float lift)
    {
        var way = isFront ? 1 : -1;
        return Sheet(Math.Max(1, (int)MathF.Ceiling((right - left) / CellLength)), 1, Vector3.UnitZ * way, (across, up) =>
        {
            var (x, y) = (Maths.Lerp(left, right, across), Maths.Lerp(low, high, up));
            return new(x, y, shape.FaceAt(isFront, x, y) + way * lift);
        });
    }

    /// <summary>A strip along the right side between two heights, a hair above the paint.</summary>
    public static Mesh Strip(this CarShape shape, float from, float to, float low, float high, float lift = 0.004f) =>
        Sheet(Math.Max(1, (int)MathF.Ceiling((from - to) / CellLength)), SideRows, Vector3.UnitX, (along, up) =>
        {
            var (z, y) = (Maths.Lerp(from, to, along), Maths.Lerp(low, high, up));
            return new(shape.SideAt(z, y) + lift, y, z);
        });

    /// <summary>The rims of both right wheel arches, bent outwards.</summary>
    public static Mesh ArchRims(this CarShape shape)
    {
        const float Width = 0.055f, Lift = 0.022f;
        return Shapes.Combine(Rim(shape.FrontAxle), Rim(shape.RearAxle));

        Mesh Rim(float axle) => Sheet(14, 3, Vector3.UnitX, (around, across) =>
        {
            // From a little below the axle on one side over the wheel to the other.
            var (sin, cos) = MathF.SinCos(Maths.Lerp(-0.22f, MathF.PI + 0.22f, around));
            // Out of the arch, over the rim, and back onto the side.
            var row = (int)MathF.Round(across * 3);
            var radius = shape.WheelRadius + ArchRoom + (row < 2 ? -0.004f : row == 2 ? Width * 0.7f : Width);
            var (y, z) = (MathF.Max(shape.Sill, shape.WheelRadius + sin * radius), axle + cos * radius);
            return new(shape.SideAt(z, y) + (row == 0 ? -0.05f : row == 3 ? -0.002f : Lift), y, z);
        });
    }

    public static Mesh RoofPanel(this CarShape shape) =>
        Sheet((int)MathF.Ceiling((shape.RoofFront - shape.RoofRear) / CellLength), AcrossCells, Vector3.UnitY, (along, across) =>
        {
            var side = across * 2 - 1;
            return new(side * shape.RoofSide, shape.Roof + 0.045f * (1 - side * side),
                Maths.Lerp(shape.RoofFront, shape.RoofRear, along) + 0.05f * (1 - side * side) * (1 - 2 * along));
        });

    /// <summary>The right pillars and the edge of the roof between them, around the side windows.</summary>
    public static Mesh WindowFrame(this CarShape shape)
    {
        const int Parts = 4;
        var (outer, inner) = (shape.RoofLine, shape.WindowLine);
        return Net((outer.Length - 1) * Parts, 1, Vector3.UnitX, (column, row) =>
        {
            var line = row == 0 ? outer : inner;
            var at = Math.Min(column / Parts, line.Length - 2);
            var point = Vector2.Lerp(line[at], line[at + 1], column / (float)Parts - at);
            return shape.Above(point.X, point.Y);
        });
    }

    /// <summary>An upright bar over the right side windows.</summary>
    public static Mesh Pillar(this CarShape shape, float z, float width = 0.07f) => Sheet(1, 3, Vector3.UnitX, (across, up) =>
        shape.Above(z + (across - 0.5f) * width, Maths.Lerp(shape.Belt.At(z), shape.Roof - shape.Header + 0.02f, up))
            + new Vector3(0.005f, 0, 0));

    /// <summary>A right side window between two places.</summary>
    public static Mesh SideWindow(this CarShape shape, float from, float to)
    {
        var line = shape.WindowLine;
        (from, to) = (MathF.Min(from, line[0].X), MathF.Max(to, line[^1].X));
        var places = new List<float> { from };
        places.AddRange(line.Select(point => point.X).Where(z => z < from && z > to));
        places.Add(to);
        return Net(places.Count - 1, 1, Vector3.UnitX, (column, row) => shape.Above(places[column],
            row == 0 ? shape.Belt.At(places[column]) : MathF.Max(shape.Belt.At(places[column]), CarShape.HeightOf(line, places[column]))));
    }

    /// <summary>The windscreen, or the rear window with a bow to the rear; or a part of it between two
    /// heights, 0 to 1, to be covered with metal.</summary>
    public static Mesh Screen(this CarShape shape, bool isFront, float from = 0, float to = 1, float lift = 0)
    {
        var line = shape.RoofLine;
        var (low, high, bow) = isFront ? (line[0], line[1], 0.1f) : (line[3], line[2], -0.08f);
        return Sheet(6, 3, new(0, 0.5f, MathF.Sign(bow)), (across, part) =>
        {
            var up = Maths.Lerp(from, to, part);
            var (side, point) = (across * 2 - 1, Vector2.Lerp(low, high, up));
            var edge = shape.Above(point.X, point.Y);
            return new(side * (edge.X + lift), edge.Y + 0.04f * up * (1 - side * side) + lift,
                edge.Z + bow * (1 - side * side) + MathF.Sign(bow) * lift);
        });
    }

    /// <summary>A bar around the nose or the tail, with a profile of its own. It follows the sides,
    /// turns the corner and follows the face.</summary>
    public static Mesh Bumper(this CarShape shape, bool isFront, float low, float high, float depth = 0.06f)
    {
        const float Around = 0.42f, Bow = 0.03f;
        var (end, way) = isFront ? (shape.Nose, 1) : (shape.Tail, -1);
        Vector2[] profile = [new(-0.01f, low), new(depth, low + 0.03f), new(depth * 1.1f, (low + high) / 2), new(depth, high - 0.03f),
            new(-0.01f, high)];
        // Half of it, seen from above: place and the way outwards, from the side to the middle.
        (float X, float Z, Vector2 Out)[] half =
        [
            (shape.Side.At(end - way * Around), end - way * Around, new(0.25f, 0)),
            (shape.Side.At(end - way * 0.3f), end - way * 0.3f, new(0.85f, 0)),
            (shape.Side.At(end - way * 0.12f), end - way * 0.12f, new(1, 0)),
            (shape.Side.At(end), end - way * 0.01f, new(0.9f, 0.42f * way)),
            (shape.Side.At(end) - 0.03f, end, new(0.45f, 0.92f * way)), (shape.Side.At(end) * 0.75f, end + way * Bow * 0.5f, new(0, way)),
            (0, end + way * Bow, new(0, way)),
        ];
        return Sheet((half.Length - 1) * 2, profile.Length - 1, Vector3.UnitZ * way, (across, up) =>
        {
            var (at, point) = ((int)MathF.Round(across * (half.Length - 1) * 2), profile[(int)MathF.Round(up * (profile.Length - 1))]);
            var (x, z, outwards) = half[Math.Min(at, (half.Length - 1) * 2 - at)];
            return new((x + outwards.X * point.X) * (at < half.Length ? 1 : -1), point.Y, z + outwards.Y * point.X);
        });
    }

    /// <summary>The floor, dark, with room for the wheels.</summary>
    public static Mesh Underbody(this CarShape shape)
    {
        var (width, height) = (shape.Track - 0.3f, 0.16f);
        return Shapes.Combine(
            Shapes.Box(width, height, shape.Length - 0.5f).Moved(0, shape.Sill + height / 2 - 0.03f, (shape.Nose + shape.Tail) / 2),
            Shapes.Box(shape.Side.At(0) * 1.86f, height * 0.7f, shape.FrontAxle - shape.RearAxle - shape.WheelRadius * 2 - 0.2f)
                .Moved(0, shape.Sill + height / 2 - 0.03f, (shape.FrontAxle + shape.RearAxle) / 2),
            Well(shape, shape.FrontAxle), Well(shape, shape.RearAxle)).Tinted(Palette.Ink);
    }

    /// <summary>With its inner side.</summary>
    public static Mesh Lined(this Mesh panel, Mesh? trim = null) =>
        Painted(panel, trim is null ? panel.Lining(inside) : Shapes.Combine(panel.Lining(inside), trim));

    /// <summary>The dark room above both wheels of an axle.</summary>
    static Mesh Well(CarShape shape, float axle)
    {
        var radius = shape.WheelRadius + ArchRoom;
        var (inner, outer) = (shape.Track / 2 - 0.16f, shape.Side.At(axle) * 0.95f - 0.03f);
        var arch = Sheet(8, 1, -Vector3.UnitY, (around, aside) =>
        {
            var (sin, cos) = MathF.SinCos(around * MathF.PI);
            return new(Maths.Lerp(inner, outer, aside), shape.WheelRadius + sin * radius, axle + cos * radius);
        });
        var wall = Sheet(8, 1, Vector3.UnitX, (around, up) =>
        {
            var (sin, cos) = MathF.SinCos(around * MathF.PI);
            return new(inner, up == 0 ? shape.WheelRadius - 0.1f : shape.WheelRadius + sin * radius, axle + cos * radius);
        });
        return Shapes.Combine(arch, wall).OnBothSides();
    }

    static float? ArchAt(CarShape shape, float z)
    {
        foreach (var axle in (float[])[shape.FrontAxle, shape.RearAxle])
        {
            var (radius, aside) = (shape.WheelRadius + ArchRoom, MathF.Abs(z - axle));
            if (aside < radius)
                return shape.WheelRadius + MathF.Sqrt(radius * radius - aside * aside);
        }
        return null;
    }

    static void AddArch(List<(float Z, float Low)> stations, CarShape shape, float axle, float sill)
    {
        const int Parts = 10;
        var radius = shape.WheelRadius + ArchRoom;
        stations.Add((axle + radius + 0.001f, sill));
        for (var i = 0; i <= Parts; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / Parts);
            stations.Add((axle + cos * radius, shape.WheelRadius + sin * radius));
        }
        stations.Add((axle - radius - 0.001f, sill));
    }
}
