/*
 * Lists the values of an enumeration, given as a type argument or at run time.
 */
namespace App.Core;

public static class EnumExt
{
    /// <summary>Every value, smallest first; negative ones come last.</summary>
    public static IEnumerable<T> GetEnums<T>() where T : struct, Enum => Enum.GetValues<T>();

    /// <summary>
    /// Filters while being enumerated, so later changes to the excluded values still count.
    /// </summary>
    public static IEnumerable<T> GetEnums<T>(ICollection<T> excluded) where T : struct, Enum =>
        GetEnums<T>().Where(value => !excluded.Contains(value));

    public static IEnumerable<T> GetEnums<T>(Type enumType) =>
        Enum.GetValues(enumType).Cast<object>().Select(value => Cast.To<T>(value)!);
}
