namespace App.Player;

public enum FlyStyle
{
    /// <summary>Jets: a steady push.</summary>
    Mechanic = 0,
    /// <summary>A push with every beat.</summary>
    Wings = 1,
}
