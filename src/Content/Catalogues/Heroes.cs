/*
 * Offers the models of the player's hero for Vexmoor, one for each entry of People.Heroes.All,
 * with the template's path made from the hero's name.
 */
namespace Content.Catalogues;

static class Heroes
{
    /// <summary>For the one edition that ships.</summary>
    [Asset("Settings/HeroSettings")]
    static HeroSettings Settings() => new()
    {
        heroSettings =
        [
            new()
            {
                heroType = GameTitle.Vexmoor,
                heroModelItems = Array.ConvertAll(People.Heroes.All, static hero =>
                    new HeroModelItem { sexType = hero.Sex, heroTemplatePath = $"Player/{hero.Name}" }),
            },
        ],
    };
}
