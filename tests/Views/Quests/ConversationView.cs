using App.Core;
using App.GUI;
using App.Spawn;

namespace Views.Quests;

/// <summary>Somebody walks up to those who have something to tell, and hears them out.</summary>
public sealed class ConversationView : View
{
    const float Before = 7;

    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.3f), Do(static () => World.Find<FirstErrand>()!.CancelInvokes()),
        Meet("runawayPages", "nora", 0, 75), Meet("runawayPages", "reader", 8, 270), Meet("runawayPages", "printer", 12, 20),
        Meet("darkLighthouse", "foreman", 0, 150), Meet("insurance", "tailor", 4, 200), Meet("vanWithoutNumber", "doorman", 3, 270),
        Meet("vault", "professor", 3, 0), Meet("rosasRent", "rosa", 2, 0), Meet("windfall", "postman", 0, 190),
    ];

    static QuestManager Manager => World.Find<QuestManager>()!;

    static bool IsTalking => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.QuestNotification);

    /// <param name="step">At which he is looked for; the first after it that leads to somebody counts.</param>
    /// <param name="yaw">In which one comes.</param>
    static Step Meet(string id, string name, int step, float yaw) => stage =>
    {
        Manager.StartQuest(id);
        var quest = Manager.CurrentQuest!;
        while (quest.CurrentObjective!.Object.SiblingIndex < step || quest.CurrentObjective is not ObjectiveGoTo)
        {
            World.Find<ViewsManager>()!.ShowLastGameplayView();
            quest.CurrentObjective.Finish();
        }
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        var person = ((INavigationItem)quest.CurrentObjective).Position;
        Put(person - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * Before + Vector3.UnitY * 0.1f, yaw)(stage);
        Face(yaw)(stage);
        Hold(Key.W)(stage);
        Await(static () => IsTalking, 5)(stage);
        Release(Key.W)(stage);
        stage.Play(2.5f);
        stage.TakePicture(name);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Manager.AbandonActiveQuest();
    };
}
