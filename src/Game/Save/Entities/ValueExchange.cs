/*
 * Lets an entity name each of its values once and have that one list serve loading, saving,
 * deleting and describing. The kind given at construction decides what a Value call does: Load
 * writes into the caller's variable or collection, Save passes it to the entity, and the remaining
 * kinds go to DeleteOrDescribe.
 */
namespace App.Save;

/// <summary>Goes over the values of an entity, between its fields and the preferences.</summary>
public sealed class ValueExchange(AbstractSaveEntity entity, ExchangeKind kind)
{
    /// <summary>
    /// Only appended to, in the order of the calls, so a second describing pass with the same
    /// instance would add to the first.
    /// </summary>
    public string Description { get; private set; } = "";

    public void Value(string name, ref int value, int absent = 0)
    {
        if (kind == ExchangeKind.Load)
            value = entity.GetInt(name, absent);
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, value);
    }

    public void Value(string name, ref float value, float absent = 0)
    {
        if (kind == ExchangeKind.Load)
            value = entity.GetFloat(name, absent);
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, value);
    }

    public void Value(string name, ref bool value, bool absent = false)
    {
        if (kind == ExchangeKind.Load)
            value = entity.GetBool(name, absent);
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, value);
    }

    public void Value(string name, ref string value)
    {
        if (kind == ExchangeKind.Load)
            value = entity.GetString(name);
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, value);
    }

    /// <summary>Always of this length: places that are missing, or were damaged, are empty.</summary>
    public void Value(string name, ref string[] value, int length)
    {
        // Padding with blanks before cutting fixes the length: for 3 places, ["a"] becomes ["a",
        // "", ""] and five saved entries become the first three.
        if (kind == ExchangeKind.Load)
            value = [.. entity.GetStringArray(name).Concat(Enumerable.Repeat("", length)).Take(length)];
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, value.Length);
    }

    public void Value(string name, ref int[] value)
    {
        if (kind == ExchangeKind.Load)
            value = entity.GetIntArray(name);
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, value.Length);
    }

    /// <summary>Fills a list or set in place, so that others can go on holding it.</summary>
    public void Value<T>(string name, T value) where T : ICollection<string>, IReadOnlyCollection<string>
    {
        // Clearing first keeps entries from before the load out of the result; a set also drops
        // duplicates that were saved.
        if (kind == ExchangeKind.Load)
        {
            value.Clear();
            foreach (var item in entity.GetStringArray(name))
                value.Add(item);
        }
        else if (kind == ExchangeKind.Save)
            entity.SaveParam(name, value);
        else
            DeleteOrDescribe(name, ((ICollection<string>)value).Count);
    }

    /// <summary>
    /// Load and Save are handled by the callers, so whatever isn't Delete is described here. Arrays
    /// and collections come in as their count, giving for example "stars: 3, songs: 12".
    /// </summary>
    void DeleteOrDescribe(string name, object value)
    {
        if (kind == ExchangeKind.Delete)
            entity.DeleteParam(name);
        else
            Description += $"{(Description == "" ? "" : ", ")}{name}: {value}";
    }
}
