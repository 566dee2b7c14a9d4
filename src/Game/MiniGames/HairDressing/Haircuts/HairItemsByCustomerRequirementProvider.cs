namespace App.Minigames.HairDressing;

/// <summary>Chooses among which haircuts the player has to guess: so many of each number of stars.</summary>
public static class HairItemsByCustomerRequirementProvider
{
    /// <summary>The best first.</summary>
    public static List<HairDressingClothesItem> Get(List<HairDressingClothesItem> items, CustomerRequirementSettings settings,
        HairCutResultManager resultManager, CustomerRequirement requirement)
    {
        var remaining = items.ConvertAll(item => new ResultWithItem(item, resultManager.CheckResult(item, requirement)));
        var offer = new List<ResultWithItem>();
        foreach (var entry in settings.requirementPerStars.OrderByDescending(static entry => entry.star))
            offer.AddRange(GetItemsBySettings(remaining, entry));
        Check(offer, remaining, settings.requirementPerStars);
        return offer.ConvertAll(static pair => pair.Item);
    }

    /// <summary>What it takes does not remain.</summary>
    static List<ResultWithItem> GetItemsBySettings(List<ResultWithItem> remaining, RequirementByStar entry)
    {
        var candidates = remaining.FindAll(pair => pair.Result.StarsCount == entry.star);
        var taken = candidates.Count <= entry.count ? candidates : [.. Draw(candidates, entry.count)];
        remaining.RemoveAll(taken.Contains);
        return taken;
    }

    /// <summary>Fills the offer up where there were too few, and adds one for those who can pay nothing.</summary>
    static void Check(List<ResultWithItem> offer, List<ResultWithItem> remaining, List<RequirementByStar> entries)
    {
        var fillers = remaining.FindAll(pair => entries.Exists(entry => entry.isAdd && entry.star == pair.Result.StarsCount));
        if (fillers.Count == 0)
            return;
        offer.AddRange(Draw(fillers, entries.Sum(static entry => entry.count) - offer.Count));
        if (!offer.Exists(static pair => pair.Item.Price == 0) && remaining.Find(static pair => pair.Item.Price == 0) is { } free)
            offer.Add(free);
    }

    static IEnumerable<ResultWithItem> Draw(List<ResultWithItem> from, int count)
    {
        for (; count > 0 && from.Count > 0; count--)
            yield return from.GetAndRemoveAt(Chance.Range(0, from.Count))!;
    }

    sealed record ResultWithItem(HairDressingClothesItem Item, ResultViewDataContext Result);
}
