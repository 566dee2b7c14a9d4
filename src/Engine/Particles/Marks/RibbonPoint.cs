/*
 * Describes one band point; Ribbon puts half of Width each side.
 */
namespace Engine.Particles.Marks;

readonly record struct RibbonPoint(Vector3 Position, float Width, Color Color);
