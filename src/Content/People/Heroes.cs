using Content.Dogs;
using Content.Effects;
using Content.People.Winged;
using Content.Powers;
using Content.Wardrobe;
using Content.Weapons;
using Content.Wrestler;

namespace Content.People;

/// <summary>The hero: to look at, and as the player steers him.</summary>
static class Heroes
{
    /// <summary>
    /// Each has three templates of his name: below "People" to look at, "Shown" to choose from, and "Player" to steer. Whoever stores a
    /// choice stores its place in this row.
    /// </summary>
    public static readonly (string Name, SexType Sex)[] All =
        [("Hero", SexType.Man), ("Heroine", SexType.Woman), ("Wrestler", SexType.Man), ("Gull", SexType.Man), ("Heron", SexType.Woman)];

    /// <summary>Slides along walls instead of sticking to them.</summary>
    static readonly PhysicsMaterial smooth = new() { Name = "Smooth", friction = 0, frictionCombine = MaterialCombine.Lower };

    static readonly PhysicsMaterial firm = new() { Name = "Firm", friction = 0.8f };

    [Template("People/Hero")]
    static SceneObject Hero()
    {
        var (skin, hair) = (Palette.Skins[1], Palette.DarkWood);
        return Dressed("Hero", new(Physique.Hero, skin, 1, Faces.Man(skin, hair, Palette.Teal)), Haircuts.ForMen(hair),
            Haircuts.Beards(hair));
    }

    [Template("People/Heroine")]
    static SceneObject Heroine()
    {
        var (skin, hair) = (Palette.Skins[3], Palette.Ink);
        return Dressed("Heroine", new(Physique.Heroine, skin, 0.97f, Faces.Woman(skin, hair, Palette.Leaf)), Haircuts.ForWomen(hair), []);
    }

    /// <summary>He has wings, and no use for backpacks.</summary>
    [Template("People/Gull")]
    static SceneObject Gull()
    {
        var (skin, hair) = (Palette.Skins[2], Hair.Blond);
        return Wings.GrowOn(Dressed("Gull", new(Physique.Hero, skin, 1, Faces.Man(skin, hair, Palette.Sea)), Haircuts.ForMen(hair),
            Haircuts.Beards(hair), hasRoomForPacks: false), Physique.Hero);
    }

    /// <summary>She has katanas of her own, on her back.</summary>
    [Template("People/Heron")]
    static SceneObject Heron()
    {
        var (skin, hair) = (Palette.Skins[0], Hair.Red);
        return Sheaths.HangOn(Dressed("Heron", new(Physique.Heroine, skin, 0.98f, Faces.Woman(skin, hair, Palette.Sea)),
            [Haircuts.Knot(hair), .. Haircuts.ForWomen(hair)], [], HeroWardrobe.SwordSuit, hasRoomForPacks: false), Physique.Heroine);
    }

    static SceneObject Dressed(string name, Figure look, Cloth[] haircuts, Cloth[] beards, Cloth? own = null, bool hasRoomForPacks = true)
    {
        var hero = look.BuildDressed(name);
        hero.Find<Tailor>()!.near.material = Dye.Materials[0];
        HeroWardrobe.Fill(hero, look.Body, haircuts, beards, own, hasRoomForPacks);
        hero.Alive(Tags.Player, Layers.Player, "Animators/Hero");
        hero.Find<Animator>()!.hasMomentum = true;
        return hero;
    }

    /// <summary>On a stand, to choose from: he changes clothes and colours, and nothing else.</summary>
    [Template("Shown/Hero")]
    static SceneObject ShownHero() => Choosing("People/Hero");

    [Template("Shown/Heroine")]
    static SceneObject ShownHeroine() => Choosing("People/Heroine");

    [Template("Shown/Wrestler")]
    static SceneObject ShownWrestler() => Choosing("People/Wrestler");

    [Template("Shown/Gull")]
    static SceneObject ShownGull() => Choosing("People/Gull");

    [Template("Shown/Heron")]
    static SceneObject ShownHeron() => Choosing("People/Heron");

    /// <summary>Ready to be copied when a scene begins, and not for the first time. For steps in the background.</summary>
    public static SceneObject[] Ready() => Array.ConvertAll(All, static one =>
    {
        var hero = Resources.Load<SceneObject>($"Player/{one.Name}")!;
        hero.Find<Animator>()!.Prepare();
        hero.Copy();
        return hero;
    });

    static SceneObject Choosing(string look)
    {
        var hero = Resources.Load<SceneObject>(look)!.Copy();
        hero.Find<Body>()!.isKinematic = true;
        return hero.Changing();
    }

    /// <summary>With what decides about his clothes.</summary>
    static SceneObject Changing(this SceneObject hero)
    {
        if (!hero.TryFind(out Tailor? tailor))
            return hero.Baked();
        var (vests, skin) = (HeroWardrobe.Vests(), tailor.near);
        HumanSkeleton.BonesBelow(hero)[(int)HumanBone.Chest].Children.Add(vests);
        hero.AddAll(
            new Armor { armorMesh = vests[0], damageCapacity = HeroWardrobe.VestCapacity },
            new PlayerColorManager { _renderer = skin, materials = [.. Dye.Materials] },
            new ClothesManager
            {
                skinRenderer = skin,
                optionableClothesKinds = [ClothesKind.Hat, ClothesKind.Glasses, ClothesKind.Mask, ClothesKind.Backpack],
            },
            new DependencyClothesItemController(), new FittingRoom { noOutfit = HeroWardrobe.NoOutfit });
        return hero;
    }

    /// <summary>
    /// Feels cars to which he can walk by himself, and walks there; its own body keeps what it touches from his other senses.
    /// </summary>
    static SceneObject NearbyCars()
    {
        var sign = VehicleSign.Build();
        return new("Nearby cars")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new SphereCollider { isTrigger = true, radius = 7 }, new Body { isKinematic = true }, new VehicleSensor(),
                new NavmeshWalker { Enabled = false }, new VehicleMark { sign = sign },
            },
            Children = { sign },
        };
    }

    /// <summary>Enough for 25 s of flight and 15 s of any other effort, and full again 8 s after it.</summary>
    static EnergyScript Strength() => new()
    {
        recoverySpeed = 0.125f, flyCost = 0.038f, fastRunCost = 0.063f, climbCost = 0.065f, fastSwimCost = 0.065f,
        underwaterFlyCost = 0.09f,
    };

    [Template("Player/Hero")]
    static SceneObject PlayerHero() => Player("People/Hero");

    [Template("Player/Heroine")]
    static SceneObject PlayerHeroine() => Player("People/Heroine");

    [Template("Player/Wrestler")]
    static SceneObject PlayerWrestler() => Player("People/Wrestler");

    [Template("Player/Gull")]
    static SceneObject PlayerGull() => Player("People/Gull");

    [Template("Player/Heron")]
    static SceneObject PlayerHeron() => Player("People/Heron").WithKatanas();

    /// <summary>With everything that a hero can do.</summary>
    static SceneObject Player(string look)
    {
        var hero = Resources.Load<SceneObject>(look)!.Copy().Acting(Enum.GetValues<GunType>());
        var body = hero.Find<Body>()!;
        // The air holds a glider at some 90 km/h.
        (body.stepHeight, body.drag) = (0.4f, 0.45f);
        var legs = hero.Find<CharacterControl>()!;
        // A jump over a car, a flip over a lorry; both come down before a glide could begin.
        (legs.m_JumpPower, legs.m_StationaryTurnSpeed, legs.m_MovingTurnSpeed) = (6.4f, 420, 540);
        legs.maxAirborneMoveForce = 900;
        foreach (var component in (Component[])
            [
                new PlayerController { motionPhysicMat = smooth, stationaryPhysicMat = firm },
                new PlayerMonitor(), new PlayerAgent(), new AbilityManager { builtInAbilities = BuiltIn.Powers }, Strength(),
                new NavigationAgent { acceleration = 20, angularSpeed = 720, radius = 0.35f, stoppingDistance = 0.05f,
                    updatePosition = false, Enabled = false },
                new PlayerNavigator(), new ListensToSpeaker(), new CharacterRotator(), new FeetOnGround(), new Resetor(),
                new HelicopterDriver { isPlayer = true }, new TankDriver { isPlayer = true }, new MechDriver { isPlayer = true },
                new AirplaneDriver { isPlayer = true },
            ])
            hero.Components.Add(component);
        if (hero.TryFind<Tailor>(out _))
            hero.Components.Add(new LowRoof { headroom = (int)Skin.Headroom });
        hero.Children.Add(NearbyCars());
        Rays.HangOn(hero);
        return hero.Changing().Flammable(hero.Find<AudioSource>()!).Winded().FullyArmed().Geared().Accompanied();
    }
}
