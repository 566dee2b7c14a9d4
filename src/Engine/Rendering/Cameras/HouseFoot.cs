namespace Engine.Rendering;

/// <summary>What is left of a house that a picture is taken through: the part behind a wall, up to where that is cut.</summary>
/// <param name="House">With all of its wings, and its neighbours.</param>
/// <param name="Wall">Faces what is to be seen.</param>
public readonly record struct HouseFoot(Bounds House, Plane Wall);
