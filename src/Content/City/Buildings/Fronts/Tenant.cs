namespace Content.City.Buildings.Fronts;

/// <summary>Who has a shop in a house, and the name over it.</summary>
sealed record Tenant(Shop Shop, string Name);
