namespace App.Core;

/// <summary>Browsing a list in a circle, as shops and weapon wheels do.</summary>
public static class IListExt
{
    /// <summary>The next item that the rule does not skip; the current one when there is no other.</summary>
    public static T MoveNextInLoop<T>(this IList<T> list, T current, Predicate<T>? skip = null)
    {
        var start = PositionOf(list, current);
        var others = start < 0 ? list.Count : list.Count - 1;
        for (var step = 1; step <= others; step++)
            if (list[(start + step) % list.Count] is var item && skip?.Invoke(item) != true)
                return item;
        return current;
    }

    /// <summary>
    /// The previous item that the rule does not skip; the current one when there is no other or it is not listed.
    /// </summary>
    public static T MovePreviousInLoop<T>(this IList<T> list, T current, Predicate<T>? skip = null)
    {
        var start = PositionOf(list, current);
        if (start < 0)
            return current;
        for (var step = 1; step < list.Count; step++)
            if (list[(start - step + list.Count) % list.Count] is var item && skip?.Invoke(item) != true)
                return item;
        return current;
    }

    static int PositionOf<T>(IList<T> list, T current) => current is null ? 0 : list.IndexOf(current);
}
