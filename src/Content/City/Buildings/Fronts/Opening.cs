namespace Content.City.Buildings.Fronts;

/// <summary>A hole in a wall that one can see or walk through, seen from outside.</summary>
readonly record struct Opening(float Left, float Right, float Bottom, float Top);
