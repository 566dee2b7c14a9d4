using Content.Things;
using static Content.Things.Placing;

namespace Content.Bosses;

/// <summary>What all bosses have in common: a body, a brain, a voice, and senses around them.</summary>
static class Monsters
{
    /// <summary>Metres: from where people flee, and from where he turns on somebody.</summary>
    const float FearReach = 38, AngerReach = 8;

    /// <summary>As high as what he looks at, so that his view runs along the ground.</summary>
    const float EyeHeight = 1;

    /// <summary>Two thousand kilograms each cubic metre would stop every car dead; he only has to be stronger.</summary>
    const float Mass = 6000;

    /// <param name="size">Radius and height of what others bump into, in metres. Bullets hit whatever is drawn of him.</param>
    /// <param name="reach">Metres ahead of him where blows land, and how far they reach around that point.</param>
    /// <param name="more">Tails, say.</param>
    public static SceneObject Build(string name, AnimatorController movements, SceneObject model, (float Radius, float Height) size,
        (float Ahead, float Around) reach, Boss.Sounds voice, params SceneObject[] more)
    {
        var (aim, eyes, hands) =
            (Point("Aim point", size.Height * 0.55f), Point("Eyes", EyeHeight), Point("Hands", size.Height * 0.8f, size.Radius + 1.2f));
        var (blow, rush) = (Hitting("Blow", reach.Ahead, reach.Around), Hitting("Rush", size.Radius, size.Radius + 1.4f));
        model.Children.Add(Signs.Warning(reach.Ahead, reach.Around));
        var muzzle = Point("Muzzle", 0);
        var launcher = new WeaponLauncher
        {
            MissileOuter = [muzzle.Transform], InfinityAmmo = true, Spread = 2, TargetTag = [Tags.Player], audioSource = Voice()
        };
        hands.Components.Add(launcher);
        hands.Components.Add(launcher.audioSource);
        hands.Children.Add(muzzle);
        var feet = Point("Feet", 0.1f);
        var legs = new NavigationAgent { radius = size.Radius, acceleration = 14, angularSpeed = 220 };
        GroundKinds.KeepToRoad(legs, offRoad: 2);
        return new SceneObject(name)
        {
            Tag = Tags.Boss, Layer = Layers.Enemy,
            Components =
            {
                new Animator { controller = movements, rootMotion = false }, new Health(),
                new CapsuleCollider
                {
                    center = new(0, size.Height / 2 + 0.1f, 0), radius = size.Radius, height = size.Height,
                    material = new() { friction = 0, frictionCombine = MaterialCombine.Lower },
                },
                new Body { mass = Mass, isKinematic = true, frozen = FrozenAxes.RotationX | FrozenAxes.RotationY | FrozenAxes.RotationZ,
                    movesSmoothly = true },
                legs, Voice(), new Tremor(),
                new Boss
                {
                    targetPosition = aim.Transform, raycastStart = eyes.Transform, sounds = voice, hudRadarPrefab = Marker.Template
                },
                new BossAIController
                {
                    areaDamagePoint = blow.Find<BossAreaDamage>()!, chargeAreaDamagePoint = rush.Find<BossAreaDamage>()!,
                    bossMagicLauncher = launcher,
                    selfAbilityPosition = feet.Transform, impactEffect = Resources.Load<SceneObject>("Effects/BossStroke"),
                    castingEffectsParent = model.Named("Casting"), chargeEffectsParent = model.Named("Charging"),
                },
                new BossAbilityManager(),
            },
            Children =
            {
                model, aim, eyes, hands, feet, blow, rush, Sense("Fear", FearReach, new FearZone()),
                Sense("Anger", AngerReach, new NearbyVictimsDetector()),
                Sense("Trampling", size.Radius + 0.5f, new DestroyBreakablesTrigger()), more,
            },
        }.Shootable(Tags.RagdollPart);
    }

    public static SceneObject Point(string name, float height, float ahead = 0) => new SceneObject(name).At(0, height, ahead);

    static SceneObject? Named(this SceneObject model, string name) => model.Children.FirstOrDefault(child => child.Name == name);

    static AudioSource Voice() => new() { spatialBlend = 1, minDistance = 22, maxDistance = 320 };

    /// <summary>Its size is how far a hit reaches.</summary>
    static SceneObject Hitting(string name, float ahead, float around)
    {
        var point = new SceneObject(name) { Components = { new BossAreaDamage() } }.At(0, 1, ahead);
        point.Transform.LocalScale = new(around);
        return point;
    }

    static SceneObject Sense(string name, float reach, Component sense) => new SceneObject(name)
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new Body { isKinematic = true }, new SphereCollider { radius = reach, isTrigger = true }, sense },
    }.At(0, 1, 0);
}
