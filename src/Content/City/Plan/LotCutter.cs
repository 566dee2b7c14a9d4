namespace Content.City.Plan;

/// <summary>Cuts a block into lots along its four sides. What is left in the middle is its court.</summary>
public static class LotCutter
{
    public static IEnumerable<Lot> Cut(Block block)
    {
        var rules = LotRules.Of(block.District);
        var between = block.Ground.Shrunk(0, rules.Depth, 0, rules.Depth);
        foreach (var side in Enum.GetValues<Side>())
        {
            var isLong = side is Side.South or Side.North;
            var front = (isLong ? block.Ground : between).Front(side);
            if (front.Width < rules.Narrowest)
                continue;
            var lots = Row(block, side, front with { Depth = rules.Depth }, rules).ToList();
            for (var i = 0; i < lots.Count; i++)
                yield return lots[i] with
                {
                    OpenLeft = rules.Detached || isLong && i == 0,
                    OpenRight = rules.Detached || isLong && i == lots.Count - 1,
                };
        }
    }

    /// <summary>The free ground behind the houses; null where the lots meet.</summary>
    public static Area? Court(Block block)
    {
        var inside = block.Ground.Shrunk(LotRules.Of(block.District).Depth);
        return inside.Width > 5 && inside.Depth > 5 ? inside : null;
    }

    static IEnumerable<Lot> Row(Block block, Side side, Frontage front, LotRules rules)
    {
        var random = new Random(CityLayout.Seed(front.Origin));
        var from = -front.Width / 2;
        var sites = CityPlaces.Sites.Where(site => site.Block == block.Name && site.Side == side);
        foreach (var site in sites.OrderBy(site => site.Along))
        {
            foreach (var lot in Plain(site.Along - site.Width / 2))
                yield return lot;
            yield return Piece(site.Along - site.Width / 2, site.Along + site.Width / 2, site);
            from = site.Along + site.Width / 2;
        }
        foreach (var lot in Plain(front.Width / 2))
            yield return lot;

        IEnumerable<Lot> Plain(float to)
        {
            var count = Math.Max(1, (int)MathF.Round((to - from) / ((rules.Narrowest + rules.Widest) / 2)));
            var shares = Enumerable.Range(0, count)
                .Select(_ => rules.Narrowest + random.NextSingle() * (rules.Widest - rules.Narrowest)).ToArray();
            var scale = (to - from) / shares.Sum();
            var at = from;
            foreach (var share in shares)
                if (share * scale > 4)
                    yield return Piece(at, at += share * scale, null);
        }

        Lot Piece(float left, float right, Site? site)
        {
            var ground = front.Part(left, right, 0, front.Depth);
            return new(block.District, ground, CityLayout.Seed(ground.Origin), false, false, site);
        }
    }
}
