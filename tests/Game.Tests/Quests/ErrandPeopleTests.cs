/*
 * Checks passengers, opponents and a bystander while errands need them and after they are let go.
 * Begin builds an errand from Steps placed on a bare street, Put sets vehicles along it, and Told
 * collects the messages that show whether the errand has failed. Distances in the setup are chosen
 * so that a step is fulfilled, or just not fulfilled, where the vehicle stands.
 */
using App.AI;
using Content.Quests;
using static Content.Things.Placing;

namespace Game.Tests.Quests;

/// <summary>Passengers, villains and others whom an errand needs for a while.</summary>
public sealed class ErrandPeopleTests : QuestTest
{
    /// <summary>
    /// The car at 20 is within reach of both the pick-up at 26 and the drop-off at 30, so the
    /// passenger gets in and out without any driving. Moving the car to -100 then takes it far
    /// beyond the drop-off's 30 metres while she may still be walking.
    /// </summary>
    [Fact]
    public void Whoever_drives_on_as_soon_as_his_passenger_is_out_has_brought_her()
    {
        var door = new SceneObject("Door").At(0, 0, -24);
        var quest = Begin(QuestType.Repeatable, Step(new ObjectivePickupPassenger { stopDistance = 14 }, z: 26),
            Step(new ObjectiveDropOffPassenger { minDistance = 30, passengerGoTo = door.Transform }, 0, 30, door),
            Step(new ObjectiveGoTo(), 100, -110));
        var car = Put("saloon", 20);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        RunUntil(() => car.Passenger.Exists());
        RunUntil(() => !car.Passenger.Exists());
        Run(1);
        car.Transform.Position = new(0, 0.3f, -100);
        // Waits for either outcome, so that a failure ends the wait early and the next line
        // reports it.
        RunUntil(() => quest.CurrentObjective is ObjectiveGoTo || Told.Contains(MessageID.Quest.Failed), 30);
        Assert.DoesNotContain(MessageID.Quest.Failed, Told);
    }

    [Fact]
    public void Whoever_comes_without_the_passenger_whom_he_left_in_another_car_has_not_brought_her()
    {
        var quest = Begin(QuestType.Repeatable, Step(new ObjectivePickupPassenger { stopDistance = 14 }, z: 26),
            Step(new ObjectiveDropOffPassenger { minDistance = 9 }, z: -60), Step(new ObjectiveGoTo(), 100, -110));
        // The second car already stands at the drop-off, so only the missing passenger can keep
        // that step open.
        var (car, other) = (Put("saloon", 20), Put("saloon", -60));
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        RunUntil(() => quest.CurrentObjective is ObjectiveDropOffPassenger);
        Run(0.5f);
        car.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        // Being thrown out leaves the driver a ragdoll, and he has to be on his feet before he is
        // seated again.
        RunUntil(() => !Hero.Find<RagdollHelper>()!.Ragdolled);
        Hero.Find<CarDriver>()!.RunDirectlySitting(other);
        Run(1);
        Assert.True(car.Passenger.Exists());
        Assert.IsType<ObjectiveDropOffPassenger>(quest.CurrentObjective);

        // Nor will he, once she has got out.
        car.KickOffPassenger(relocateCharacter: true);
        // With her out of the car the errand cannot be completed any more, and it must fail within
        // five seconds.
        RunUntil(() => Told.Contains(MessageID.Quest.Failed), 5);
    }

    [Fact]
    public void Whoever_leaves_his_passenger_in_a_car_on_its_roof_has_lost_her_whatever_the_errand_had_lent_him()
    {
        // The errand lends one car, but the passenger rides in another. The loss has to be judged
        // by the car she sits in, not by the lent one, which stays unharmed.
        var (lent, car) = (Put("saloon", -20), Put("saloon", 20));
        var quest = Begin(QuestType.Repeatable, Step(new ObjectiveUseVehicle { inSceneVehicle = lent }),
            Step(new ObjectivePickupPassenger { stopDistance = 14 }, z: 26), Step(new ObjectiveDropOffPassenger(), z: -60));
        quest.CurrentObjective!.Finish();
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        RunUntil(() => quest.CurrentObjective is ObjectiveDropOffPassenger);
        Run(0.5f);
        car.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        // Turned by 180 degrees about its length, the car lands on its roof. The errand must
        // outlast the first 4 seconds and fail within the 10 after them.
        car.Transform.SetPose(new(0, 2, 20), Maths.Euler(0, 0, 180));
        Run(4);
        Assert.DoesNotContain(MessageID.Quest.Failed, Told);
        RunUntil(() => Told.Contains(MessageID.Quest.Failed), 10);
    }

    [Fact]
    public void Nobody_runs_to_a_tank_that_has_no_seat_for_him()
    {
        // The tank stands 14 metres from the passenger, inside the stop distance of 20, and she is
        // told to run to vehicles. Only the lack of a seat gives her a reason to stay.
        Begin(QuestType.Repeatable, Step(new ObjectivePickupPassenger { stopDistance = 20, runToVehicle = true }, z: 14));
        var tank = Put("wheeledTank", 0);
        Run(0.2f);
        var passenger = Manager.CurrentQuest!.ObjectiveData.NPC!.Transform;
        var place = passenger.Position;
        // The driver component is chosen by the vehicle's type here, because a tank is not driven
        // through CarDriver.
        VehicleDrivers.Of(Hero.Transform, tank.type)!.RunDirectlySitting(tank);
        Run(4);
        // The third argument is a tolerance: she may shift by up to a metre.
        Assert.Equal(0, Vector3.Distance(passenger.Position, place), 1f);
    }

    [Fact]
    public void A_man_whom_an_errand_no_longer_needs_goes_on_with_his_fight()
    {
        var man = Citizen("Gangster", new(0, 0, 6));
        man.FindBelow<AITransitions>()!.TurnHostile();
        man.FindBelow<AggressionTracker>()!.AttackByObjective();
        RunUntil(() => Does<FightAIModule>(man), 20);
        // Asking him to walk on must not overrule a fight already under way.
        QuestPerson.LetGo(man, walks: true);
        Assert.False(Does<FreeWalkAIModule>(man));
    }

    /// <summary>
    /// At 100 metres Rosa has no skinned body, so the plaster, a separate mesh, must be missing
    /// too. With the hero five metres from her it has to be there.
    /// </summary>
    [Fact]
    public void Nothing_hangs_in_the_air_where_somebody_far_away_is_not_drawn()
    {
        var rosa = Occasions.Rosa();
        World.Place(new SceneObject("Pavement") { Children = { rosa.At(0, 0, 100) } });
        Run(0.5f);
        Assert.Empty(rosa.FindAllBelow<SkinnedMeshRenderer>());
        Assert.False(HasPlaster());

        Hero.Transform.Position = new(0, 0.02f, 95);
        Run(0.5f);
        Assert.True(HasPlaster());

        bool HasPlaster() => rosa.FindAllBelow<MeshRenderer>().Exists(static part => part.Object.Name == "Plaster");
    }

    [Fact]
    public void Whom_an_errand_lets_go_while_the_hero_is_far_away_is_seen_again_when_he_comes_back()
    {
        var rosa = Occasions.Rosa();
        World.Place(new SceneObject("Pavement") { Children = { rosa.At(0, 0, 100) } });
        Run(3);
        // She is let go while undrawn. If that lost track of her hidden body, it would not return
        // when the hero comes near.
        QuestCast.LeaveToCity(rosa);
        Run(3);
        Hero.Transform.Position = new(0, 0.02f, 95);
        Run(0.5f);
        Assert.NotEmpty(rosa.FindAllBelow<SkinnedMeshRenderer>());
    }

    static VehicleComponents Put(string vehicle, float ahead) => Resources.Load<SceneObject>($"Vehicles/{vehicle}")!
        .Instantiate(new Vector3(0, 0.3f, ahead), Quaternion.Identity).Find<VehicleComponents>()!;
}
