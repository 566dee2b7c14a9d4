using Content.Things;

namespace Content.City.Buildings.Masonry;

/// <summary>Light for rooms in which people work.</summary>
static class Tubes
{
    /// <summary>Under the ceiling, and brighter than it.</summary>
    public static void Tube(this Construction house, Vector3 at, float width, float length) =>
        house.Lights.Add(Crafting.Box(Palette.LampLight.color.Lighter(0.8f), width, 0.08f, length), Matrix4x4.CreateTranslation(at));
}
