namespace Content.Texts;

/// <summary>The tables of texts, one file a language.</summary>
static class TextTables
{
    [Asset("Texts/en")]
    static string English() => Read("en");

    static string Read(string language)
    {
        using var table = typeof(TextTables).Assembly.GetManifestResourceStream($"Texts/{language}.txt")!;
        return new StreamReader(table).ReadToEnd();
    }
}
