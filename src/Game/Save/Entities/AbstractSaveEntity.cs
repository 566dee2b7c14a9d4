namespace App.Save;

/// <summary>
/// A part of the saved progress: it owns one key in the preferences, under which its values and its children lie. Values
/// are public fields; whoever changes one that must survive calls <see cref="Save"/>.
/// </summary>
public abstract class AbstractSaveEntity
{
    bool announcing;

    /// <summary>After every load.</summary>
    public event Action<AbstractSaveEntity>? OnLoad;

    /// <summary>After every save. A handler may save again; that is not announced once more.</summary>
    public event Action<AbstractSaveEntity>? OnSave;

    public string EntityKey { get; private set; } = "";

    /// <summary>In the order in which they are loaded and saved.</summary>
    protected virtual IEnumerable<AbstractSaveEntity> Children => [];

    public void Load()
    {
        LoadData();
        OnLoad?.Invoke(this);
    }

    public void Save(bool includeChildren = true)
    {
        SaveData(includeChildren);
        if (announcing)
            return;
        announcing = true;
        try
        {
            OnSave?.Invoke(this);
        }
        finally
        {
            announcing = false;
        }
    }

    /// <summary>Takes everything the entity and its children ever wrote out of the preferences.</summary>
    public virtual void Delete()
    {
        Exchange(new ValueExchange(this, ExchangeKind.Delete));
        foreach (var child in Children)
            child.Delete();
    }

    /// <summary>Writes the values to the log, for debugging.</summary>
    public virtual void Dump()
    {
        if (Describe() is { Length: > 0 } line)
            Log.Info(line);
        foreach (var child in Children)
            child.Dump();
    }

    public virtual void SaveData(bool includeChildren)
    {
        Exchange(new ValueExchange(this, ExchangeKind.Save));
        if (includeChildren)
            foreach (var child in Children)
                child.Save();
    }

    public virtual void LoadData()
    {
        Exchange(new ValueExchange(this, ExchangeKind.Load));
        foreach (var child in Children)
            child.Load();
    }

    /// <summary>
    /// Moves the entity in memory only; its values follow with the next save and stay under the old key as well.
    /// </summary>
    public virtual void ChangeEntityKey(string toBeReplaced, string replace)
    {
        EntityKey = EntityKey.Replace(toBeReplaced, replace, StringComparison.Ordinal);
        foreach (var child in Children)
            child.ChangeEntityKey(toBeReplaced, replace);
    }

    /// <summary>
    /// Names every value once, with its key word and what it is when absent; loading, saving and deleting follow from it.
    /// </summary>
    protected virtual void Exchange(ValueExchange values) { }

    protected virtual string Describe()
    {
        var values = new ValueExchange(this, ExchangeKind.Describe);
        Exchange(values);
        return $"{EntityKey} {values.Description}";
    }

    protected void GenerateEntityKey(string parentKey, string key) => EntityKey = $"{parentKey}>{key}";

    protected internal string GetFullParamKey(string name) => $"{EntityKey}|Param:{name}";

    protected internal string GetString(string name) => Preferences.GetString(GetFullParamKey(name));

    protected internal int GetInt(string name, int defaultValue) => Preferences.GetInt(GetFullParamKey(name), defaultValue);

    protected internal float GetFloat(string name, float defaultValue) =>
        Preferences.GetFloat(GetFullParamKey(name), defaultValue);

    protected internal bool GetBool(string name, bool defaultValue) => GetInt(name, defaultValue ? 1 : 0) > 0;

    protected internal string[] GetStringArray(string name, string defaultValue = "", int defaultSize = 0) =>
        PreferenceArrays.GetStringArray(GetFullParamKey(name), defaultValue, defaultSize);

    protected internal int[] GetIntArray(string name) => PreferenceArrays.GetIntArray(GetFullParamKey(name));

    protected internal HashSet<string> GetStringHashSet(string name) => [.. GetStringArray(name)];

    protected internal void SaveParam(string name, string value) => Preferences.SetString(GetFullParamKey(name), value);

    protected internal void SaveParam(string name, int value) => Preferences.SetInt(GetFullParamKey(name), value);

    protected internal void SaveParam(string name, float value) => Preferences.SetFloat(GetFullParamKey(name), value);

    protected internal void SaveParam(string name, bool value) => SaveParam(name, value ? 1 : 0);

    protected internal void SaveParam(string name, IReadOnlyCollection<string> value) =>
        PreferenceArrays.SetStringArray(GetFullParamKey(name), value);

    protected internal void SaveParam(string name, IReadOnlyCollection<int> value) =>
        PreferenceArrays.SetIntArray(GetFullParamKey(name), value);

    protected internal void DeleteParam(string name) => Preferences.Delete(GetFullParamKey(name));
}
