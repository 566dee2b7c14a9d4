namespace App.Util;

/// <summary>Marks the walls that end the world for everybody who doesn't fly; they are below it.</summary>
public sealed class FootBorder : Component;
