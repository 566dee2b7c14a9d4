namespace Engine.Navigation.Routes;

/// <summary>The stretch of border one crosses into the next polygon of a way.</summary>
internal readonly record struct Gate(Vector2 Left, Vector2 Right, int Polygon);
