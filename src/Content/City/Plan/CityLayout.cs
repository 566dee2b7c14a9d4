/*
 * Turns the letters and street lines of CityPlan into exact geometry, once, when the class is
 * first used. Cells of the map become blocks, differences between neighbouring cells decide where
 * streets run, and blocks, sites and streets then give lots, places and pavements. The static
 * fields feed each other in the order they are written: Streets reads cells, apart reads Blocks,
 * Pavements reads Streets. Moving one above what it reads would make it find null. IsFree tests
 * points against the finished places, the railway and the lone buildings.
 */
namespace Content.City.Plan;

/// <summary>What follows from the plan: where exactly streets, blocks, pavements, lots and places lie.</summary>
public static class CityLayout
{
    static readonly Street[] northward = CityPlan.NorthwardStreets, eastward = CityPlan.EastwardStreets;

    /// <summary>The block of each cell of the map, by column and row from the south-west; cells of one block share it.</summary>
    static readonly Block[,] cells = ReadMap();

    /// <summary>
    /// Cells of one block hold the same value, so Distinct keeps one of them. Open grounds have no
    /// pavement, so their Outer equals their Ground.
    /// </summary>
    public static readonly Block[] Blocks = [.. cells.Cast<Block>().Distinct(),
        .. CityPlan.Surroundings.Select(open => new Block(open.Name, open.Use, open.Ground, open.Ground))];

    /// <summary>All streets with the pavements around the outermost ones.</summary>
    public static readonly Area Grid = new(
        northward[0].At - northward[0].Kind.Half, eastward[0].At - eastward[0].Kind.Half,
        northward[^1].At + northward[^1].Kind.Half, eastward[^1].At + eastward[^1].Kind.Half);

    public static readonly StreetPiece[] Streets = JoinStreets();

    /// <summary>
    /// Taken from the pieces, so a crossing that a joined block has swallowed is left out.
    /// </summary>
    public static readonly Crossing[] Crossings = [.. Streets.SelectMany(street => new[] { street.From, street.To }).Distinct()];

    /// <summary>Buildings that stand by themselves on open ground.</summary>
    static readonly Lot[] apart = [.. CityPlaces.Sites.Where(site => !Block(site.Block).HasLots).Select(LotCutter.Alone)];

    public static readonly Lot[] Lots = [.. Blocks.Where(block => block.HasLots).SelectMany(LotCutter.Cut), .. apart];

    public static readonly Place[] Places = [.. FindPlaces()];

    public static readonly Pavement[] Pavements = [.. Streets.SelectMany(PavementsOf)];

    /// <summary>In metres.</summary>
    static float WidestPavement => StreetKind.Avenue.Pavement;

    public static Block Block(string name) => Array.Find(Blocks, block => block.Name == name)
        ?? throw new ArgumentException($"The plan has no block '{name}'.");

    public static Place Place(PlaceKind kind, int number = 0) =>
        Array.Find(Places, place => place.Kind == kind && place.Number == number)
        ?? throw new ArgumentException($"The plan has no {kind} number {number}.");

    /// <summary>No named place needs this ground, and nothing of the railway stands on it.</summary>
    public static bool IsFree(Vector3 point, float radius)
    {
        foreach (var place in Places)
        {
            var way = Maths.Flat(point - place.Position);
            if (way.Length() > place.Free.Length() + WidestPavement + radius * 2)
                continue;
            // Undoes the place's yaw, so that x runs along its front and z points the way it
            // faces.
            var local = Vector3.Transform(way, Maths.Euler(0, -place.Yaw));
            // The radius is already taken off aside: with a free width of 8 and a radius of 1, a
            // point 4.5 to the side gives 3.5, less than 4, and is refused if z is near enough
            // too. The second test keeps the outlook in front clear, across the pavement.
            var (aside, edge) = (MathF.Abs(local.X) - radius, place.Free.Y / 2 + radius);
            if (aside < place.Free.X / 2 && MathF.Abs(local.Z) < edge
                || aside < CityPlaces.Outlook(place.Kind) && local.Z > 0 && local.Z < edge + WidestPavement)
                return false;
        }
        return RailwayLayout.IsFree(point, radius) && !Array.Exists(apart, lot => lot.Ground.Area.Shrunk(-radius).Contains(point));
    }

    /// <summary>The same on every start for the same piece of ground. Large odd numbers leave no likeness between neighbours.</summary>
    public static int Seed(Vector3 point) => (int)(point.X * 8) * 73856093 ^ (int)(point.Z * 8) * 19349663;

    static Block[,] ReadMap()
    {
        var cells = new Block[northward.Length - 1, eastward.Length - 1];
        for (var row = 0; row < cells.GetLength(1); row++)
        {
            // The map is written with north on top, so row 0 is its last line.
            var letters = CityPlan.Map[^(row + 1)].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // A "<" joins the cell to its western neighbour, a "v" to its southern one; both are
            // filled by then, since the loops start in the south-west. Neither may stand at the
            // edge it points to, where the index would leave the array.
            for (var column = 0; column < cells.GetLength(0); column++)
                if (letters[column] == "<")
                    Widen(cells[column - 1, row], column, row);
                else if (letters[column] == "v")
                    Widen(cells[column, row - 1], column, row);
                else
                    cells[column, row] = new($"{(char)('A' + column)}{row + 1}", CityPlan.Use(letters[column][0]),
                        Kerbs(column, row), Inside(column, row));
        }
        return cells;

        void Widen(Block block, int column, int row)
        {
            // The result is the rectangle around both, so the cells of a block have to fill a
            // rectangle, or it would cover land of others.
            var wider = block with { Outer = Joined(block.Outer, Kerbs(column, row)),
                Ground = Joined(block.Ground, Inside(column, row)) };
            // The old block goes in here first, so that the loop below finds this cell by name too
            // and swaps each of them for the wider copy.
            cells[column, row] = block;
            for (var x = 0; x < cells.GetLength(0); x++)
                for (var y = 0; y <= row; y++)
                    if (cells[x, y]?.Name == block.Name)
                        cells[x, y] = wider;
        }

        static Area Joined(Area a, Area b) =>
            new(MathF.Min(a.West, b.West), MathF.Min(a.South, b.South), MathF.Max(a.East, b.East), MathF.Max(a.North, b.North));
    }

    /// <summary>
    /// Roadway is measured from the street's middle line to the kerb; Half, used below, goes on to
    /// the far edge of the pavement.
    /// </summary>
    static Area Kerbs(int column, int row) => Cell(column, row, street => street.Kind.Roadway);

    static Area Inside(int column, int row) => Cell(column, row, street => street.Kind.Half);

    static Area Cell(int column, int row, Func<Street, float> half) => new(
        northward[column].At + half(northward[column]), eastward[row].At + half(eastward[row]),
        northward[column + 1].At - half(northward[column + 1]), eastward[row + 1].At - half(eastward[row + 1]));

    static Block? CellAt(int column, int row) =>
        column >= 0 && row >= 0 && column < cells.GetLength(0) && row < cells.GetLength(1) ? cells[column, row] : null;

    static StreetPiece[] JoinStreets()
    {
        var crossings = new Crossing[northward.Length, eastward.Length];
        for (var column = 0; column < northward.Length; column++)
            for (var row = 0; row < eastward.Length; row++)
                crossings[column, row] = new(column, row, new(northward[column].At, 0, eastward[row].At), northward[column].Kind,
                    eastward[row].Kind);

        var pieces = new List<StreetPiece>();
        for (var column = 0; column < northward.Length; column++)
            for (var row = 0; row < eastward.Length; row++)
            {
                var here = crossings[column, row];
                // A piece is laid only where the cells on its two sides differ: inside a joined
                // block they are equal, and no street cuts it. At the border one of them is null,
                // so the street stays.
                if (row + 1 < eastward.Length && CellAt(column - 1, row) != CellAt(column, row))
                    pieces.Add(new(northward[column], true, here, crossings[column, row + 1]));
                if (column + 1 < northward.Length && CellAt(column, row - 1) != CellAt(column, row))
                    pieces.Add(new(eastward[row], false, here, crossings[column + 1, row]));
            }
        return [.. pieces];
    }

    static IEnumerable<Place> FindPlaces()
    {
        var counts = new Dictionary<PlaceKind, int>();
        // Starts from -1, so the first of each kind gets number 0; sites are counted before spots.
        int Next(PlaceKind kind) => counts[kind] = counts.GetValueOrDefault(kind, -1) + 1;
        foreach (var site in CityPlaces.Sites)
        {
            var front = Block(site.Block).Ground.Front(site.Side);
            // Lies in the middle of the forecourt; the frontage looks inwards, so 180 degrees more
            // make the place face the street.
            yield return new(site.Kind, Next(site.Kind), site.Name, front.Point(site.Along, site.Forecourt / 2), front.Yaw + 180,
                new(site.Width - 2, site.Forecourt));
        }
        foreach (var spot in CityPlaces.Spots)
        {
            var front = Block(spot.Block).Ground.Front(spot.Side);
            yield return new(spot.Kind, Next(spot.Kind), spot.Name, front.Point(spot.Along, spot.Inset),
                front.Yaw + 180 + spot.Turn, CityPlaces.Free(spot.Kind));
        }
    }

    static IEnumerable<Pavement> PavementsOf(StreetPiece street)
    {
        var (column, row) = (street.From.Column, street.From.Row);
        var half = street.Kind.Half;
        // The stretch between the corners, the same on both sides.
        var (from, to) = street.RunsNorth
            ? (street.From.Position.Z + street.From.Eastward.Half, street.To.Position.Z - street.To.Eastward.Half)
            : (street.From.Position.X + street.From.Northward.Half, street.To.Position.X - street.To.Northward.Half);
        // Each strip is fronted from its kerb, so its z runs away from the road. Left is west of a
        // northward street and north of an eastward one.
        var at = street.Street.At;
        var (left, right) = street.RunsNorth
            ? (new Area(at - half, from, at - street.Kind.Roadway, to).Front(Side.East),
                new Area(at + street.Kind.Roadway, from, at + half, to).Front(Side.West))
            : (new Area(from, at + street.Kind.Roadway, to, at + half).Front(Side.South),
                new Area(from, at - half, to, at - street.Kind.Roadway).Front(Side.North));
        var (leftBlock, rightBlock) = street.RunsNorth
            ? (CellAt(column - 1, row), CellAt(column, row))
            : (CellAt(column, row), CellAt(column, row - 1));
        // Where no cell lies beside the street, the district comes from the ground 2 metres past
        // the pavement, and is null if no block is there.
        foreach (var (strip, block) in new[] { (left, leftBlock), (right, rightBlock) })
            yield return new(strip, street.Kind, (block ?? OpenGround(strip.Point(0, strip.Depth + 2)))?.District,
                Seed(strip.Origin));
    }

    static Block? OpenGround(Vector3 point) => Array.Find(Blocks, block => block.Outer.Contains(point));
}
