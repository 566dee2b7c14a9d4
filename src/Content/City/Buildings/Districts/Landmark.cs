using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;

namespace Content.City.Buildings.Districts;

/// <summary>A tower that stands only once.</summary>
/// <param name="Look">Of the base as well.</param>
/// <param name="Raise">Given the outline of the lot and the height of the base.</param>
sealed record Landmark(Glass Look, Action<Construction, Footprint, Glass, float> Raise);
