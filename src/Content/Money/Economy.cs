namespace Content.Money;

/// <summary>
/// Everything that brings money and everything that it buys, in coins. Somebody who knows his way should earn 200 a minute with
/// errands, 300 with bosses, 80 to 150 with jobs, fights and tracks, and less than 50 with anything else. So a pistol is his after ten
/// minutes, a flat after an hour and a half, the villa on the hill after six hours, and all there is after about thirty.
/// </summary>
public static class Economy
{
    /// <summary>A minute, for somebody who does a little of everything.</summary>
    public const int UsualPace = 150;

    /// <summary>What an errand pays in the end, and a stunt track at its finish.</summary>
    static readonly Dictionary<string, int> rewards = new()
    {
        ["runawayPages"] = 400, ["darkLighthouse"] = 450, ["insurance"] = 600, ["vanWithoutNumber"] = 400, ["bookkeeper"] = 450,
        ["belowTheTide"] = 1500, ["frontPage"] = 450, ["thickSkin"] = 450, ["umbrella"] = 900, ["ironTide"] = 450, ["vault"] = 450,
        ["theBayRemembers"] = 1500,
        ["againstTheClock"] = 700, ["spareParts"] = 700, ["hotSoup"] = 500, ["windfall"] = 600, ["lostProperty"] = 700, ["rosasRent"] = 800,
        ["First Flight"] = 130, ["Comet Tail"] = 135, ["Giant Steps"] = 140, ["Needle's Eye"] = 200,
    };

    public const int
        Boss = 2500,
        PoliceCall = 105,
        HackedMachine = 40,
        DeathOrArrest = 300,
        Video = 300;

    /// <summary>For each metre that a taxi, a bus or an ambulance carries somebody, and for each to a fire.</summary>
    public const float Fare = 0.2f, FireCall = 0.16f;

    /// <summary>Four dumpsters, and their load to the landfill.</summary>
    public const int RubbishRound = 500;

    /// <summary>Won in the ring, less a fee of 50, 100 and 200.</summary>
    public const int EasyFight = 130, FairFight = 350, HardFight = 650;

    /// <summary>What so many of a hundred gunmen leave behind.</summary>
    public const int GunmenWithMoney = 40, LeastOnGunman = 10, MostOnGunman = 50;

    /// <summary>What lies about: in the street, on roofs, and where hardly anybody looks.</summary>
    public const int StreetFind = 15, RoofFind = 40, SecretFind = 50;

    /// <summary>What a box holds, if it holds money: so much that it never brings back its price.</summary>
    static readonly Dictionary<string, (int Least, int Most)> boxes = new()
    {
        ["pocketMoney"] = (40, 65), ["handfulOfCash"] = (50, 200), ["stackOfCash"] = (200, 600), ["caseOfCash"] = (1000, 2000),
        ["fortune"] = (4000, 8000),
    };

    /// <summary>For a song, by its stars; fast ones pay up to twice as much.</summary>
    public static readonly int[] Dance = [8, 20, 40];

    /// <summary>The salon's tips on each of its levels, for one star to five, and what is paid at the end.</summary>
    public static readonly int[][] Tips = [[0, 1, 3, 5, 8], [0, 1, 3, 6, 9], [0, 2, 4, 7, 10], [0, 2, 4, 7, 11]];

    public const int SalonCompleted = 110;

    /// <summary>In the fight club.</summary>
    public static readonly int[] Bets = [50, 100, 200];

    /// <summary>What shops ask for. A home's rooms cost a part of it each.</summary>
    static readonly Dictionary<string, int> prices = new()
    {
        // Weapons, and what protects from them.
        ["pistol"] = 500, ["revolver"] = 900, ["shotgun"] = 1800, ["cq16"] = 2600, ["qk47"] = 3400, ["carbine"] = 4200,
        ["flamethrower"] = 7500, ["rpg"] = 9500, ["minigun"] = 12000,
        ["knives"] = 350, ["chainsaw"] = 1500, ["katanas"] = 2400,
        ["grenade"] = 200, ["molotov"] = 240, ["stickyRocket"] = 450, ["armour"] = 800,

        // To get about.
        ["skateboard"] = 200, ["longboard"] = 550, ["trickboard"] = 900, ["propellerPlane"] = 20000,

        // Homes, and what stands in them.
        ["parkFlat"] = 8000, ["harbourLoft"] = 20000, ["hillVilla"] = 30000, ["seaVilla"] = 90000,
        ["bed"] = 600, ["wardrobe"] = 400, ["kitchenChair"] = 80, ["couch"] = 500, ["kitchen"] = 900, ["television"] = 700,
        ["bookcase"] = 350, ["grandBed"] = 2400, ["cornerCouch"] = 1800, ["kitchenIsland"] = 1500, ["aquarium"] = 1200, ["piano"] = 4000,
        ["billiards"] = 2500, ["arcade"] = 900, ["telescope"] = 600,

        // To wear.
        ["cap"] = 45, ["blueCap"] = 45, ["beanie"] = 60, ["redBeanie"] = 60, ["strawHat"] = 110, ["fedora"] = 260, ["topHat"] = 900,
        ["goldenTopHat"] = 2600,
        ["sunglasses"] = 80, ["redSunglasses"] = 80, ["roundGlasses"] = 160, ["pinkGlasses"] = 160, ["goggles"] = 320,
        ["seaGoggles"] = 320, ["starGlasses"] = 750, ["violetStarGlasses"] = 750,
        ["nightMask"] = 0, ["redMask"] = 60, ["bandana"] = 90, ["blackBandana"] = 90, ["foxMask"] = 1500, ["snowFoxMask"] = 1500,
        ["robotMask"] = 2200, ["goldenRobotMask"] = 4000,

        // Friends, music, and luck.
        ["shepherd"] = 0, ["bulldog"] = 4000, ["husky"] = 7000,
        ["Sugar Comet"] = 0, ["Slow Orbit"] = 150, ["Lantern Street"] = 250, ["Midnight Brass"] = 400, ["Glass Elevator"] = 600,
        ["Red Shift"] = 800, ["Concrete Acrobats"] = 1200,
        ["commonBox"] = 500, ["rareBox"] = 1500, ["epicBox"] = 5000, ["legendaryBox"] = 15000,
    };

    /// <summary>What the rounds for a weapon cost, and how many they are. A flamethrower's are full tanks.</summary>
    static readonly Dictionary<string, (int Rounds, int Price)> rounds = new()
    {
        ["pistol"] = (48, 60), ["revolver"] = (30, 90), ["shotgun"] = (32, 120), ["cq16"] = (90, 140), ["qk47"] = (90, 160),
        ["carbine"] = (72, 180), ["flamethrower"] = (1, 120), ["rpg"] = (5, 600), ["minigun"] = (400, 450),
    };

    public static IReadOnlyDictionary<string, int> Prices => prices;

    /// <param name="good">By its name in its catalogue; boxes by their rarity and "Box".</param>
    public static int PriceOf(string good) => prices[good];

    /// <summary>None for blades.</summary>
    public static (int Rounds, int Price) RoundsFor(string weapon) => rounds.GetValueOrDefault(weapon);

    public static (int Least, int Most) InBox(string loot) => boxes[loot];

    /// <summary>It comes with its furniture.</summary>
    public static int PriceOfRoom(string house) => PriceOf(house) / 10;

    public static int RewardOf(string task) => rewards[task];
}
