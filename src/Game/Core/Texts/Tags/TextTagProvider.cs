/*
 * Walks a text from pair to pair as the caller enumerates, resuming behind each end tag.
 */
namespace App.Core;

/// <summary>Finds the tags of one kind. They don't nest, and half a pair is plain text.</summary>
public sealed class TextTagProvider<T> : ITextTagProvider where T : TextTagBase, new()
{
    public Type TextTagType => typeof(T);

    public IEnumerable<TextTagBase> GetTextTags(string text)
    {
        // When a pair ends the text, the next search starts at its length, which IndexOf accepts
        // and answers with -1.
        for (var at = 0; FindFrom(text, at) is { } tag; at = tag.EndTagLastIndex + 1)
            yield return tag;
    }

    static T? FindFrom(string text, int at)
    {
        var tag = new T();
        // In "<color=red>Hi</color>" start is 0, startLast 10, end 13 and endLast 20; a failed
        // search passes -1 on.
        var start = text.IndexOf(tag.StartTagTextBody, at, StringComparison.Ordinal);
        var startLast = start < 0 ? -1 : text.IndexOf('>', start);
        var end = startLast < 0 ? -1 : text.IndexOf(tag.EndTagTextBody, startLast, StringComparison.Ordinal);
        if (end < 0)
            return null;
        var endLast = end + tag.EndTagTextBody.Length - 1;
        tag.Initialize(start, startLast, end, endLast, text[start..(startLast + 1)], text[end..(endLast + 1)]);
        return tag;
    }
}
