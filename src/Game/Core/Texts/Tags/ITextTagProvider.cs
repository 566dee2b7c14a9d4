namespace App.Core;

public interface ITextTagProvider
{
    /// <summary>The kind of tags it finds.</summary>
    Type TextTagType { get; }

    /// <summary>In the order of the text.</summary>
    IEnumerable<TextTagBase> GetTextTags(string text);
}
