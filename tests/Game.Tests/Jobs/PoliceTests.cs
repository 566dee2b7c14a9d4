/*
 * Tests the police car's calls, which send the hero after suspects and stolen cars one at a time.
 * CrimeObjectives holds the current call and MissionManager its marker and pay, so the tests
 * compare the two. Victim turns a call into the health of whoever or whatever has to be dealt
 * with, and the tests then deal the damage in the hero's name.
 */
using App.Traffic;
using Content.Money;

namespace Game.Tests.Jobs;

public sealed class PoliceTests : JobTest
{
    [Fact]
    public void Every_suspect_and_every_stolen_car_is_looked_for_once_and_each_is_paid()
    {
        Drive("policeCar");
        var calls = World.Find<CrimeObjectives>()!;
        var seen = new HashSet<GameplayObjective>();
        // The number of calls is taken once, inactive ones included. As many rounds, each of which
        // has to bring a call not yet in seen, prove that every one comes exactly once.
        for (var tasks = calls.FindAllBelow<GameplayObjective>(includeInactive: true).Count; tasks > 0; tasks--)
        {
            RunUntil(() => calls.CurrentObjective.Exists(), 6, "the next call");
            var task = calls.CurrentObjective!;
            Assert.True(seen.Add(task), $"{task.ShortDecription} comes again.");
            var place = ((INavigationItem)task).Position;
            Assert.Equal((place, TargetCursorType.Police), Missions.Target!.Value);
            // Read before the kill, because the pay follows from it and the difference is what
            // gets compared.
            var before = Purse.score;
            Victim(task, place).Kill(DamageTypes.Punch, Hero);
            RunUntil(() => Purse.score > before, 3, task.ShortDecription);
            Assert.Equal(Economy.PoliceCall, Purse.score - before);
        }
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_takes_another_police_car_in_the_middle_of_a_call_gets_the_next_one()
    {
        var calls = World.Find<CrimeObjectives>()!;
        var lost = Drive("policeCar");
        RunUntil(() => calls.CurrentObjective.Exists(), 6, "the first call");
        var first = calls.CurrentObjective!;
        // He gets out before the car is destroyed, so only the car is lost, and the call is still
        // open when he takes the next one.
        Hero.Find<CarDriver>()!.ResetStates();
        lost.Object.Destroy();
        Drive("policeCar");
        RunUntil(() => !first.IsActive, 6, "the end of the first call");
        // Marker and current call have to agree again, so the marker of the lost call must not
        // stay behind.
        Assert.Equal(((INavigationItem)calls.CurrentObjective!).Position, Missions.Target?.Position);
    }

    [Fact]
    public void Whoever_wrecks_a_car_because_the_police_have_sent_him_is_not_wanted_for_it()
    {
        Drive("policeCar");
        var (calls, crime) = (World.Find<CrimeObjectives>()!, World.Find<CrimeManager>()!);
        RunUntil(() => calls.CurrentObjective.Exists(), 6, "the first call");
        // The order of the calls is not fixed for the test, so others are declared finished
        // without any deed until one about a vehicle comes up.
        while (calls.CurrentObjective is not ObjectiveDestroyVehicle)
        {
            calls.CurrentObjective!.Finish();
            RunUntil(() => calls.CurrentObjective.Exists(), 6, "the next call");
        }
        var stolen = Victim(calls.CurrentObjective, ((INavigationItem)calls.CurrentObjective).Position);

        // The damage names the hero as its cause, so this would count against him if the car were
        // not his task.
        stolen.ApplyDamage(1e6f, DamageTypes.Explosion, Hero);
        RunUntil(() => !stolen.Exists(), 3, "the explosion");
        // Gives the crime manager a moment to react, as a value read at once could still be zero.
        Run(0.1f);

        Assert.Equal(0, crime.CriminalityValue);
    }

    /// <summary>
    /// A suspect is found by the task written on his blackboard, and Single throws unless exactly
    /// one person carries it. For a stolen car there is only the position of the call, so the
    /// nearest vehicle is taken.
    /// </summary>
    static Health Victim(GameplayObjective task, Vector3 place) => task is ObjectiveKillTarget
        ? World.FindAll<AITransitions>().Single(mind => mind.Blackboard.AssignedObjective == task).FindAbove<Health>()!
        : World.FindAll<VehicleComponents>().MinBy(car => Vector3.Distance(car.Transform.Position, place))!.health!;
}
