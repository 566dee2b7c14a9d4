namespace App.Save;

/// <summary>
/// Everything that an entity and its children have saved. The names are the ends of the keys, so that it fits under another entity
/// of the same kind and reaches nothing else.
/// </summary>
public sealed class EntityValues
{
    public Dictionary<string, int> integers = [];
    public Dictionary<string, float> floats = [];
    public Dictionary<string, string> texts = [];

    public static EntityValues Of(AbstractSaveEntity entity)
    {
        var values = new EntityValues();
        foreach (var key in Preferences.KeysWithPrefix(entity.EntityKey))
            values.Add(key[entity.EntityKey.Length..], Preferences.Get(key));
        return values;
    }

    /// <summary>Saves and loads them as the entity's own.</summary>
    public void GiveTo(AbstractSaveEntity entity)
    {
        foreach (var (name, value) in integers)
            Preferences.SetInt(entity.EntityKey + name, value);
        foreach (var (name, value) in floats)
            Preferences.SetFloat(entity.EntityKey + name, value);
        foreach (var (name, value) in texts)
            Preferences.SetString(entity.EntityKey + name, value);
        entity.Load();
    }

    void Add(string name, object? value)
    {
        if (value is int integer)
            integers[name] = integer;
        else if (value is float number)
            floats[name] = number;
        else if (value is string text)
            texts[name] = text;
    }
}
