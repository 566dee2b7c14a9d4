namespace Content.Weapons;

/// <summary>Lets a person fight: with fists, and with the weapons that hang on him.</summary>
static class Arms
{
    /// <summary>From the wrist to the middle of the palm, and the gun turned so that it points on from a stretched arm.</summary>
    static readonly (Vector3 Place, Quaternion Turn) palm = (new(0, -0.08f, 0.015f), Maths.Euler(90, 0));

    /// <summary>About this point a gun is raised.</summary>
    static readonly Vector3 shoulder = new(0, 1.4f, 0);

    static readonly string[] everyMovement = ["OneTwo", "Ribs", "Kicks"];

    /// <summary>Fists and feet; everybody in the streets has at least those.</summary>
    /// <param name="movements">None: all that there are.</param>
    public static SceneObject Fighting(this SceneObject person, params string[] movements)
    {
        var isPlayer = person.Tag == Tags.Player;
        var voice = new AudioSource { spatialBlend = 1, minDistance = 5, maxDistance = 50 };
        person.Children.Add([
            new SceneObject("Blows") { Components = { voice } },
            new SceneObject("AttackZone")
            {
                Layer = Layers.IgnoreRaycast,
                Components =
                {
                    new BoxCollider { center = new(0, 1, 0.5f), size = new(0.8f, 1.6f, 0.8f), isTrigger = true },
                    new Body { isKinematic = true },
                    new AttackZone { targetTags = isPlayer ? [Tags.Enemy] : [Tags.Player, Tags.Enemy] },
                },
            },
        ]);
        var dents = isPlayer ? new PlayerVehicleImpactor { forceMultiplier = 1.1f, sound = SheetMetal() } : null;
        if (dents.Exists())
            person.Children.Add(Dents(dents));
        return person.With(new HitHandler { respite = isPlayer ? 1.5f : 0 }).With(new StrikeFeel { flash = Strikes.Flash })
            .With(new AdvancedFightController
        {
            isPlayer = isPlayer, movementDefinitions = Resources.Load<FightMovementDefinitions>("Settings/FightMovements")!,
            movementTids = [.. movements.Length > 0 ? movements : everyMovement],
            audioSource = voice, fightSounds = Resources.Load<FightSoundsAsset>("Sounds/Fighting/Blows"),
            shouts = isPlayer ? [Effort("Grip"), Effort("Throw")] : [],
            rotateTowardsTargetSpeed = isPlayer ? 1500 : 720, vehicleImpactor = dents, damageMultiplier = isPlayer ? 1.5f : 1,
        });
    }

    /// <summary>By the numbers that the clips of his movements call: a hand on a wall, an arm that throws.</summary>
    static AudioClip Effort(string name) => Resources.Load<AudioClip>($"Sounds/Movement/{name}")!;

    /// <summary>Where his blows meet the side of a car. It only feels: a solid fist would push whole cars away.</summary>
    static SceneObject Dents(PlayerVehicleImpactor impactor) => new("Fist")
    {
        Tag = Tags.Impactor, Layer = Layers.IgnoreRaycast, Transform = { LocalPosition = new(0, 0.95f, 0.65f) },
        Components =
        {
            new Body { isKinematic = true }, new SphereCollider { radius = 0.35f, isTrigger = true }, impactor, impactor.sound!
        },
    };

    static AudioSource SheetMetal() =>
        new() { clip = Resources.Load<AudioClip>("Sounds/Vehicles/Crash"), volume = 0.45f, pitch = 1.4f, spatialBlend = 1, minDistance = 3,
            maxDistance = 40 };

    /// <summary>Hangs weapons on him, out of sight until he chooses one.</summary>
    public static SceneObject Armed(this SceneObject person, params GunType[] weapons)
    {
        var bones = HumanSkeleton.BonesBelow(person);
        var hand = new SceneObject("Weapons") { Transform = { LocalPosition = palm.Place, LocalRotation = palm.Turn } };
        foreach (var template in Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.weaponLauncherPrefabs)
            if (weapons.Contains(template.Find<IWeapon>()!.GetGunType()))
                hand.Children.Add(person.Tag == Tags.Player ? template.Copy() : template.Copy().With(new AimShot()));
        bones[(int)HumanBone.RightHand].Children.Add(hand);
        bones[(int)HumanBone.LeftHand].Children.Add(new SceneObject("WeaponSlot") { Transform =
            { LocalPosition = palm.Place, LocalRotation = palm.Turn } });

        var goal = new SceneObject("RightHand");
        person.Children.Add(new SceneObject("GunRig") { Transform = { LocalPosition = shoulder }, Components = { new GunRig() },
            Children = { goal } });
        return person.With(new ShotController
        {
            ikMappings = Resources.Load<GunIKMappingsAsset>("Settings/GunGrips"), rightHandIkTarget = goal.Transform,
            aimOnVirtualTarget = person.Tag == Tags.Player,
        });
    }

    /// <summary>What only the hero does: he swings, throws, aims through scopes, and owns what he finds.</summary>
    public static SceneObject FullyArmed(this SceneObject hero)
    {
        var hand = HumanSkeleton.BonesBelow(hero)[(int)HumanBone.RightHand];
        hand.Children.Add(Grenades.InHand);
        var pickups = new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Weapons/Reloaded") };
        hero.Children.Add(new SceneObject("Pickups") { Components = { pickups } });
        return hero.With(new MeleeWeaponController()).With(new GrenadeThrowController()).With(new WeaponInventory { audioSource = pickups })
            .With(new AimingController())
            .With(new StickyRocketController { rocketTemplate = StickyRockets.Rocket, previewTemplate = StickyRockets.Preview });
    }

    /// <summary>Fights with his own katanas in place of his fists.</summary>
    public static SceneObject WithKatanas(this SceneObject hero)
    {
        var katanas = Swords.OwnKatanas();
        var hand = HumanSkeleton.BonesBelow(hero)[(int)HumanBone.RightHand];
        hand.Children.First(static child => child.Name == "Weapons").Children.Add(katanas);
        var (guns, blades) = (hero.Find<ShotController>()!, hero.Find<MeleeWeaponController>()!);
        guns.defaultFightType = blades.defaultFightType = FightType.DoubleKatana;
        guns.defaultWeapon = blades.defaultWeapon = katanas;
        return hero.With(new KatanaSheaths
        {
            blades = [.. katanas.Children.Select(static blade => blade.Find<MeshRenderer>()!)], hilts = Sheaths.HiltsOf(hero),
        });
    }
}
