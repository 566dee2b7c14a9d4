/*
 * Tests the straight way each particle took in its last step, in world space, against solid
 * colliders. A hit first changes the particle and is then told to the system's object and to the
 * collider's. The particles must already have been moved by the same seconds, as the start of the
 * way is reckoned back from position and velocity.
 */
namespace Engine.Particles;

/// <summary>Finds what the particles of a system ran into during a frame.</summary>
static class ParticleHits
{
    public static void Find(ParticleSystem system, float seconds)
    {
        // A callback may clear or stop the system.
        for (var i = 0; i < system.Count; i++)
        {
            // Fetched anew each round, since a callback may have made the cloud change its array;
            // for the same reason Deflect writes before Report.
            ref var particle = ref system.Cloud.Live[i];
            var end = InWorld(system, particle.Position);
            var start = InWorld(system, particle.Position - particle.Velocity * seconds);
            if (!PhysicsQuery.Line(start, end, out var hit, system.collisionMask, Triggers.Ignore))
                continue;
            Deflect(ref particle, system, hit);
            Report(new ParticleCollision(hit.Point, hit.Normal, hit.Collider, system));
        }
    }

    static Vector3 InWorld(ParticleSystem system, Vector3 position) =>
        system.worldSpace ? position : system.Transform.TransformPoint(position);

    static void Deflect(ref Particle particle, ParticleSystem system, in RayHit hit)
    {
        // Lifted 0.01 off the surface in world space, before any conversion, so the next way
        // doesn't start on it.
        var (point, normal) = (hit.Point + hit.Normal * 0.01f, hit.Normal);
        if (!system.worldSpace)
            (point, normal) = (system.Transform.InverseTransformPoint(point), system.Transform.InverseTransformDirection(normal));
        particle.Position = point;
        particle.Velocity = Vector3.Reflect(particle.Velocity, normal) * system.bounce;
        // Age equal to Life makes the next Move drop it.
        if (system.bounce == 0)
            particle.Age = particle.Life;
    }

    static void Report(ParticleCollision collision)
    {
        Tell(collision.System.Object, collision);
        // Checked only now, as the first listener may have destroyed the collider.
        if (collision.Collider.Exists())
            Tell(collision.Collider.Object, collision);
    }

    static void Tell(SceneObject listener, ParticleCollision collision) =>
        listener.Tell(Callbacks.ParticleCollision, collision, static (self, hit) => self.CallParticleCollision(hit));
}
