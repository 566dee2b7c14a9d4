/*
 * Turns a block into building lots, working side by side along its edges. Cut goes through the
 * four sides, and Row fills each from left to right, placing the planned sites first in mind and
 * plain lots in the gaps between them. Alone makes the lot of one site without cutting the rest of
 * its block. Seeds come from positions, so the same plan gives the same lots.
 */
namespace Content.City.Plan;

/// <summary>Cuts a block into lots along its four sides. What is left in the middle is its court;
/// an alley leads there from two sides.</summary>
public static class LotCutter
{
    /// <summary>Wide enough for a chase on foot, in metres.</summary>
    const float AlleyWidth = 4;

    public static IEnumerable<Lot> Cut(Block block)
    {
        var rules = LotRules.Of(block.District);
        // South and north rows take the corners; the other two run only between them, or lots
        // would overlap there.
        var between = block.Ground.Shrunk(0, rules.Depth, 0, rules.Depth);
        var hasAlleys = !rules.Detached && Court(block) is not null;
        foreach (var side in Enum.GetValues<Side>())
        {
            var isLong = side is Side.South or Side.North;
            var front = (isLong ? block.Ground : between).Front(side);
            if (front.Width < rules.Narrowest)
                continue;
            var hasAlley = hasAlleys && !isLong;
            var lots = Row(block, side, front with { Depth = rules.Depth }, rules, hasAlley ? AlleyWidth : 0).ToList();
            // Ends of long rows face a street at the corner. A short row's ends meet the long
            // rows, so only the alley opens its left one.
            for (var i = 0; i < lots.Count; i++)
                yield return lots[i] with
                {
                    OpenLeft = rules.Detached || (isLong || hasAlley) && i == 0,
                    OpenRight = rules.Detached || isLong && i == lots.Count - 1,
                };
        }
    }

    public static Lot Alone(Site site)
    {
        var block = CityLayout.Block(site.Block);
        var ground = block.Ground.Front(site.Side).Part(site.Along - site.Width / 2, site.Along + site.Width / 2, 0,
            LotRules.Of(block.District).Depth);
        return new(block.District, ground, CityLayout.Seed(ground.Origin), OpenLeft: true, OpenRight: true, site);
    }

    /// <summary>The free ground behind the houses; null where the lots meet.</summary>
    public static Area? Court(Block block)
    {
        // Old Town lots are 14 deep, so a court needs a block of more than 14 + 14 + 5 = 33 metres
        // each way.
        var inside = block.Ground.Shrunk(LotRules.Of(block.District).Depth);
        return inside.Width > 5 && inside.Depth > 5 ? inside : null;
    }

    /// <param name="alley">Stays free at the left end.</param>
    static IEnumerable<Lot> Row(Block block, Side side, Frontage front, LotRules rules, float alley)
    {
        var random = new Random(CityLayout.Seed(front.Origin));
        var from = alley - front.Width / 2;
        var sites = CityPlaces.Sites.Where(site => site.Block == block.Name && site.Side == side);
        foreach (var site in sites.OrderBy(site => site.Along))
        {
            // Plain reads from while it is enumerated, so from may move past the site only after
            // this loop.
            foreach (var lot in Plain(site.Along - site.Width / 2))
                yield return lot;
            yield return Piece(site.Along - site.Width / 2, site.Along + site.Width / 2, site);
            from = site.Along + site.Width / 2;
        }
        foreach (var lot in Plain(front.Width / 2))
            yield return lot;

        IEnumerable<Lot> Plain(float to)
        {
            // A gap of 100 metres downtown gives 100 / 39, rounded to 3 lots; one of 50 gives a
            // single lot, wider than Widest.
            var count = Math.Max(1, (int)MathF.Round((to - from) / ((rules.Narrowest + rules.Widest) / 2)));
            var shares = Enumerable.Range(0, count)
                .Select(_ => rules.Narrowest + random.NextSingle() * (rules.Widest - rules.Narrowest)).ToArray();
            // Stretches or squeezes the random widths so that together they fill the gap exactly.
            var scale = (to - from) / shares.Sum();
            var at = from;
            foreach (var share in shares)
            {
                var width = share * scale;
                // Beside a named building a strip may be left that is too narrow for a house.
                if (width <= 4)
                    continue;
                yield return Piece(at, at + width, null);
                at += width;
            }
        }

        Lot Piece(float left, float right, Site? site)
        {
            var ground = front.Part(left, right, 0, front.Depth);
            return new(block.District, ground, CityLayout.Seed(ground.Origin), false, false, site);
        }
    }
}
