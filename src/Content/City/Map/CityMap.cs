/*
 * Paints the map from the plan and the layout, in layers where later ones cover earlier ones. The
 * relief comes first, in pixels; then the canvas is switched to world metres and gets the open
 * grounds, the grid, blocks, runway, pond, lots, wider streets, railway and stations. Fill and
 * Line take world coordinates, so they have to come after that switch.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Grounds;
using SkiaSharp;

namespace Content.City.Map;

/// <summary>The city from above as a picture: north is at the top.</summary>
public static class CityMap
{
    const int Pixels = 1536;

    /// <summary>Hills and the sea's depth are painted in squares of so many pixels.</summary>
    const int Relief = 6;

    /// <summary>Metres. Here the pond is round; its real shore, in <see cref="PondBed"/>, lies about so far from its middle.</summary>
    const float PondRadius = 21;

    /// <summary>The square of the world that the picture shows.</summary>
    public static readonly Area Covers = new(-85, -100, 1445, 1430);

    [Asset("Map/City")]
    static Texture Picture() => Texture.Painted(Pixels, Pixels, canvas =>
    {
        PaintRelief(canvas);
        // From here on in metres.
        canvas.Scale(Pixels / Covers.Width, -Pixels / Covers.Depth);
        // Brings the north-west corner of the covered land to pixel 0, 0; the minus in the scale
        // above makes z grow upwards. With 1530 metres on 1536 pixels, a metre is about one pixel.
        canvas.Translate(-Covers.West, -Covers.North);
        foreach (var open in CityPlan.Surroundings)
            Fill(canvas, open.Ground, GroundColors.Inside(open.Use));
        // Streets of the plain kind are not drawn: they are what stays visible of this sheet
        // between the blocks.
        Fill(canvas, CityLayout.Grid, Palette.Chalk.Darker(0.12f));
        // Those with pavements stand within the city; the open grounds around it are painted already.
        foreach (var block in CityLayout.Blocks.Where(block => block.Outer != block.Ground))
            Fill(canvas, block.Outer, Tint(block.District), corner: 4);
        var (airfield, park) = (CityLayout.Block("Airfield").Ground,
            Array.Find(CityLayout.Blocks, block => block.District == District.Park)!.Ground);
        var runway = airfield.Center.Z + AirfieldGround.Runway;
        Fill(canvas, airfield with { South = runway - AirfieldGround.RunwayHalf, North = runway + AirfieldGround.RunwayHalf },
            GroundColors.Road);
        // A corner radius of half the width turns the square into a circle.
        Fill(canvas, Area.Around(park.Center + new Vector3(ParkGround.pond.X, 0, ParkGround.pond.Y), PondRadius, PondRadius),
            Palette.Sea, corner: PondRadius);
        foreach (var lot in CityLayout.Lots)
            Fill(canvas, lot.Ground.Area.Shrunk(0.7f), Tint(lot.District).Darker(0.14f), corner: 1);
        // Roadway reaches from the middle to the kerb, so 1.5 of it covers three quarters of the
        // road's width and leaves a pale rim.
        foreach (var street in CityLayout.Streets.Where(street => street.Kind != StreetKind.Street))
            Line(canvas, [street.From.Position, street.To.Position], Palette.Yellow.Lighter(0.35f), street.Kind.Roadway * 1.5f);
        // The first point is added again to close the loop; the narrower dashes then go on top of
        // this dark line.
        Line(canvas, [.. RailwayLayout.Line, RailwayLayout.Line[0]], Palette.Slate, 3.5f);
        Line(canvas, [.. RailwayLayout.Line, RailwayLayout.Line[0]], Palette.Chalk, 1.8f, SKPathEffect.CreateDash([7, 7], 0));
        foreach (var station in RailwayLayout.Stations)
            Fill(canvas, new(station.Origin.X - 6, station.Origin.Z - 14, station.Origin.X + 6, station.Origin.Z + 14),
                Palette.Teal, corner: 3);
    });

    static void PaintRelief(SKCanvas canvas)
    {
        for (var y = 0; y < Pixels; y += Relief)
            for (var x = 0; x < Pixels; x += Relief)
            {
                // Sampled in the middle of the square; y counts down from the north edge, for the
                // canvas is still in pixels here.
                var height = Outskirts.HeightAt(
                    Covers.West + (x + Relief / 2f) * Covers.Width / Pixels,
                    Covers.North - (y + Relief / 2f) * Covers.Depth / Pixels);
                // Water reaches its darker colour at 8 metres, and what lies between the sea and 0
                // is beach. Above that the colour changes in steps of 9 metres: a height of 20
                // counts as 18, a share of 18 / 70 or about 0.26.
                var color = height < CityPlan.SeaLevel
                    ? Color.Lerp(Palette.Sea.Lighter(0.45f), Palette.Sea.Lighter(0.2f), -height / 8)
                    : height < 0 ? Palette.Sand
                    : Color.Lerp(Palette.Grass.Lighter(0.25f), Palette.Pine.Lighter(0.15f), MathF.Floor(height / 9) * 9 / 70);
                using var paint = Paint(color);
                canvas.DrawRect(x, y, Relief, Relief, paint);
            }
    }

    static Color Tint(District district) => district switch
    {
        District.Downtown => Palette.Haze.Lighter(0.3f),
        District.OldTown => Palette.Peach.Lighter(0.3f),
        District.Housing => Palette.Butter.Lighter(0.3f),
        District.Warehouses => Palette.Brick.Lighter(0.5f),
        District.Villas => Palette.Grass.Lighter(0.35f),
        District.Casino => Palette.Lilac,
        District.Stadium => Palette.Rose.Lighter(0.2f),
        _ => GroundColors.Inside(district),
    };

    static void Fill(SKCanvas canvas, Area area, Color color, float corner = 0)
    {
        using var paint = Paint(color);
        // South goes in as the top: z grows upwards on the flipped canvas, and the rectangle keeps
        // its smaller value first.
        canvas.DrawRoundRect(new SKRect(area.West, area.South, area.East, area.North), corner, corner, paint);
    }

    static void Line(SKCanvas canvas, ReadOnlySpan<Vector3> points, Color color, float width, SKPathEffect? dashes = null)
    {
        using var paint = Paint(color);
        (paint.IsStroke, paint.StrokeWidth, paint.PathEffect) = (true, width, dashes);
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0].X, points[0].Z);
        foreach (var point in points[1..])
            builder.LineTo(point.X, point.Z);
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }

    static SKPaint Paint(Color color) => new()
    {
        IsAntialias = true,
        ColorF = new(color.R, color.G, color.B, color.A),
    };
}
