namespace Content.Catalogues;

static class Heroes
{
    /// <summary>One hero for the one edition that ships.</summary>
    [Asset("Settings/HeroSettings")]
    static HeroSettings Settings() => new()
    {
        heroSettings =
        [
            new() { heroType = GameTitle.Vexmoor, heroModelItems = [new() { sexType = SexType.Man, heroTemplatePath = "Player/Hero" }] },
        ],
    };
}
