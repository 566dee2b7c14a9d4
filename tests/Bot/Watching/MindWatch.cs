namespace Bots;

/// <summary>Everybody who is up and about does one thing at a time: two would give his legs orders
/// by turns, and with none he is a puppet.</summary>
sealed class MindWatch(Findings findings)
{
    /// <summary>Seconds: somebody who has just got up hesitates, and ice holds people for four.</summary>
    const float Allowed = 5;

    readonly Lasting lasting = new();

    public void Forget() => lasting.Forget();

    public void Look(List<SceneObject> people)
    {
        foreach (var person in people)
        {
            if (!person.FindBelow<AITransitions>().Exists())
                continue;
            var isUp = !person.Parent.Exists() && !person.Find<Health>()!.Dead() && !person.Find<RagdollHelper>()!.Ragdolled
                && !person.FindAll<AbstractVehicleDriver>().Exists(static driver => driver.Running())
                // Whoever crawls or has no air can do nothing else.
                && person.Find<CrawlController>().OrNull()?.Running() != true
                && person.Find<PlayerAnimatorHandler>().OrNull() is not { Choke: > 0 };
            var count = person.FindAllBelow<AbstractAIScript>().Count(static module => module.IsActiveAndEnabled
                && module is FreeWalkAIModule or FleeAIModule or BurningAIModule or FightAIModule or ShotAIModule
                    or CrewAIModule or PostAIModule
                    or StreetVehicleAIModule or TaxiStopperAIModule);
            // A taxi's customer goes where he is called.
            var isCalled = person.FindBelow<NavmeshWalker>().OrNull()?.State == NavmeshWalkerState.FollowTarget;
            Note(person, "does nothing at all", isUp && count == 0 && !isCalled);
            Note(person, "does two things at once", isUp && count > 1);
        }
    }

    void Note(SceneObject person, string fault, bool isSo)
    {
        if (lasting.IsTooLong(person, fault, isSo, Allowed))
            findings.Add(fault, $"{Account.Of(person)}, {Account.Doing(person)}");
    }
}
