namespace Content.City.Buildings.Fronts;

sealed record Tenant(Shop Shop, string Name);
