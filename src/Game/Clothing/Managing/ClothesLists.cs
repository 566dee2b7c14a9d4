namespace App.Clothing;

static class ClothesLists
{
    /// <summary>Begins a list for a kind of which there was none yet.</summary>
    public static List<T> ListOf<T>(this Dictionary<ClothesKind, List<T>> clothes, ClothesKind kind)
    {
        if (!clothes.TryGetValue(kind, out var items))
            clothes[kind] = items = [];
        return items;
    }
}
