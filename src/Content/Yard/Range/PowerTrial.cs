namespace Content.Yard.Range;

/// <summary>Puts the next three powers on the hero's buttons, and new people and cars before him. His energy comes back at once.</summary>
sealed class PowerTrial : Component
{
    const Key Change = Key.Y;
    const float Recovery = 0.6f;

    static readonly Vector3 place = new(0, 0.1f, -43);

    public SceneObject hero = null!;
    public SceneObject[] crowd = [];

    readonly List<SceneObject> guests = [];
    AbilityPicture[] signs = [];
    AbilityManager powers = null!;
    int next;

    public static SceneObject Build(SceneObject hero)
    {
        var keys = Resources.Load<SceneObject>("Hud/PowerKeys")!.Copy();
        SceneObject[] crowd =
        [
            .. Enumerable.Range(0, 9).Select(static _ => Resources.Load<SceneObject>("Yard/Sparring")!),
            Resources.Load<SceneObject>("Vehicles/hatchback")!, Resources.Load<SceneObject>("Vehicles/taxi")!,
        ];
        return keys.With(new PowerTrial { hero = hero, crowd = crowd });
    }

    protected override void OnFirstFrame()
    {
        powers = hero.Find<AbilityManager>()!;
        hero.Find<EnergyScript>()!.recoverySpeed = Recovery;
        signs = [.. FindAllBelow<AbilityPicture>()];
        Bring();
    }

    protected override void OnFrame()
    {
        if (Input.Pressed(Change))
            Bring();
    }

    void Bring()
    {
        var all = SettingsManager.AbilitySettings.Items.Where(static power => power.icon is not null && !power.isPassive).ToArray();
        powers.ClearAllAbilities();
        for (var button = 0; button < signs.Length; button++, next++)
        {
            var power = all[next % all.Length];
            powers.SetAbility(power.id, button);
            signs[button].Show(power.icon);
        }
        foreach (var guest in guests)
            guest.Destroy();
        guests.Clear();
        for (var i = 0; i < crowd.Length; i++)
            guests.Add(crowd[i].Instantiate(place + Vector3.Transform(new(0, 0, 2 + i * 0.9f), Maths.Euler(0, i * 137)),
                Maths.Euler(0, i * 60)));
    }
}
