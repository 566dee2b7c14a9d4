using Content.Bystanders;
using static Content.Things.Placing;

namespace Content.Traffic;

/// <summary>Between the warehouses some of Crane's men think that nobody else has any business there.</summary>
static class CraneStreet
{
    /// <summary>Metres from which they would rather be alone: whoever keeps to the other pavement gets by.</summary>
    const float TooNear = 8;

    public static SceneObject Build()
    {
        SceneObject[] men = [Man(2).At(-0.9f, 0, 0, 285), Man(5).At(0.8f, 0, 0.4f, 250)];
        return new SceneObject("Turf") { Components = { new Turf { men = men } }, Children = { men } }.At(957, 0.15f, 442);
    }

    static SceneObject Man(int number)
    {
        var man = Citizens.Gangster(number);
        man.FindBelow<AITransitions>()!.Object.With(new AttackNearbyPlayer { MinAttackDistance = TooNear })
            .With(new GuardAIModule { Enabled = false });
        man.Active = false;
        return man;
    }
}
