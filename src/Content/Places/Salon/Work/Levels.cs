/*
 * Lists the four levels of the game, with what each demands and how busy it gets. All puts them
 * together with Every, which turns numbers into spawn settings, and Choice, which wraps the wishes
 * by star. Business hands the list to the level provider.
 */
using App.Minigames.HairDressing;

namespace Content.Places.Salon.Work;

/// <summary>What the player has to bring in, and how many people want something at once.</summary>
static class Levels
{
    /// <summary>
    /// Builds a new list at each call, so changes to one don't reach another. The demands rise from
    /// level to level; keep the IDs in step with the order.
    /// </summary>
    public static List<LevelSettings> All() =>
    [
        new()
        {
            levelID = 1, requiredCosts = 100, requiredExperience = 40, numberOfCustomersSuddenlyInSaloon = 1,
            customersSpawnSettings = Every(3),
            customerRequirementSettings = Choice([new(5, 1), new(4, 2), new(3, 2), new(2, 1, isAdd: true)]),
        },
        new()
        {
            levelID = 2, requiredCosts = 400, requiredExperience = 70, numberOfCustomersSuddenlyInSaloon = 2,
            customersSpawnSettings = Every(12, 18),
            customerRequirementSettings = Choice([new(5, 1), new(4, 3), new(3, 3), new(2, 1, isAdd: true), new(1, 1)]),
        },
        new()
        {
            levelID = 3, requiredCosts = 1000, requiredExperience = 100, numberOfCustomersSuddenlyInSaloon = 3,
            customersSpawnSettings = Every(10, 14, 20),
            customerRequirementSettings = Choice([new(5, 1), new(4, 4), new(3, 4), new(2, 1, isAdd: true), new(1, 1)]),
        },
        new()
        {
            levelID = 4, requiredCosts = 1800, requiredExperience = 120, numberOfCustomersSuddenlyInSaloon = 5,
            customersSpawnSettings = Every(5, 8, 11),
            customerRequirementSettings = Choice([new(5, 1), new(4, 5), new(3, 4), new(2, 2, isAdd: true), new(1, 1)]),
        },
    ];

    /// <summary>
    /// One entry for each number, in the order given: Every(12, 18) makes two, with 12 and 18.
    /// </summary>
    static List<CustomerSpawnSettings> Every(params float[] seconds) =>
        [.. seconds.Select(static pause => new CustomerSpawnSettings { spawnAfterStartLevel = pause })];

    /// <summary>
    /// The count of 6 is shared by all levels; only the list differs.
    /// </summary>
    static CustomerRequirementSettings Choice(List<RequirementByStar> byStar) =>
        new() { activatedItemsCount = 6, requirementPerStars = byStar };
}
