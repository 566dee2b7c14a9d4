namespace App.Core;

/// <summary>A pair of tags found in a text. All indexes belong to the tags themselves.</summary>
public abstract class TextTagBase
{
    public int StartTagFirstIndex { get; private set; }
    public int StartTagLastIndex { get; private set; }
    public int EndTagFirstIndex { get; private set; }
    public int EndTagLastIndex { get; private set; }

    /// <summary>The start tag as it stands in the text.</summary>
    public string FirstTag { get; private set; } = "";
    public string LastTag { get; private set; } = "";

    /// <summary>How a start tag begins.</summary>
    public abstract string StartTagTextBody { get; }

    /// <summary>The whole end tag.</summary>
    public abstract string EndTagTextBody { get; }

    public void Initialize(int startFirst, int startLast, int endFirst, int endLast, string firstTag, string lastTag)
    {
        (StartTagFirstIndex, StartTagLastIndex) = (startFirst, startLast);
        (EndTagFirstIndex, EndTagLastIndex) = (endFirst, endLast);
        (FirstTag, LastTag) = (firstTag, lastTag);
    }

    /// <summary>Whether the character belongs to one of the tags.</summary>
    public bool IsTag(int index) =>
        index >= StartTagFirstIndex && index <= StartTagLastIndex || index >= EndTagFirstIndex && index <= EndTagLastIndex;

    /// <summary>Whether the character belongs to the tagged words.</summary>
    public bool IsBetweenTag(int index) => index > StartTagLastIndex && index < EndTagFirstIndex;
}
