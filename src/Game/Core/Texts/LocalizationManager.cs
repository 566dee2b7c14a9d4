using System.Reflection;

namespace App.Core;

/// <summary>
/// Every text that players read, by its number. What the running language lacks is taken from English. In a text
/// backslash and n stand for a line break.
/// </summary>
public sealed class LocalizationManager
{
    const string DEFAULT_LANGUAGE = "en";

    /// <summary>What translators fill. As long as there is no such table, English speaks.</summary>
    const string SystemLanguage = "cn";

    static readonly Kept<LocalizationManager> instance = new(() => new());

    readonly Dictionary<int, string> database = new(128);
    readonly Dictionary<int, string> defaultDatabase = new(128);

    /// <summary>Loaded last, into either table.</summary>
    string currentLanguage = "";

    internal LocalizationManager() => Load(DEFAULT_LANGUAGE, defaultDatabase);

    public static LocalizationManager Instance => instance.Value;

    /// <summary>Empty for 0 and for a text that is found nowhere.</summary>
    public static string GetLocalizedText(int id) => Instance.GetText(id);

    public static string GetEnumText(Enum value) =>
        value.GetType().GetField(value.ToString())?.GetCustomAttribute<LocalizedEnumValueAttribute>() is { } localized
            ? GetLocalizedText(localized.TextID)
            : "";

    public string GetText(int id)
    {
        if (id == 0)
            return "";
        return database.GetValueOrDefault(id) is { Length: > 0 } text ? text : defaultDatabase.GetValueOrDefault(id, "");
    }

    public string GetTextWithReplacedNewLine(int id) => WithLineBreaks(GetText(id));

    public string GetColoredText(int id, TextColor color) => GetColoredText(GetText(id), color);

    public string GetColoredText(string text, TextColor color) => color.GetTextColorFormat().FormatWith(text);

    public string GetColoredText(int id, Color color) => GetColoredText(GetTextWithReplacedNewLine(id), color);

    public string GetColoredText(string text, Color color)
    {
        var bytes = BitConverter.GetBytes(color.Packed);
        return $"<color=#{bytes[0]:X2}{bytes[1]:X2}{bytes[2]:X2}>{text}</color>";
    }

    public void LoadSystemLanguage() => Load(SystemLanguage);

    public void Load(string language) => Load(language, database);

    public void ReloadLanguage()
    {
        currentLanguage = "";
        LoadSystemLanguage();
    }

    internal static string WithLineBreaks(string text) => text.Replace("\\n", "\n\r");

    void Load(string language, Dictionary<int, string> table)
    {
        // A language without a table of its own speaks English.
        if (language == currentLanguage || !Resources.Knows($"Texts/{language}")
            || Resources.Load<string>($"Texts/{language}") is not { } texts)
            return;
        table.Clear();
        foreach (var line in texts.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            var blank = line.IndexOf(' ');
            if (blank > 0 && int.TryParse(line[..blank], out var id) && !table.TryAdd(id, line[(blank + 1)..]))
                Log.Error($"Text {id} stands twice in the language '{language}'; the first one stays.");
        }
        currentLanguage = language;
    }
}
