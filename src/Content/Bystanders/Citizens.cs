using App.Player.SkeletonEffect;
using App.Traffic;
using Content.People;
using Content.People.Remains;
using Content.Things;

namespace Content.Bystanders;

/// <summary>
/// Everybody who walks, drives and works in the city: one of its people with a mind of his own, as the pools hold them ready.
/// </summary>
static class Citizens
{
    static readonly string[] bags = ["RedBag", "BrownBag", "TealBag"];

    /// <summary>Each looks different from all others.</summary>
    public static IEnumerable<SceneObject> Civilians(int count) =>
        Enumerable.Range(0, count).Select(static i =>
        {
            var isGangster = i % 9 == 8;
            var person = Civilian(Townsfolk.Neighbour(i, isGangster), isGangster);
            person.FindBelow<PastimeAIModule>(includeInactive: true)!.wearsSkirts = !isGangster && Townsfolk.WearsSkirts(i);
            return person;
        });

    public static IEnumerable<SceneObject> Police(int count) =>
        Enumerable.Range(0, count).Select(i => Officer(i % 2 == 0 ? "Policeman" : "Policewoman", isArmed: i % 3 == 0));

    public static IEnumerable<SceneObject> Rescuers(int count) =>
        Enumerable.Range(0, count).Select(i => Rescuer(i % 2 == 0 ? "Paramedic01" : "Paramedic02"));

    /// <summary>Out already, in a small place where nobody comes and goes.</summary>
    public static SceneObject PasserBy(string look)
    {
        var person = Civilian(Figure(look), gangster: false);
        person.FindBelow<PastimeAIModule>(includeInactive: true)!.Enabled = true;
        return person;
    }

    /// <summary>The same number is the same man.</summary>
    public static SceneObject Gangster(int number) => Civilian(Townsfolk.Neighbour(number, gangster: true), gangster: true);

    /// <summary>
    /// Somebody in particular, who stays where he is until he has something to do. He survives a blow that was meant for another.
    /// </summary>
    public static SceneObject Neighbour(SceneObject figure) => Civilian(figure, gangster: false).Bearing(500);

    [Template("Citizens/Civilian")]
    static SceneObject AnyCivilian() => Civilian(Figure("Man01"), gangster: false);

    [Template("Citizens/Gangster")]
    static SceneObject AnyGangster() => Civilian(Figure("Man06"), gangster: true);

    [Template("Citizens/Officer")]
    static SceneObject AnyOfficer() => Officer("Policeman", isArmed: true);

    [Template("Citizens/Rescuer")]
    static SceneObject AnyRescuer() => Rescuer("Paramedic01");

    static SceneObject Figure(string look) => Resources.Load<SceneObject>("People/" + look)!.Copy();

    static SceneObject Civilian(SceneObject figure, bool gangster)
    {
        var person = Thinking(figure, gangster ? [GunType.Pistol, GunType.Revolver, GunType.Qk47] : [],
            new() { civil = !gangster, temperament = AITemperament.Brave, noLoot = !gangster },
            gangster ? FightAILevel.Gangster : FightAILevel.Lame,
            Leisured(figure.Name, gangster), new AggressionTracker { Ganster = gangster });
        // No match for a hero, however angry.
        person.Find<AdvancedFightController>()!.damageMultiplier = 0.13f;
        foreach (var gun in person.FindAllBelow<WeaponLauncher>(includeInactive: true))
            (gun.Missile, gun.Spread, gun.FireRate) = (Resources.Load<SceneObject>("Weapons/HastyShot"), 2, MathF.Max(gun.FireRate, 0.3f));
        return person.Bearing(gangster ? 160 : 60);
    }

    /// <summary>
    /// Some are out for a run. Of the others every second woman has a bag, and every second of all a camera for the hero.
    /// </summary>
    /// <param name="look">The name of a figure. Most end with a number, which decides.</param>
    static PastimeAIModule Leisured(string look, bool gangster)
    {
        var (isAthletic, number) = (look is "Man06" or "Woman03" || look.StartsWith("Runner", StringComparison.Ordinal), look[^1] - '0');
        return new()
        {
            jogChance = isAthletic ? 0.75f : 0, admiration = gangster || number % 2 == 0 ? null : Occupations.Photograph,
            luggage = gangster || isAthletic || number % 2 == 1 || !look.StartsWith("Woman", StringComparison.Ordinal) ? null
                : Resources.Load<SceneObject>("Belongings/" + bags[number / 2 % bags.Length])!.Find<Held>(),
        };
    }

    /// <summary>Wants to throw people to the ground and arrest them, not to hurt them. Most carry no gun.</summary>
    static SceneObject Officer(string look, bool isArmed)
    {
        var officer = Thinking(Figure(look), isArmed ? [GunType.Pistol] : [], new() { temperament = AITemperament.Policeman },
            FightAILevel.Gangster, new PastimeAIModule { lookChance = 0.5f, restChance = 0 }, new AggressionTracker { IgnoreShots = true },
            new PoliceAIModule());
        var fists = officer.Find<AdvancedFightController>()!;
        (fists.canUseGrabDefinitions, fists.damageMultiplier) = (true, 0.15f);
        officer.FindBelow<FightAIModule>(includeInactive: true)!.headStart = 5;
        officer.FindBelow<ShotAIModule>(includeInactive: true)!.shotInterval = 1.5f;
        foreach (var pistol in officer.FindAllBelow<WeaponLauncher>(includeInactive: true))
            (pistol.Missile, pistol.Spread) = (Resources.Load<SceneObject>("Weapons/WarningShot")!, 3.5f);
        return officer.Bearing(140);
    }

    static SceneObject Rescuer(string look) => Thinking(Figure(look), [], new() { temperament = AITemperament.Fearful, noLoot = true },
        FightAILevel.Lame, new PastimeAIModule(), new AggressionTracker(), new RescuerAIModule()).Bearing(60);

    /// <summary>One combo of the hero's fists or three pistol shots are worth sixty.</summary>
    static SceneObject Bearing(this SceneObject person, float health)
    {
        person.Find<Health>()!.maxHealth = health;
        return person;
    }

    /// <summary>Against the common walk: some are in a hurry, and one has retired.</summary>
    static float PaceOf(string look) => look switch
    {
        "Man05" or "Woman05" => 0.8f,
        "Man02" or "Woman03" => 1.12f,
        "Policeman" or "Policewoman" => 1,
        // Out of the letters of the name: the same person always has the same pace.
        _ => 0.88f + look.Sum(static letter => letter) * 7 % 10 * 0.025f,
    };


    /// <param name="duties">What else this person can do.</param>
    static SceneObject Thinking(SceneObject figure, GunType[] guns, AITransitions choice, FightAILevel fists, FreeWalkAIModule pastime,
        AggressionTracker memory, params Component[] duties)
    {
        var person = figure.Acting(guns);
        var yells = person.Find<Throat>()!.yells;
        var voice = person.Find<AudioSource>()!;
        person.Find<CharacterControl>()!.m_AnimSpeedMultiplier = PaceOf(figure.Name);
        choice.yellClips = yells;
        // Neighbours in the way are not struck.
        person.FindBelow<AttackZone>()!.targetTags = [Tags.Player];
        person.Find<ShotController>()!.targetTags = [Tags.Player];
        var legs = new NavigationAgent
        {
            acceleration = 8, angularSpeed = 300, radius = 0.35f, stoppingDistance = 0.4f, updatePosition = false
        };
        GroundKinds.Respect(legs);
        foreach (var component in (Component[])
            [
                legs, new Resetor(), new DestroyGameObject { human = true }, Limbs.All(),
                new Glance { distance = 6, awe = 30 }, new Drowning(), Silhouettes.OfBody(person),
            ])
            person.Components.Add(component);
        person.Flammable(voice).LeavingBones();
        person.Children.Add(Mind(choice, memory, yells.clips, fists, [pastime, .. duties]));
        return person;
    }

    /// <summary>The choice switches on one thing at a time.</summary>
    static SceneObject Mind(AITransitions choice, AggressionTracker memory, AudioClip[] screams, FightAILevel fists, Component[] duties)
    {
        var mind = new SceneObject("Mind")
        {
            Components =
            {
                new AudioSource { spatialBlend = 1, minDistance = 3, maxDistance = 50 }, memory, new NavmeshWalker(),
                new AIScanner { zones = Resources.Load<AIScannerZonesAsset>("Settings/Sight"), maxAngle = 60, Enabled = false },
                choice, new BlockRotationManager(),
            },
        };
        foreach (var module in (Component[])
            [
                .. duties, new FleeAIModule { clip = screams }, new BurningAIModule(), new FightAIModule { fightAILevel = fists },
                new ShotAIModule(), new StreetVehicleAIModule(), new TaxiStopperAIModule(),
            ])
        {
            module.Enabled = false;
            mind.Components.Add(module);
        }
        return mind;
    }
}
