namespace App.Core;

/// <summary>Gives an enumeration value the text id of its name for players.</summary>
[System.AttributeUsage(AttributeTargets.Field)]
public sealed class LocalizedEnumValueAttribute(int textID) : System.Attribute
{
    public int TextID { get; } = textID;
}
