/*
 * Lets the player try out powers on a crowd that is replaced as a whole. Build copies the power
 * buttons and adds this component to them, with the hero and the templates of the guests. A press
 * of the key brings both new powers and new guests; otherwise OnFrame counts who is still up, and
 * calls Invite alone when too few have been left for long enough.
 */
namespace Content.Yard.Range;

/// <summary>Puts the next three powers on the hero's buttons, and new people and cars before him. His energy comes back at once.</summary>
sealed class PowerTrial : Component
{
    const Key Change = Key.Y;
    const float Recovery = 0.6f;

    /// <summary>Fewer people than this are no crowd; seconds after which others come.</summary>
    const int Few = 4;
    const float Pause = 5;

    public SceneObject hero = null!;
    public SceneObject[] crowd = [];

    readonly List<SceneObject> guests = [];
    AbilityPicture[] signs = [];
    AbilityManager powers = null!;
    float alone;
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
        // ChangePowers goes through signs, so they have to be collected first.
        signs = [.. FindAllBelow<AbilityPicture>()];
        ChangePowers();
        Invite();
    }

    protected override void OnFrame()
    {
        if (Input.Pressed(Change))
        {
            ChangePowers();
            Invite();
            return;
        }
        // The wait starts from zero again whenever enough guests are up.
        alone = guests.Count(IsUp) < Few ? alone + Time.Delta : 0;
        if (alone > Pause)
            Invite();
    }

    void ChangePowers()
    {
        var all = SettingsManager.AbilitySettings.Items.Where(static power => power.icon is not null && !power.isPassive).ToArray();
        powers.ClearAllAbilities();
        // next runs on from call to call: with 3 buttons and 10 powers, the fourth call gives
        // powers 9, 0 and 1.
        for (var button = 0; button < signs.Length; button++, next++)
        {
            var power = all[next % all.Length];
            powers.SetAbility(power.id, button);
            signs[button].Show(power.icon);
        }
    }

    /// <summary>Behind the counter, from close to it to far away.</summary>
    void Invite()
    {
        alone = 0;
        foreach (var guest in guests)
            guest.Destroy();
        guests.Clear();
        // Guest i stands 5 + 1.1 * i away, from 5 to 16, at angles that jump about between -50 and
        // 49 degrees: -50, -3, 44, -9 and so on. This keeps them from standing in one line.
        for (var i = 0; i < crowd.Length; i++)
            guests.Add(crowd[i].Instantiate(
                RangeScenery.Stand + Vector3.Transform(new(0, 0.1f, -5 - i * 1.1f), Maths.Euler(0, i * 47 % 100 - 50)),
                Maths.Euler(0, i * 60)));
    }

    /// <summary>
    /// A destroyed guest stays in the list until the next Invite, so existence is asked first. One
    /// without Health does not count.
    /// </summary>
    static bool IsUp(SceneObject guest) =>
        guest.Exists() && guest.ActiveInHierarchy && guest.Find<Health>().OrNull() is { } health && !health.Dead();
}
