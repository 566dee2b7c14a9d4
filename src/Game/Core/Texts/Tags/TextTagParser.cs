namespace App.Core;

/// <summary>Finds the markup in a text and can take it out.</summary>
public sealed class TextTagParser
{
    readonly List<ITextTagProvider> providers = [];

    /// <summary>Makes the parser look for this kind of tags too.</summary>
    public void RegisterTag<T>() where T : TextTagBase, new()
    {
        if (!providers.Exists(provider => provider.TextTagType == typeof(T)))
            providers.Add(new TextTagProvider<T>());
    }

    public List<TextTagBase> Parse(string text) => [.. providers.SelectMany(provider => provider.GetTextTags(text))];

    /// <summary>The text as it reads without markup.</summary>
    public string ReplaceTags(string text)
    {
        // From the end, so that the places of the tags before stay right.
        foreach (var tag in Parse(text).OrderByDescending(tag => tag.StartTagFirstIndex))
            text = text.Remove(tag.EndTagFirstIndex, tag.LastTag.Length).Remove(tag.StartTagFirstIndex, tag.FirstTag.Length);
        return text;
    }
}
