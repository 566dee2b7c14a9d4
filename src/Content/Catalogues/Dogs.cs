namespace Content.Catalogues;

static class Dogs
{
    /// <summary>Scenes with dogs bring it along.</summary>
    [Asset("Settings/DogSettings")]
    static DogSettings Catalogue() => new()
    {
        dogs =
        [
            new() { id = "shepherd", breedID = 28000 },
            new() { id = "bulldog", breedID = 28001, price = 4000, minHealth = 200, maxHealth = 1600, runSpeed = 5 },
            new() { id = "husky", breedID = 28002, price = 7000, runSpeed = 8, maxDamage = 140 },
        ],
        defaultDogID = "shepherd",
        expPerKill = 20,
        expTable = [0, 100, 250, 500, 900, 1500, 2300, 3500, 5000, 7000],
    };
}
