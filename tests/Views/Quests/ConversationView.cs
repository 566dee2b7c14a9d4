/*
 * Plays the game's conversations one after another and takes a picture of each speaker. Meet, Buy
 * and Drive each start a quest, finish its objectives up to the one with the speaker, bring the
 * hero there and wait until the notification panel is open. Then they close the panel and abandon
 * the quest, which lets the next step start its own, often the same quest again. The panel must be
 * closed before each wait, or IsTalking would be true at once.
 */
using App.Core;
using App.AI;
using App.GUI;
using App.Player;
using App.Spawn;
using App.Vehicles;

namespace Views.Quests;

/// <summary>Somebody walks up to those who have something to tell, and hears them out.</summary>
public sealed class ConversationView : View
{
    /// <summary>
    /// Metres that the hero walks up to the person.
    /// </summary>
    const float Before = 7;

    public override string Scene => SceneNames.GameScene;

    /// <summary>
    /// The first errand's pending calls are cancelled before any quest is started, so that they
    /// cannot cut in on one of these.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.3f), Do(static () => World.Find<FirstErrand>()!.CancelInvokes()),
        Meet("runawayPages", "nora", 0, 75), Meet("runawayPages", "reader", 8, 270), Meet("runawayPages", "printer", 13, 20),
        Meet("darkLighthouse", "foreman", 0, 150), Meet("insurance", "tailor", 4, 200), Meet("vanWithoutNumber", "doorman", 3, 270),
        Meet("vault", "professor", 3, 0), Meet("rosasRent", "rosa", 2, 0), Meet("rosasRent", "landlord", 4, 20),
        Meet("windfall", "postman", 0, 190), Meet("windfall", "gus", 6, 270), Meet("hotSoup", "sergeant", 5, 0),
        Buy("thickSkin", "gunsmith"),
        Drive("bookkeeper", "ada", -6), Drive("lostProperty", "robin", 5),
    ];

    static QuestManager Manager => World.Find<QuestManager>()!;

    /// <summary>
    /// Tells by the open panel alone, not by who speaks.
    /// </summary>
    static bool IsTalking => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.QuestNotification);

    /// <param name="step">At which he is looked for; the first after it that leads to somebody counts.</param>
    /// <param name="yaw">In which one comes.</param>
    static Step Meet(string id, string name, int step, float yaw) => stage =>
    {
        Manager.StartQuest(id);
        var quest = Manager.CurrentQuest!;
        // Both conditions must hold: with step 4, objectives 0 to 3 are finished whatever their
        // type, and so is 4 unless it is an ObjectiveGoTo. The quest must have such an objective
        // from there on, as the loop has no other end.
        while (quest.CurrentObjective!.Object.SiblingIndex < step || quest.CurrentObjective is not ObjectiveGoTo)
        {
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            quest.CurrentObjective.Finish();
        }
        // The last Finish may have opened a panel, which would end the wait below before he has
        // walked.
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        var person = ((INavigationItem)quest.CurrentObjective).Position;
        // He starts behind the person as seen along yaw, so that walking straight ahead leads
        // there: yaw 90 heads along +X and puts him 7 m lower in X.
        Put(person - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * Before + Vector3.UnitY * 0.1f, yaw)(stage);
        Face(yaw)(stage);
        Hold(Key.W)(stage);
        Await(static () => IsTalking, 5)(stage);
        Release(Key.W)(stage);
        stage.Play(2.5f);
        stage.TakePicture(name);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Manager.AbandonActiveQuest();
        // The picture goes back to the hero.
        stage.Play(0.6f);
    };

    /// <summary>At the counter of a shop, as soon as the hero has paid there.</summary>
    static Step Buy(string id, string name) => stage =>
    {
        Manager.StartQuest(id);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        var counter = World.FindByName("Gunsmith")!.Transform;
        Put(World.FindByName("Before the counter")!.Transform.Position, counter.EulerAngles.Y)(stage);
        Face(counter.EulerAngles.Y)(stage);
        Face(counter.EulerAngles.Y + 180)(stage);
        stage.Play(0.5f);
        // Finishing the objective stands for the payment; nothing is bought here.
        Manager.CurrentQuest!.CurrentObjective!.Finish();
        Await(static () => IsTalking, 5)(stage);
        stage.Play(2.5f);
        stage.TakePicture(name);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Manager.AbandonActiveQuest();
        stage.Play(0.6f);
    };

    /// <summary>Somebody gets into the hero's car, and has something to tell.</summary>
    /// <param name="north">Metres from where he waits to the middle of the lane.</param>
    static Step Drive(string id, string name, float north) => stage =>
    {
        Manager.StartQuest(id);
        // Only the type counts here, so the drive stops at the first passenger of the quest.
        while (Manager.CurrentQuest!.CurrentObjective is not ObjectivePickupPassenger)
            Manager.CurrentQuest.CurrentObjective!.Finish();
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        // The offset runs along Z, across the lane, while the car points along +X: with the
        // passenger at z 100, -6 puts it at 94.
        var stop = Manager.CurrentQuest.CurrentObjective.Position + new Vector3(0, 0.1f, north);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(stop, Maths.Euler(0, 90)).Find<VehicleComponents>()!;
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car);
        // The limit is longer than in Meet, because here the passenger has to come to the car.
        Await(static () => IsTalking, 20)(stage);
        stage.Play(2.5f);
        stage.TakePicture(name);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        // The driver is reset while the car still exists; it is destroyed only once the quest is
        // abandoned too.
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.ResetStates();
        World.Find<ViewsManager>()!.ShowView(PanelType.Game);
        Manager.AbandonActiveQuest();
        car.Object.Destroy();
        stage.Play(0.6f);
    };
}
