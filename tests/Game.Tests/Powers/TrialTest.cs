using App.Effects;
using App.Powers;

namespace Game.Tests.Powers;

/// <summary>The hero with one power on a button, and somebody who has done nothing to him.</summary>
public abstract class TrialTest : PowerTest
{
    protected TrialTest()
    {
        World.Place(new SceneObject("Stone") { Components =
            { new TurnToStoneManager { turnToStonePreffabEffect = Resources.Load<SceneObject>("Powers/Petrifaction") } } });
        Hero = Meet();
        Powers.ClearAllAbilities();
        Run(0.1f);
    }

    protected SceneObject Hero { get; }

    /// <summary>He lies there and doesn't get up again.</summary>
    protected static void Fell(SceneObject victim)
    {
        Of<RagdollHelper>(victim).Ragdolled = true;
        Of<RagdollInteractor>(victim).standUpBlocked = true;
        Run(1);
    }

    protected AbilityManager Powers => Of<AbilityManager>(Hero);

    protected Ability Learn(string id)
    {
        Powers.SetAbility(id, 0);
        return Powers.Primary!;
    }

    /// <summary>From now on it works at this place.</summary>
    protected Ability Use(string id, Vector3 at)
    {
        var power = Learn(id);
        power.Activate(at);
        Assert.True(power.IsRunning);
        return power;
    }
}
