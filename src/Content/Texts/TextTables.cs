namespace Content.Texts;

/// <summary>The tables of texts: for each language a folder with a file for each area of the game.</summary>
static class TextTables
{
    [Asset("Texts/en")]
    static string English() => Join("en");

    /// <summary>Under which people fight: one a line.</summary>
    [Asset("Texts/RandomNames")]
    static string StageNames() => Read("Texts/RandomNames.txt");

    static string Join(string language) => string.Join('\n', typeof(TextTables).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith($"Texts/{language}")).Order().Select(Read));

    static string Read(string name)
    {
        using var file = new StreamReader(typeof(TextTables).Assembly.GetManifestResourceStream(name)!);
        return file.ReadToEnd();
    }
}
