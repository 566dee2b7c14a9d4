/*
 * Strikes everybody the game depends on with each misfortune in turn and checks that the game
 * recovers. For each misfortune the residents are hit first; while they recover, Meet plays a
 * quest step of every listed kind and Fetch plays a job with each passenger vehicle, both hitting
 * the person concerned. Only then are the residents given what is left of their minute. Meet and
 * Fetch answer null or a short text of what went wrong, and all texts are asserted together at the
 * end. Play acts for the player while time passes, whereas Wait and WaitFor only let it pass and
 * close views that pause the game.
 */
using App.Dogs;
using App.Player;
using Bots;

namespace Game.Tests.Meetings;

/// <summary>Whom the game can't do without, and what can happen to him.</summary>
public sealed class IndispensableTests : GameTest
{
    /// <summary>Seconds within which a misfortune is over, and a step can be done after one.</summary>
    const float Patience = 60, Moment = 0.25f;

    /// <summary>
    /// None is left out, as Befall does nothing for it.
    /// </summary>
    static readonly Misfortune[] misfortunes = [Misfortune.LeftBehind, Misfortune.Thrown, Misfortune.Swallowed, Misfortune.Killed];

    /// <summary>Steps that are about somebody. A new kind needs one line.</summary>
    static readonly (Type Step, Func<GameplayObjective, ObjectiveData, SceneObject?> About)[] steps =
    [
        (typeof(ObjectiveDeliverTo), static (_, shared) => shared.NPC.OrNull()?.Object),
        (typeof(ObjectivePickupPassenger), static (_, shared) => shared.NPC.OrNull()?.Object),
        (typeof(ObjectiveDropOffPassenger), static (_, shared) => shared.NPC.OrNull()?.Object),
        (typeof(ObjectiveNPCAttack), static (step, _) => ((ObjectiveNPCAttack)step).npc[0]),
        (typeof(ObjectiveKillTarget), static (step, _) =>
            World.FindAll<AITransitions>().Find(mind => mind.Blackboard.AssignedObjective == step).OrNull()?.Object.Root),
        (typeof(ObjectiveKillBoss), static (_, _) => (World.Find<BossManager>()!.Boss).OrNull()?.Object),
    ];

    static QuestManager Manager => World.Find<QuestManager>()!;

    /// <summary>All who are always in the city, and how to see that nothing is amiss. New ones need one line.</summary>
    static (string Name, SceneObject Who, Func<bool> IsWell)[] Residents() =>
    [
        .. World.Roots.SelectMany(static root => root.FindAllBelow<ComesRound>(includeInactive: true))
            .Where(static one => one.Object.Parent.OrNull()?.ActiveInHierarchy != false)
            .Select(static one => (one.Object.Name, one.Object, StandsAt(one.Object, one.Transform.Position))),
        .. World.Find<DogManager>()!.Dogs.Select(static dog => ("The dog", dog.Object, (Func<bool>)(() => !dog.IsAlive
            || dog.Object.ActiveInHierarchy && Vector3.Distance(dog.Position, dog.Owner.Transform.Position) < 30))),
    ];

    [Fact]
    public void Whoever_must_not_be_lost_is_back_within_a_minute_and_whatever_was_to_be_done_with_him_can_be_done_or_has_failed()
    {
        // The dog is needed because Residents takes part of its list from the DogManager.
        LoadQuietCity(withDog: true);
        World.Find<FirstErrand>()!.CancelInvokes();
        ServiceLocator.GetPlayerModel().Health!.MaxHealth = 1e9f;
        // Residents has to be called before anybody is struck, since it notes where each one
        // stands as the place he must return to.
        var (residents, lost) = (Residents(), new List<string>());
        // With an empty list the checks below would pass without testing anything.
        Assert.True(residents.Length > 2);
        foreach (var resident in residents)
            resident.Who.Active = true;
        Run(1);
        foreach (var misfortune in misfortunes)
        {
            foreach (var resident in residents)
                misfortune.Befall(resident.Who);
            // The minute runs from the blow and includes the game time spent in Meet and Fetch. If
            // these took 70 s, the loop further down doesn't wait at all and the residents are
            // judged at once.
            var since = Time.Now;
            foreach (var (kind, about) in steps)
                if (Meet(kind, about, misfortune) is { } trouble)
                    lost.Add($"{misfortune} in a step {kind.Name}: {trouble}");
            foreach (var id in (string[])["taxi", "ambulance", "bus"])
                if (Fetch(id, misfortune) is { } trouble)
                    lost.Add($"{misfortune} of a customer of the {id}: {trouble}");
            while (Time.Now < since + Patience && !residents.All(static resident => resident.IsWell()))
                Wait(Moment);
            lost.AddRange(residents.Where(static resident => !resident.IsWell())
                .Select(resident => $"{misfortune}: {resident.Name} is not back after {Time.Now - since:0} s"));
        }
        Assert.True(lost.Count == 0, string.Join("\n", lost));
        // Warnings count as well, so a recovery that works but complains still fails.
        Assert.Empty(Log.Errors.Concat(Log.Warnings));
    }

    /// <summary>
    /// The place is handed over by value and stays the one from before the misfortune. Well means
    /// active, alive, on his feet and within 0.6 m of it.
    /// </summary>
    static Func<bool> StandsAt(SceneObject somebody, Vector3 place) => () => somebody.ActiveInHierarchy && !somebody.Find<Health>()!.Dead()
        && !somebody.Find<RagdollHelper>()!.Ragdolled && Vector3.Distance(somebody.Transform.Position, place) < 0.6f;

    /// <summary>Null when the step is done after that, or the errand has failed and says so.</summary>
    static string? Meet(Type kind, Func<GameplayObjective, ObjectiveData, SceneObject?> about, Misfortune misfortune)
    {
        // Bosses are shared by all rounds, so one who was hurt or killed earlier is restored
        // before a step needs him.
        foreach (var boss in World.Roots.SelectMany(static root => root.FindAllBelow<Boss>(includeInactive: true)))
            boss.Health!.Repair();
        // Takes the first unfinished quest with a step of exactly this type; a derived type
        // doesn't match. First throws when there is none, so each kind in the table needs a quest
        // that is still open.
        var quest = Manager.QuestList.First(quest => !quest.IsFinished && quest.FindAllBelow<GameplayObjective>(includeInactive: true)
            .Exists(step => step.GetType() == kind));
        Manager.StartQuest(quest.QuestID);
        var somebody = default(SceneObject);
        // Plays until the step is active and its person stands in the city, whom the condition
        // stores in somebody on the way. A quest that ends before that also stops the play; then
        // there may be nobody to strike.
        if (!Play(() => quest.CurrentObjective.OrNull() is { IsActive: true } step && step.GetType() == kind
            && (somebody = about(step, quest.ObjectiveData)).Exists() && somebody.ActiveInHierarchy || !Manager.CurrentQuest.Exists()))
            return "nobody ever came";
        // Remembered so that a later objective shows that this step is done.
        var current = quest.CurrentObjective;
        if (somebody.Exists())
            misfortune.Befall(somebody);
        // Lets the misfortune take its course before the player acts again.
        Wait(2);
        var isOver = Play(() => !Manager.CurrentQuest.Exists() || quest.CurrentObjective != current);
        // Without this the next call would start its quest while this one is still running.
        if (Manager.CurrentQuest.Exists())
            Manager.AbandonActiveQuest();
        Wait(0.5f);
        return isOver ? null : $"{quest.QuestID} hangs";
    }

    /// <summary>Null when the customer gets in after that, or another one, or the job is over.</summary>
    static string? Fetch(string id, Misfortune misfortune)
    {
        // The hero is seated in the vehicle, which begins its job; the customer is struck only
        // once he is waiting at the target spot.
        var driver = ServiceLocator.GetPlayerModel().HeroObject!.Find<CarDriver>()!;
        var (spots, jobs) = (World.Find<TaxiSpots>()!, World.Find<MissionManager>()!);
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(661, 0.1f, 722), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        driver.RunDirectlySitting(vehicle);
        var hasBegun = WaitFor(() => (spots.TargetSpot.OrNull()?.WaitingCustomer).Exists());
        // Starts as hasBegun, so that the last line can tell a job where nobody waited from one
        // where nobody got in.
        var isOver = hasBegun;
        if (hasBegun)
        {
            // The spot is held on to, as a change of TargetSpot is one of the ways in which the
            // job may go on.
            var spot = spots.TargetSpot!;
            misfortune.Befall(spot.WaitingCustomer!.Object);
            Wait(2);
            // With its door to the kerb.
            vehicle.Transform.SetPose(spot.spotObject!.Transform.Position + Vector3.UnitY * 0.1f,
                Maths.Euler(0, spot.Transform.EulerAngles.Y + 90));
            // Speed left from before would carry the vehicle away from the kerb.
            vehicle.Find<Body>()!.Velocity = Vector3.Zero;
            isOver = WaitFor(() => vehicle.Passenger.Exists() || jobs.Target is null || spots.TargetSpot != spot);
        }
        // He has to let go of the vehicle while it still exists; it is destroyed right after.
        driver.ResetStates();
        vehicle.Object.Destroy();
        Wait(1);
        return isOver ? null : hasBegun ? "nobody gets in" : "nobody waits";
    }

    /// <summary>
    /// Looks every quarter of a second for up to 60 s, which is 240 times at most. The condition is
    /// asked once more at the end, so what the last wait brought about still counts.
    /// </summary>
    static bool WaitFor(Func<bool> condition)
    {
        for (var time = 0f; time < Patience && !condition(); time += Moment)
            Wait(Moment);
        return condition();
    }

    /// <summary>
    /// Lets QuestPlayer act once per quarter of a second for up to 120 s. The condition is asked
    /// before each act, so one that already holds costs no time and the player does nothing.
    /// </summary>
    static bool Play(Func<bool> isOver)
    {
        for (var time = 0f; time < Patience * 2; time += Moment)
        {
            if (isOver())
                return true;
            QuestPlayer.Play();
            Run(Moment);
        }
        return false;
    }

    /// <summary>Whatever stands on the screen meanwhile is closed.</summary>
    static void Wait(float seconds)
    {
        // Goes in short moments because a view may open at any time: Wait(2) looks eight times. A
        // length that is no multiple of 0.25 s is rounded up.
        for (var time = 0f; time < seconds; time += Moment)
        {
            if (InputUtils.GetIsGamePaused())
                World.Find<ViewsManager>()!.ShowLastGameplayView();
            Run(Moment);
        }
    }
}
