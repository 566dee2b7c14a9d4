namespace App.Core;

public static class Cast
{
    /// <summary>Converts a boxed number or enumeration value; fails when the number does not fit.</summary>
    public static T? To<T>(object? value, T? defaultValue = default) => value switch
    {
        null or DBNull => defaultValue,
        T same => same,
        _ when typeof(T).IsEnum => (T)Enum.ToObject(typeof(T), Convert.ToInt32(value)),
        _ => (T)Convert.ChangeType(value, typeof(T)),
    };
}
