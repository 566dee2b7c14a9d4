/*
 * Defines the fighters for the ring as templates, and lists their paths so that other code can
 * choose among them. Each template method decides only on body and clothes; Contender then gives
 * them all the same components, so a change there reaches every fighter. He comes out with a
 * hidden aura and a mind whose fight module is switched off, and both wait for other code to turn
 * them on. FightPlaces loads two of the templates by path for its show fight.
 */
using Content.Animators;
using Content.People;
using Content.Weapons;
using Engine.Particles.Emitters;

namespace Content.Places.RingHall.Fighters;

/// <summary>Those who climb into the ring: heavy and light, in trunks of all colours.</summary>
static class Contenders
{
    static readonly Color[] skins = Palette.Skins;
    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, grey = Palette.Steel, red = Hair.Red, blond = Hair.Blond;

    /// <summary>
    /// The base for the biggest bodies. Bus varies it using with, which makes a copy, so Anvil
    /// keeps these values.
    /// </summary>
    static readonly Physique giant = Physique.Hero with { Shoulders = 1.2f, Chest = 1.24f, Arms = 1.34f, Legs = 1.16f };

    /// <summary>
    /// Each name has to match the end of one Template path below, letter for letter. Whoever adds,
    /// renames or removes a fighter has to change both.
    /// </summary>
    static readonly string[] names = ["Anvil", "Torch", "Otto", "Bus", "Doc", "Mole", "Brick", "Lefty", "Spoon", "Rust"];

    /// <summary>
    /// Turns "Anvil" into "Contenders/Anvil". It reads names while the type is being initialised,
    /// so names has to stay above it; otherwise ConvertAll would be given null and throw.
    /// </summary>
    public static readonly string[] Paths = Array.ConvertAll(names, static name => "Contenders/" + name);

    /// <summary>
    /// The path is what ties this method to its users: FightPlaces passes the same string to
    /// Resources.Load, so changing it here alone would break the show fight.
    /// </summary>
    [Template("Contenders/Anvil")]
    static SceneObject Anvil() => Contender(new(giant, skins[3], 1.08f, Faces.Man(skins[3], black), Hair.Beard(black),
        Boxers.Trunks(Palette.Red, Palette.Gold), Boxers.Gloves(Palette.Red), Shoes.Boots(black)));

    [Template("Contenders/Torch")]
    static SceneObject Torch() => Contender(new(Physique.Man, skins[1], 1, Faces.Man(skins[1], red), Hair.Windswept(red),
        Boxers.Trunks(Palette.Orange, Palette.Yellow), Boxers.Gloves(Palette.Orange), Shoes.Boots(Palette.Red)));

    [Template("Contenders/Otto")]
    static SceneObject Otto() => Contender(new(Physique.Heavy, skins[0], 1.04f, Faces.Man(skins[0], grey), Hair.Beard(grey),
        Tops.TankTop(Palette.Blue), Boxers.Trunks(Palette.Blue, Palette.Chalk), Boxers.Gloves(Palette.Blue), Shoes.Boots(black)));

    [Template("Contenders/Bus")]
    static SceneObject Bus() => Contender(new(giant with { Waist = 1.2f, Belly = 0.03f }, skins[4], 1.05f, Faces.Man(skins[4], black),
        Hair.Cropped(black), Boxers.Trunks(Palette.Violet, Palette.Gold), Boxers.Gloves(Palette.Violet), Shoes.Boots(Palette.Chalk)));

    [Template("Contenders/Doc")]
    static SceneObject Doc() => Contender(new(Physique.Man with { Waist = 0.9f }, skins[2], 0.99f, Faces.Man(skins[2], grey),
        Hair.Short(grey), Hair.Beard(grey), Tops.TankTop(Palette.Chalk), Boxers.Trunks(Palette.Teal, Palette.Chalk),
        Boxers.Gloves(Palette.Teal), Shoes.Sneakers(Palette.Chalk, black)));

    [Template("Contenders/Mole")]
    static SceneObject Mole() => Contender(new(Physique.Hero, skins[0], 0.94f, Faces.Man(skins[0], brown), Hair.Cropped(brown),
        Extras.Beanie(Palette.Ink), Bottoms.Joggers(Palette.Slate, Palette.Yellow), Boxers.Gloves(Palette.Yellow), Shoes.Boots(black)));

    [Template("Contenders/Brick")]
    static SceneObject Brick() => Contender(new(Physique.Heavy with { Arms = 1.35f }, skins[1], 0.97f, Faces.Man(skins[1], red),
        Hair.Beard(red), Hair.Cropped(red), Boxers.Trunks(Palette.Brick, black), Boxers.Gloves(black), Shoes.Boots(Palette.Brick)));

    [Template("Contenders/Lefty")]
    static SceneObject Lefty() => Contender(new(Physique.Hero, skins[4], 1.02f, Faces.Man(skins[4], black), Hair.Curls(black),
        Boxers.Trunks(Palette.Yellow, black), Boxers.Gloves(Palette.Green), Shoes.Sneakers(Palette.Yellow, black)));

    [Template("Contenders/Spoon")]
    static SceneObject Spoon() => Contender(new(Physique.Heroine, skins[2], 0.98f, Faces.Woman(skins[2], black), Hair.Ponytail(black),
        Tops.TankTop(Palette.Rose), Boxers.Trunks(Palette.Rose, Palette.Chalk), Boxers.Gloves(Palette.Rose), Shoes.Boots(Palette.Chalk)));

    [Template("Contenders/Rust")]
    static SceneObject Rust() => Contender(new(Physique.Heroine with { Shoulders = 1, Arms = 1.05f }, skins[0], 1.01f,
        Faces.Woman(skins[0], blond, Palette.Blue), Hair.Bun(blond), Tops.TankTop(Palette.Pine),
        Boxers.Trunks(Palette.Pine, Palette.Gold), Boxers.Gloves(Palette.Red), Shoes.Boots(black)));

    /// <summary>
    /// Turns a look into a complete fighter. The steps depend on each other: the body is built and
    /// brought to life first, then come the components, and last the children.
    /// </summary>
    static SceneObject Contender(Figure look)
    {
        var fighter = look.Build("Contender").Alive(Tags.Enemy, Layers.Enemy, "Animators/Fighter").Acting();
        // The controller is not added in this method, so the calls in the line above must have put
        // it there; without it this line would throw.
        fighter.Find<AdvancedFightController>()!.canUseGrabDefinitions = true;
        // Made before the components because FighterParticles needs its particle system. The same
        // object is then hung below the fighter, so what gets switched on there is what is seen at
        // his feet.
        var aura = Aura();
        // With updatePosition off, the agent leaves the fighter's position to other code, so
        // changing its speed or acceleration need not change how he moves.
        fighter.AddAll(
            new NavigationAgent { acceleration = 8, angularSpeed = 300, radius = 0.35f, stoppingDistance = 0.4f, updatePosition = false },
            new Resetor(), new Guard(), new Padding { share = 0.55f }, new FighterParticles { Particles = aura.Find<ParticleSystem>() });
        // The mind sits in a child of its own. Its fight module starts disabled, so a fighter who
        // has just been loaded does not attack; whoever starts the fight has to enable it.
        fighter.Children.Add(
        [
            aura,
            new SceneObject("Mind")
            {
                Components = { new NavmeshWalker(), new BlockRotationManager(), new FighterFightAIModule { Enabled = false } },
            },
        ]);
        return fighter;
    }

    /// <summary>Rises around the feet, in the colour of his side.</summary>
    static SceneObject Aura() => new("Aura")
    {
        Active = false,
        Components =
        {
            new ParticleSystem
            {
                // At 40 a second and lives of 0.6 to 1.1 seconds, about 34 particles are alive on
                // average and 44 at most, so the limit of 60 is not reached. Raising the rate
                // above 54 could reach it. The fastest and longest-lived rise 0.9 * 1.1, about 1
                // m. They are white and fade out; the colour of a side is not set here.
                rate = 40, maxCount = 60, shape = new BoxShape { size = new(0.8f, 0.1f, 0.8f), axis = Vector3.UnitY },
                startLife = (0.6f, 1.1f), startSpeed = (0.4f, 0.9f), startSize = (0.05f, 0.12f),
                colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
        },
    };
}
