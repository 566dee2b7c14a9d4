namespace App.Houses;

public enum RestType
{
    SitDown = 0,
    LieDown = 1,
    Eat = 2,
}
