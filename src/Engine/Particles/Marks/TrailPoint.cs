/*
 * Pairs a position with its Born value, compared by value.
 */
namespace Engine.Particles.Marks;

readonly record struct TrailPoint(Vector3 Position, float Born);
