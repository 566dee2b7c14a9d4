using Engine.Particles.Emitters;

namespace App.AI;

/// <summary>Draws particles from around a victim to the one who takes something from him.</summary>
public sealed class locateAttacker : Component
{
    public SceneObject? attacker;

    ParticleSystem? particles;

    protected override void OnEnabled()
    {
        // The emitter is a grandchild.
        var master = Object.Children[0].Children[0].Transform;
        master.LocalEulerAngles = new(0, -90, 0);
        particles = master.Find<ParticleSystem>();
    }

    protected override void OnFrame()
    {
        if (!attacker.Exists() || !particles.Exists())
            return;
        Transform.LookAt(attacker.Transform.Position);
        var distance = Vector3.Distance(attacker.Transform.Position, particles.Transform.Position);
        if (particles.shape is SphereShape sphere)
            sphere.radius = distance;
        // Inwards, so that they arrive at the end of their life.
        particles.startSpeed = distance * -0.05f - distance / particles.startLife.Most;
    }
}
