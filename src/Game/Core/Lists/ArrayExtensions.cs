/// <summary>Array helpers; unless said otherwise, a missing array counts as empty.</summary>
public static class ArrayExtensions
{
    public static bool Contains<T>(this T[]? array, T item) => array.IndexOf(item) >= 0;

    public static int IndexOf<T>(this T[]? array, T item) => array is null ? -1 : Array.IndexOf(array, item);

    public static int SafeLength<T>(this T[]? array) => array?.Length ?? 0;

    /// <summary>Any element, equally likely; the array must hold one.</summary>
    public static T? GetRandom<T>(this T[]? array) => array is null ? default : array[Chance.Range(0, array.Length)];

    public static void SetDefaulValues<T>(this T[] array) => Array.Clear(array);
}
