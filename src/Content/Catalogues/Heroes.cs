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
                heroModelItems = Array.ConvertAll(People.Heroes.Paths, static path =>
                    new HeroModelItem { sexType = path is "Player/Heroine" or "Player/Heron" ? SexType.Woman : SexType.Man,
                        heroTemplatePath = path }),
            },
        ],
    };
}
