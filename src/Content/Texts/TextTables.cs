namespace Content.Texts;

/// <summary>The tables of texts: for each language a folder with a file for each area of the game.</summary>
static class TextTables
{
    [Asset("Texts/en")]
    static string English() => Join("en");

    static string Join(string language)
    {
        var assembly = typeof(TextTables).Assembly;
        return string.Join('\n', assembly.GetManifestResourceNames()
            .Where(name => name.StartsWith($"Texts/{language}")).Order().Select(name =>
            {
                using var file = new StreamReader(assembly.GetManifestResourceStream(name)!);
                return file.ReadToEnd();
            }));
    }
}
