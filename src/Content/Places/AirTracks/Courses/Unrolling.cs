/*
 * Widens its object along its own X axis from a hundredth to the full scale noted at creation,
 * easing over 0.7 seconds after each enabling.
 */
namespace Content.Places.AirTracks.Courses;

/// <summary>Opens to both sides when it appears.</summary>
sealed class Unrolling : Component
{
    const float Seconds = 0.7f;

    Vector3 size;
    float since;

    protected override void OnCreated() => size = Transform.LocalScale;

    protected override void OnEnabled() => since = Time.Now;

    protected override void OnFrame() =>
        Transform.LocalScale = size with { X = size.X * MathF.Max(0.01f, Maths.SmoothStep((Time.Now - since) / Seconds)) };
}
