/*
 * Plays each ability from the skill settings at one crossing and films it. Quiet first stops the
 * spawners and the crime manager for the whole run. Show then sets up hero, crowd and ability,
 * holds the key, films, and clears everything away, so that one power leaves as little as possible
 * for the next.
 */
using App;
using App.Core;
using App.Player;
using App.Powers;
using App.RPG.Skills;
using App.Spawn;
using App.Util;
using Content.City.Plan;

namespace Views.Combat;

/// <summary>
/// Each power of the hero in a crossing full of people, as the player sees it: a row of eight pictures from the press of the button
/// on. POWERS=tornado,stone plays only those.
/// </summary>
public sealed class PowersView : View
{
    /// <summary>Metres from which wide and narrow powers are seen best.</summary>
    const float Far = 21, Close = 11;

    /// <summary>
    /// The crossing nearest to this point, looked up once for all powers.
    /// </summary>
    static readonly Crossing crossing = CityLayout.Crossings.MinBy(one => Vector3.Distance(one.Position, new(661, 0, 730)))!;

    /// <summary>
    /// Unset or empty gives no entries, which lets all powers through. Spaces are kept, so
    /// "tornado, stone" would find only the first.
    /// </summary>
    static readonly string[] wanted =
        (Environment.GetEnvironmentVariable("POWERS") ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(Quiet),
        .. SettingsManager.SkillSettings.Items.Where(skill => skill.isAbility && (wanted.Length == 0 || wanted.Contains(skill.abilityID)))
            .Select(static skill => (Step)(stage => Show(stage, skill))),
    ];

    static void Quiet()
    {
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = false;
        World.Find<CrimeManager>()!.Enabled = false;
    }

    static void Show(Stage stage, SkillSettingsItem skill)
    {
        var power = SettingsManager.AbilitySettings[skill.abilityID]!;
        var hero = ServiceLocator.GetPlayerModel();
        // A radius above 10 moves the hero back to 21 m; up to 10 he stands at 11 m.
        Put(crossing.Position + new Vector3(4, 0.2f, power.radius > 10 ? -Far : -Close))(stage);
        (World.Find<CameraRigController>()!.Yaw, World.Find<CameraRigController>()!.Pitch) = (0, 9);
        hero.Health!.ResetHealth(1);
        hero.EnergyScript!.Init();
        // Powers without an aim work around the hero.
        var crowd = Crowd(power.useTargetPosition ? crossing.Position : hero.HeroObject!.Transform.Position + new Vector3(0, 0, 5));
        hero.Agent!.AbilityManager!.SetAbility(power.id, 0);
        stage.Play(0.8f);
        stage.Hands.Hold(Key.Digit1);
        stage.Play(0.1f);
        // A power with isButtonPress keeps the key down through the film and is released after it;
        // the others get a short tap.
        if (!power.isButtonPress)
            stage.Hands.Release(Key.Digit1);
        // The gap follows the duration within limits: 6 s gives 0.5, 2 s is raised to 0.35 and 12
        // s cut to 0.9.
        stage.TakeFilm(power.id, frames: 8, Math.Clamp(power.duration / 12, 0.35f, 0.9f));
        stage.Hands.Release(Key.Digit1);
        hero.Agent.AbilityManager.ClearAllAbilities();
        foreach (var one in crowd)
            one.Destroy();
        stage.Play(0.1f);
    }

    static List<SceneObject> Crowd(Vector3 middle)
    {
        var crowd = new List<SceneObject>();
        // The distances go round in fours, 2.5, 4.1, 5.7 and 7.3 m, while the angle moves on by
        // 137 degrees, so nobody stands on another.
        for (var i = 0; i < 14; i++)
            crowd.Add(Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(
                middle + Vector3.Transform(new(0, 0.1f, 2.5f + i % 4 * 1.6f), Maths.Euler(0, i * 137)), Maths.Euler(0, i * 77)));
        // The cars join the same list, so Show removes them along with the people.
        foreach (var (x, z, car) in new[] { (-6f, 3f, "saloon"), (5.5f, -1f, "taxi"), (2f, 8f, "hatchback") })
            crowd.Add(Resources.Load<SceneObject>($"Vehicles/{car}")!.Instantiate(middle + new Vector3(x, 0.2f, z),
                Maths.Euler(0, x * 20)));
        return crowd;
    }
}
