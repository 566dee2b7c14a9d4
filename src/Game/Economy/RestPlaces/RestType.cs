namespace App.Houses;

/// <summary>How the hero rests on a piece of furniture.</summary>
public enum RestType
{
    SitDown = 0,
    LieDown = 1,
    Eat = 2,
}
