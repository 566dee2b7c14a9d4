namespace Engine.Ui;

/// <summary>Hero is the slanted, extra heavy cut for titles and big numbers.</summary>
public enum FontWeight
{
    Regular,
    Medium,
    SemiBold,
    Bold,
    Hero,
}
