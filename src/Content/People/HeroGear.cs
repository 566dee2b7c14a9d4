/*
 * Equips a hero with the controllers for climbing, gliding, roping, flying, swimming, paddling and
 * collecting. Geared is the way in: for each of them it calls a method that first hangs the needed
 * points, sounds, detectors or effects on the hero or his bones, and then returns a controller
 * that refers to them. The hero must come with his skeleton, his weapons and, if he has any, his
 * wings, because these are looked up while the controllers are made. Calling Geared twice would
 * add everything twice.
 */
namespace Content.People;

/// <summary>What the hero's ways of moving need of his body: points to turn about, eyes for walls, noses for water, a rope.</summary>
static class HeroGear
{
    /// <summary>
    /// The same yellow as HeroSuit.Sign, but written out here, so a change there does not reach the
    /// rope.
    /// </summary>
    static readonly Color rope = Color.Hex(0xFFC52E);

    public static SceneObject Geared(this SceneObject hero)
    {
        var bones = HumanSkeleton.BonesBelow(hero);
        // Made once and handed to climbing, roping and swimming, so that all three turn him about
        // the same point.
        var center = Point(hero, "Body centre", new(0, 1, 0));
        return hero.With(new LineRenderer { material = rope, startWidth = 0.035f, endWidth = 0.035f })
            .With(Climbing(hero, center)).With(Gliding(hero)).With(Roping(hero, bones, center)).With(Flying(hero, bones))
            .With(Swimming(hero, center)).With(Paddling(hero)).With(Collecting(hero))
            .With(new NavigationObstacle { shape = NavigationObstacleShape.Capsule, radius = 0.35f, center = new(0, 0.9f, 0) });
    }

    /// <summary>
    /// The eyes become children of the hero himself; the object added here only carries the
    /// component that casts their rays.
    /// </summary>
    static ClimbController Climbing(SceneObject hero, Transform center)
    {
        // The head's ray looks up, for what is in the way there.
        hero.Children.Add(new SceneObject("Climbing eyes")
        {
            Components =
            {
                new ClimbRaycasts
                {
                    // Pitch is in degrees: -90 looks up, 0 straight ahead, and more than 0 down.
                    // The ray over the edge starts at 1.8 and falls by 50 degrees, so it is down
                    // at the height of the chest's ray, 1.5, some 0.25 in front of him.
                    headRaycast = new() { transform = Eye(hero, "Head", 1.45f, -90) },
                    topRaycast = new() { transform = Eye(hero, "Chest", 1.5f, 0) },
                    bottomRaycast = new() { transform = Eye(hero, "Knees", 0.5f, 0) },
                    topEdgeRaycast = new() { transform = Eye(hero, "Over the edge", 1.8f, 50) },
                },
            },
        });
        return new()
        {
            moveSpeed = 4.5f, rotationSpeed = 260, bodyCenter = center,
            frontRotationPoint = Point(hero, "Front pivot", new(0, 1, 0.28f)),
            backRotationPoint = Point(hero, "Back pivot", new(0, 1, -0.28f)),
            standUpRotationPoint = Point(hero, "Foot pivot", new(0, 0.28f, 0)),
        };
    }

    /// <summary>
    /// The rope leaves from the hand bone itself and so follows the animation, while the head point
    /// hangs on the hero and does not nod with his head. The voice gets no clip of its own, as the
    /// controller has a whole set in ropeClips.
    /// </summary>
    static RopeController Roping(SceneObject hero, SceneObject[] bones, Transform center) => new()
    {
        ropeOuterPosition = bones[(int)HumanBone.RightHand].Transform, headPosition = Point(hero, "Head point", new(0, 1.75f, 0)),
        bodyCenter = center, rotationSpeed = 420, pullCurve = Resources.Load<RopePullCurve>("Settings/RopePullCurve"),
        ropeAudioSource = Voice(hero, "Rope"), ropeClips = [.. Resources.LoadAll<AudioClip>("Sounds/Rope")],
    };

    static FlyController Flying(SceneObject hero, SceneObject[] bones)
    {
        // Wings decide the style of flight, so they must have grown before the hero is geared.
        if (hero.TryFind<WingsAnimationHandler>(out _))
            return Beating(hero);
        var voice = Voice(hero, "Flight", "Sounds/Hero/Flight");
        voice.loop = true;
        // Each foot carries two effects, one for the air and one for under water, which makes four
        // in all. Both arrays keep the order left, right.
        var feet = new[] { bones[(int)HumanBone.LeftFoot], bones[(int)HumanBone.RightFoot] };
        return new()
        {
            upForce = 900, downForce = 900, horizontalForce = 1500, flyAudioSource = voice,
            particleSystems = Array.ConvertAll(feet, foot => Trail(foot, "Effects/FlightTrail")),
            underwaterParticleSystems = Array.ConvertAll(feet, foot => Trail(foot, "Effects/BubbleTrail")),
        };
    }

    /// <summary>As fast as the others. Wings push half of the time only.</summary>
    static FlyController Beating(SceneObject hero)
    {
        // Added here directly, because the caller adds only the FlyController that is returned.
        hero.Components.Add(new WingsController
        {
            upWingsAnimationSettings = new() { moveForce = 1800 },
            // On the spot he goes up and down by a hand's breadth.
            idleWingsAnimationSettings = new() { moveForce = 240 },
        });
        // Twice the sideways force of the others, for half of the time: 3000 / 2 = 1500. The 1800
        // of the upward beat halves to their 900 in the same way.
        return new() { flyStyle = FlyStyle.Wings, upForce = 900, downForce = 900, horizontalForce = 3000 };
    }

    static GlideController Gliding(SceneObject hero)
    {
        var wind = Voice(hero, "Wind", "Sounds/Aircraft/Wind");
        // A glide can outlast the clip, so the wind has to repeat.
        wind.loop = true;
        return new() { windAudioSource = wind };
    }

    /// <summary>
    /// Each kind of find has a source of its own, so that a coin and a heal in the same moment need
    /// not share one.
    /// </summary>
    static ItemsCollector Collecting(SceneObject hero) => new()
    {
        moneyAudioSource = Voice(hero, "Money", "Sounds/Interface/Coin"), healAudioSource = Voice(hero, "Heal", "Sounds/Hero/Heal"),
        collectArmorAudioSource = Voice(hero, "Armor", "Sounds/Hero/Armor"), itemAudioSource = Voice(hero, "Item", "Sounds/LootRoom/Take"),
    };

    static SwimController Swimming(SceneObject hero, Transform center)
    {
        // The order matters: Swimming takes them by index, throat 0, waist 1, feet 2. A new
        // detector belongs at the end.
        var detectors = new SceneObject("Swim detectors")
        {
            Children = { Detector("Throat", 1.45f), Detector("Waist", 0.95f), Detector("Feet", 0.15f) },
        };
        hero.Children.Add(detectors);
        return new()
        {
            topSwimDetector = Nose(detectors, 0), bottomSwimDetector = Nose(detectors, 1), footSwimDetector = Nose(detectors, 2),
            bodyCenter = center, weaponInventory = hero.Find<WeaponInventory>(), moveForce = 1000, rotationSpeed = 150,
            swimSplashTemplate = Resources.Load<SceneObject>("Effects/Stroke"),
            swimAudioClips = [.. Resources.LoadAll<AudioClip>("Sounds/Swimming")],
            waterFootstepsClips = [.. Resources.LoadAll<AudioClip>("Sounds/Wading")],
        };
    }

    /// <summary>Where the water hardly covers his feet.</summary>
    static Foot_Splash Paddling(SceneObject hero)
    {
        // The parts are taken by their place in the effect: 0 splash, 1 droplets, 2 ripples. An
        // effect with fewer than three children would fail here with an index out of range.
        var (left, right) = (Puddle(hero, -0.1f), Puddle(hero, 0.1f));
        return new()
        {
            LeftFootSplashParticles = left[0], LeftFootDropletParticles = left[1], LeftFootRippleParticles = left[2],
            RightFootSplashParticles = right[0], RightFootDropletParticles = right[1], RightFootRippleParticles = right[2],
            SplashAudio_A = Voice(hero, "Left puddle", "Sounds/Paddling/Left"),
            SplashAudio_B = Voice(hero, "Right puddle", "Sounds/Paddling/Right"),
        };
    }

    static ParticleSystem[] Puddle(SceneObject hero, float aside)
    {
        // Each foot needs its own copy, since the two stand 0.1 to either side of the middle.
        var puddle = Resources.Load<SceneObject>("Effects/Puddle")!.Copy();
        puddle.Transform.LocalPosition = new(aside, 0.02f, 0.1f);
        hero.Children.Add(puddle);
        return [.. puddle.Children.Select(part => part.Find<ParticleSystem>()!)];
    }

    static PlayerSwimTriggerDetector Nose(SceneObject detectors, int index) => detectors.Children[index].Find<PlayerSwimTriggerDetector>()!;

    /// <summary>A body of its own, so that it does not speak for the whole hero; nobody aims at it or hits it.</summary>
    static SceneObject Detector(string name, float height) => new(name)
    {
        Layer = Layers.IgnoreRaycast, Transform = { LocalPosition = new(0, height, 0) },
        Components =
        {
            new Body { isKinematic = true }, new SphereCollider { radius = 0.06f, isTrigger = true }, new PlayerSwimTriggerDetector(),
        },
    };

    /// <summary>
    /// Puts a new source on a child of its own and returns it, so the caller can still set it to
    /// loop. Without a clip it stays empty.
    /// </summary>
    static AudioSource Voice(SceneObject hero, string name, string? clip = null)
    {
        var voice = new AudioSource { clip = clip is null ? null : Resources.Load<AudioClip>(clip) };
        hero.Children.Add(new SceneObject($"{name} sound") { Components = { voice } });
        return voice;
    }

    /// <summary>
    /// Hangs the effect on the foot's bone, so that it starts where the foot is in each pose.
    /// </summary>
    static ParticleSystem Trail(SceneObject foot, string effect)
    {
        var trail = Resources.Load<SceneObject>(effect)!.Copy();
        foot.Children.Add(trail);
        return trail.Find<ParticleSystem>()!;
    }

    static Transform Eye(SceneObject hero, string name, float height, float pitch)
    {
        var eye = Point(hero, name, new(0, height, 0));
        eye.LocalRotation = Maths.Euler(pitch, 0);
        return eye;
    }

    /// <summary>
    /// The place is relative to the hero, with 0 at the ground. Every call adds another child, so
    /// keep the result where several need the same point.
    /// </summary>
    static Transform Point(SceneObject hero, string name, Vector3 at)
    {
        var point = new SceneObject(name) { Transform = { LocalPosition = at } };
        hero.Children.Add(point);
        return point.Transform;
    }
}
