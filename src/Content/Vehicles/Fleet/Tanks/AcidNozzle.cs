/*
 * Makes the acid sprayer as a loose object: barrel and tank in one mesh, an AcidCannon, its hiss
 * and the stream of drops. The caller decides where it hangs.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>A second, thicker barrel that drips.</summary>
static class AcidNozzle
{
    /// <summary>
    /// Fits the flight of the drops: without gravity they get from 0.7 * 26 = 18 to 0.95 * 31 = 29
    /// metres.
    /// </summary>
    const float Reach = 26;

    public static SceneObject Build()
    {
        // It doesn't play by itself. The cannon gets the same system that hangs below as a child,
        // so what it starts is what is seen.
        var stream = new ParticleSystem
        {
            material = ParticleMaterials.Droplet, rate = 160, playOnEnable = false, shape = new ConeShape { radius = 0.08f, angle = 2 },
            startLife = (0.7f, 0.95f), startSpeed = (26, 31),
            startSize = (0.25f, 0.5f), startColors = [Palette.Leaf.Lighter(0.3f), Palette.Yellow.Lighter(0.1f)], gravity = 0.35f,
            streak = 0.03f,
        };
        return new("Acid")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(Shapes.Cylinder(0.14f, 1.2f, 12).Turned(90).Moved(0, 0, -0.2f).Tinted(Palette.Iron),
                        Shapes.Sphere(0.34f, 12).Moved(0, 0.05f, -0.9f).Tinted(Palette.Leaf.Lighter(0.3f))),
                    material = Paintwork.Trim,
                },
                new AcidCannon { waterFlowParticles = stream, MaxDistance = Reach, layerMask = Layers.Seen },
                WaterCannon.Hiss(),
            },
            Children = { Part("Stream", stream) },
        };
    }
}
