using App.Powers;
using Game.Tests.Combat;

namespace Game.Tests.Powers;

/// <summary>The hero with his powers, and people and cars around him on a bare floor.</summary>
public abstract class PowerTest : CombatTest
{
    protected PowerTest()
    {
        InputMap.Buttons["PrimaryAbility"] = [Key.Digit1];
        InputMap.Buttons["SecondaryAbility"] = [Key.Digit2];
        Resources.Load<SceneObject>("Hud/PowerKeys")!.Instantiate();
        // A little above the bare floor, on which nobody who falls is hurt.
        Block(new(0, -0.48f, 0), new(400, 0.5f, 400), Layers.Ground);
        Eye.Transform.SetPose(new(0, 2, -4), Quaternion.Identity);
    }

    protected static AbilityManager PowersOf(SceneObject hero) => hero.Find<AbilityManager>()!;

    /// <summary>With this power on the first button.</summary>
    protected static SceneObject MeetWith(string power)
    {
        var hero = Meet();
        PowersOf(hero).ClearAllAbilities();
        PowersOf(hero).SetAbility(power, 0);
        Run(0.2f);
        return hero;
    }

    protected static SceneObject Car(Vector3 at) => Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(at, Quaternion.Identity);

    protected static float HeightOf(SceneObject person) => person.Find<App.Player.RagdollHelper>()!.Whereabouts.Y;
}
