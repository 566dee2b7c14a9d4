using System.Collections.Concurrent;
using Content.Things;

namespace Content.Plants;

/// <summary>Lets plants burn, fall and burst.</summary>
static class Perishing
{
    /// <summary>Darkens whatever colour the bark had.</summary>
    static readonly Color charred = Palette.Slate.Darker(0.35f);

    static readonly ConcurrentDictionary<Mesh, Mesh> bare = [];

    /// <summary>A tree: burns down to its trunk where it stands, and falls under a car, without its leaves.</summary>
    /// <param name="green">How it looks, on its own object.</param>
    /// <param name="trunk">What a fire leaves; one mesh for all trees of a kind.</param>
    /// <param name="crown">Around which the leaves hang.</param>
    /// <param name="hasBranches">Palms have none.</param>
    /// <param name="mass">Kilograms.</param>
    public static SceneObject Tree(
        SceneObject green, Mesh trunk, float radius, float height, Bounds crown, bool hasBranches = true, float mass = 260)
    {
        green.Tag = Tags.DestroyableVegetation;
        var leafless = hasBranches ? bare.GetOrAdd(trunk, trunk => Bare(trunk, crown)) : trunk;
        var burnt = new SceneObject("Burnt")
        {
            Active = false, Components = { new MeshRenderer { mesh = leafless, material = charred } },
        };
        var leaves = new SphereCollider { radius = crown.Extents.Y, isTrigger = true };
        // Goes with the green when that burns.
        green.Children.Add(new SceneObject("Crown")
        {
            Layer = Layers.Leaves, Transform = { LocalPosition = crown.Center }, Components = { leaves },
        });
        return new(green.Name)
        {
            Tag = Tags.DestroyableVegetation,
            Components =
            {
                new CapsuleCollider { center = new(0, height / 2, 0), radius = radius, height = height },
                new DestroyableVegetation
                {
                    normalState = green, burnedState = burnt, burnEffectPrefab = fire, transitionEffectPrefab = smoke,
                    keepTransitionUntilEnd = true, ignitSound = ignition,
                },
                new BreakableTree
                {
                    mass = mass, rooted = 3, breakMomentum = 8000, audio = branches, fallSound = branches.Clip, foliageEffect = falling,
                    crownColliders = [leaves], effectsAmount = new(2, 4), tip = new(0, height - 0.3f, 0),
                },
            },
            Children =
            {
                green, burnt,
            },
        };
    }

    /// <summary>A bush or a bed: cars flatten it, fire and blasts tear it to pieces.</summary>
    public static SceneObject Soft(this SceneObject plant, float height = 0.12f)
    {
        var mesh = plant.Find<MeshRenderer>()!.mesh!;
        plant.Tag = Tags.DestroyableVegetation;
        plant.Components.Add(new BoxCollider { isTrigger = true, center = mesh.Bounds.Center, size = mesh.Bounds.Size * 0.8f });
        return plant.With(new DestroyableVegetation
        {
            scaleOnImpact = true, scaleTo = new(1.15f, height, 1.15f), impactSound = branches.Clip, impactEffect = falling,
            ignitSound = ignition,
            fragmentablePrefab = Shattering.Pieces(mesh, 25), burnDuration = 6,
        });
    }

    /// <summary>The trunk with the branches that were hidden in its leaves.</summary>
    static Mesh Bare(Mesh trunk, Bounds crown)
    {
        var (root, reach) = (crown.Center with { Y = float.Lerp(crown.Min.Y, crown.Center.Y, 0.3f) }, crown.Extents * 0.75f);
        var builder = new MeshBuilder();
        builder.Add(trunk);
        builder.Add(Crafting.Beam(Palette.Bark, root, root + Vector3.UnitY * reach.Y, 0.1f));
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var from = root + Vector3.UnitY * (reach.Y * 0.16f * i);
            var tip = from + new Vector3(sin * reach.X, reach.Y * (0.9f - i * 0.05f), cos * reach.Z) * (0.8f - i % 3 * 0.15f);
            builder.Add(Crafting.Beam(Palette.Bark, from, tip, 0.09f - i * 0.006f));
        }
        return builder.Build("Bare tree").Vanishing();
    }

    static readonly SceneObject? fire = Effect("PlantFire"), smoke = Effect("BurnSmoke"), falling = Effect("FallingLeaves");

    static readonly AudioClip? ignition = Resources.Load<AudioClip>("Sounds/Elements/Ignite");

    static readonly AudioManager.AudioData branches = new()
    {
        Clip = Resources.Load<AudioClip>("Sounds/Impacts/Branches"), Distance = new(8, 90),
    };

    static SceneObject? Effect(string name) => Resources.Load<SceneObject>($"Effects/{name}");
}
