namespace Bots;

/// <summary>What was wrong: every kind once, with the first few times in words and how often there were more.</summary>
public sealed class Findings
{
    const int Told = 4;

    readonly SortedDictionary<string, (int Count, List<string> Words)> kinds = [];

    public IEnumerable<string> All =>
        kinds.Select(static kind => $"{kind.Value.Count} × {kind.Key}: {string.Join(" | ", kind.Value.Words)}");

    public void Add(string kind, string words)
    {
        var (count, told) = kinds.TryGetValue(kind, out var known) ? known : (0, []);
        if (count < Told)
            told.Add(words);
        kinds[kind] = (count + 1, told);
    }
}
