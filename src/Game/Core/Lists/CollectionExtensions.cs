/// <summary>List helpers; unless said otherwise, a missing list is left alone.</summary>
public static class CollectionExtensions
{
    /// <summary>Appends the item unless it is listed already; tells whether it did.</summary>
    public static bool AddUnique<T>(this IList<T>? list, T item)
    {
        if (list is null || list.Contains(item))
            return false;
        list.Add(item);
        return true;
    }

    /// <summary>A destroyed object counts as null.</summary>
    public static void AddNotNull<T>(this ICollection<T> collection, T? item)
    {
        if (item is not null and not IEngineObject { IsDestroyed: true })
            collection.Add(item);
    }

    public static void AddRangeNotNull<T>(this ICollection<T>? target, IEnumerable<T?>? source)
    {
        if (target is null || source is null)
            return;
        foreach (var item in source)
            target.AddNotNull(item);
    }

    public static void AddRangeUnique<T>(this ICollection<T>? target, IEnumerable<T>? source)
    {
        if (target is null || source is null)
            return;
        foreach (var item in source)
            if (!target.Contains(item))
                target.Add(item);
    }

    public static void Shuffle<T>(this IList<T>? list)
    {
        for (var left = list?.Count ?? 0; left > 1;)
        {
            var drawn = Chance.Range(0, left);
            list!.Swap(drawn, --left);
        }
    }

    public static void Swap<T>(this IList<T> list, int fromIndex, int toIndex) =>
        (list[fromIndex], list[toIndex]) = (list[toIndex], list[fromIndex]);

    /// <summary>A list of one element answers 0 without looking at it.</summary>
    public static int GetFirstIndexOf<T>(this IList<T> list, T item) => list.Count == 1 ? 0 : list.IndexOf(item);

    public static T? Find<T>(this T[]? array, Predicate<T> predicate) => array is null ? default : Array.Find(array, predicate);

    public static T? GetAndRemoveAt<T>(this IList<T>? list, int index)
    {
        if (list is null || index < 0 || index >= list.Count)
            return default;
        var item = list[index];
        list.RemoveAt(index);
        return item;
    }

    /// <summary>
    /// Any element. Without repeats, the one drawn moves to the front, from where the next draw does not take it.
    /// </summary>
    public static T? GetRandomElement<T>(this IList<T>? list, bool allowRepeat = true)
    {
        if (list is null || list.Count == 0)
            return default;
        if (allowRepeat || list.Count == 1)
            return list[Chance.Range(0, list.Count)];
        list.Swap(Chance.Range(1, list.Count), 0);
        return list[0];
    }
}
