using Content.Effects;
using Content.Powers;
using Content.Weapons;

namespace Content.People;

/// <summary>The hero: to look at, and as the player steers him.</summary>
static class Heroes
{
    static readonly Color skin = Palette.Skins[1], hair = Palette.DarkWood;

    /// <summary>Slides along walls instead of sticking to them.</summary>
    static readonly PhysicsMaterial smooth = new() { Name = "Smooth", friction = 0, frictionCombine = MaterialCombine.Lower };

    static readonly PhysicsMaterial firm = new() { Name = "Firm", friction = 0.8f };

    [Template("People/Hero")]
    static SceneObject Hero()
    {
        var hero = new Figure(Physique.Hero, skin, 1, [Faces.Man(skin, hair, Palette.Teal, HeroSuit.Night), Hair.Windswept(hair),
            .. HeroSuit.Whole])
            .BuildLayered("Hero").Alive(Tags.Player, Layers.Player, "Animators/Hero");
        hero.Find<Animator>()!.hasMomentum = true;
        HumanSkeleton.BonesBelow(hero)[(int)HumanBone.Chest].Children.Add(HeroSuit.ScarfEnds);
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
        recoverySpeed = 0.125f, flyCost = 0.038f, fastRunCost = 0.063f, climbCost = 0.065f, fastSwimCost = 0.065f, underwaterFlyCost = 0.09f,
    };

    /// <summary>With everything that he can do.</summary>
    [Template("Player/Hero")]
    static SceneObject Player()
    {
        var hero = Resources.Load<SceneObject>("People/Hero")!.Copy().Acting(Enum.GetValues<GunType>());
        var body = hero.Find<Body>()!;
        var vest = new SceneObject("Vest") { Active = false, Components = { new MeshRenderer { mesh = HeroSuit.Vest } } };
        HumanSkeleton.BonesBelow(hero)[(int)HumanBone.Chest].Children.Add(vest);
        // The air holds a glider at some 90 km/h.
        (body.stepHeight, body.drag) = (0.4f, 0.45f);
        var legs = hero.Find<CharacterControl>()!;
        // A jump over a car, a flip over a lorry; both come down before a glide could begin.
        (legs.m_JumpPower, legs.m_StationaryTurnSpeed, legs.m_MovingTurnSpeed) = (6.4f, 420, 540);
        legs.maxAirborneMoveForce = 900;
        foreach (var component in (Component[])
            [
                new PlayerController { motionPhysicMat = smooth, stationaryPhysicMat = firm },
                new PlayerMonitor(), new PlayerAgent(), new AbilityManager { builtInAbilities = BuiltIn.Powers }, Strength(), new Armor { armorMesh = vest }, new PlayerColorManager(),
                new NavigationAgent { acceleration = 20, angularSpeed = 720, radius = 0.35f, stoppingDistance = 0.05f, updatePosition = false, Enabled = false },
                new PlayerNavigator(), new CharacterRotator(), new FeetOnGround(), new Resetor(),
                new HelicopterDriver { isPlayer = true }, new TankDriver { isPlayer = true }, new MechDriver { isPlayer = true },
                new AirplaneDriver { isPlayer = true },
            ])
            hero.Components.Add(component);
        hero.Children.Add(NearbyCars());
        Rays.HangOn(hero);
        return hero.Flammable(hero.Find<AudioSource>()!).Winded().FullyArmed().Geared();
    }
}
