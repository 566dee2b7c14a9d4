namespace Engine.Rendering;

/// <summary>Something that a camera shows through whatever stands right before it.</summary>
/// <param name="Cover">Opens, with all below it, as far as it lies on this side of the edge.</param>
/// <param name="Middle">In the world.</param>
/// <param name="Radius">Metres about the line to it that are left out.</param>
/// <param name="Edge">Looks at the eye.</param>
/// <param name="Openness">How much of the cover is left out there, from 0 to 1.</param>
public readonly record struct HiddenThing(SceneObject Cover, Vector3 Middle, float Radius, Plane Edge, float Openness = 1);
