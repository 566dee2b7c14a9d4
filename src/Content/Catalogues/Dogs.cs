using Content.Money;

namespace Content.Catalogues;

static class Dogs
{
    /// <summary>Scenes with dogs bring it along.</summary>
    [Asset("Settings/DogSettings")]
    // One combo of the hero's fists is worth sixty: a dog helps him, and leaves him two thirds of a fight. With ten a bite, the first one
    // kills officers who only come to arrest somebody, and each death is worth another star.
    static DogSettings Catalogue() => new()
    {
        dogs =
        [
            new()
            {
                id = "shepherd", breedID = 28000, prefab = Template("Shepherd"), minScale = 0.9f, maxScale = 1.15f,
                walkSpeed = 4.2f, runSpeed = 9, attackRange = 1.5f,
                minHealth = 260, maxHealth = 1400, minDamage = 5, maxDamage = 24,
            },
            new()
            {
                id = "bulldog", breedID = 28001, prefab = Template("Bulldog"), price = Economy.PriceOf("bulldog"),
                minScale = 0.95f, maxScale = 1.25f,
                minHealth = 380, maxHealth = 2200, walkSpeed = 3.6f, runSpeed = 7.8f, attackRange = 1.4f, minDamage = 10, maxDamage = 40,
            },
            new()
            {
                id = "husky", breedID = 28002, prefab = Template("Husky"), price = Economy.PriceOf("husky"),
                minScale = 0.95f, maxScale = 1.2f,
                minHealth = 260, maxHealth = 1700, walkSpeed = 5, runSpeed = 12, attackRange = 1.6f, minDamage = 8, maxDamage = 34,
            },
        ],
        defaultDogID = "shepherd",
        expPerKill = 20,
        expTable = [0, 100, 250, 500, 900, 1500, 2300, 3500, 5000, 7000],
    };

    /// <summary>Scenes load this catalogue in the background, so that the dog's movements are ready when it first comes.</summary>
    static SceneObject Template(string breed)
    {
        var dog = Resources.Load<SceneObject>("Dogs/" + breed)!;
        dog.Find<Animator>()!.Prepare();
        return dog;
    }
}
