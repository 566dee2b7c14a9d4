/*
 * Draws a system's live particles into a batch, once per call and without changing them. Draw
 * works out what all particles share, then gives each its size, colour and position and hands it
 * on as a streak, a flat quad or one that faces the eye. Both At methods read the over-life curves
 * through Place, which turns a share of life into a step and a remainder.
 */
namespace Engine.Particles;

/// <summary>Turns live particles into quads that face the camera.</summary>
static class ParticlePicture
{
    public static void Draw(ParticleSystem system, QuadBatch batch)
    {
        var (sizes, colors) = (system.sizeOverLife, system.colorOverLife);
        var tint = system.Overrides?.color ?? Color.White;
        var pose = system.worldSpace ? Matrix4x4.Identity : system.Transform.LocalToWorld;
        var scale = system.worldSpace ? 1 : system.Transform.WorldScale.Y;
        var width = 1f / system.Pictures;
        // Large ones fade towards the ground. Streaks and flat ones don't, and where smoke is softened that happens for each pixel.
        var ground = system.streak > 0 || system.isFlat || QualitySettings.SoftensSmoke ? float.NegativeInfinity : system.Ground;
        foreach (ref readonly var particle in system.Cloud.Live)
        {
            var part = particle.Age / particle.Life;
            var size = particle.Size * scale * At(sizes, part);
            var color = particle.Color * At(colors, part) * tint;
            var position = system.worldSpace ? particle.Position : Vector3.Transform(particle.Position, pose);
            // At half the clearance the size is halved, so the particle looks no larger as the eye
            // comes nearer.
            if (system.clearance > 0)
                size *= MathF.Min(1, Vector3.Distance(position, batch.Eye) / system.clearance);
            if (system.streak > 0)
            {
                var flight = Vector3.TransformNormal(particle.Velocity, pose) * system.streak;
                batch.Line(position - flight, position + Maths.SafeNormalize(flight) * size, size, color);
            }
            else
            {
                // With four pictures width is 0.25, so picture 2 spans 0.5 to 0.75 of the texture.
                var picture = new Vector4(particle.Picture * width, 0, (particle.Picture + 1) * width, 1);
                if (system.isFlat)
                    batch.Lying(position, size, color, particle.Turn, picture);
                else
                    batch.Facing(position, new(size), color, particle.Turn, picture, ground);
            }
        }
    }

    static float At(float[] steps, float part)
    {
        var (index, onward) = Place(steps.Length, part);
        // Place also gives 0 at the last step, where index + 1 would lie outside the array.
        return onward == 0 ? steps[index] : float.Lerp(steps[index], steps[index + 1], onward);
    }

    static Color At(Color[] steps, float part)
    {
        var (index, onward) = Place(steps.Length, part);
        return onward == 0 ? steps[index] : (Color)Vector4.Lerp(steps[index], steps[index + 1], onward);
    }

    static (int Index, float Onward) Place(int steps, float part)
    {
        var at = part * (steps - 1);
        var index = (int)at;
        // Three steps at 0.75 give (1, 0.5); at 1 or later they give (2, 0).
        return index + 1 >= steps ? (steps - 1, 0) : (index, at - index);
    }
}
