/*
 * Follows a new player from the first call to the offer of a second job. No step starts the quest:
 * the view waits for its notification, pages through the giver's talk with E, and then FinishAll
 * ends the objectives without playing them. Leave comes before each picture that needs the street,
 * because an open screen would cover it.
 */
using App.Core;
using App.GUI;

namespace Views.Quests;

/// <summary>What a new player sees in his first minutes: somebody waves, wants something, pays, and has more to do.</summary>
public sealed class FirstErrandView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(5), Film("called", 4, 0.5f),
        MeetGiver, Face(120), Await(() => Shows(PanelType.QuestNotification), 5), Wait(1.2f), Picture("asked"),
        Press(Key.E), Wait(0.2f), Press(Key.E), Wait(0.2f), Press(Key.E), Wait(0.2f), Press(Key.E), Wait(0.6f), Face(270), Wait(0.5f),
        Picture("pages"),
        Do(FinishAll), Do(Leave),
        Await(() => Shows(PanelType.QuestCompleted), 5), Wait(0.5f),
        Picture("completed"), Press(Key.Enter), Wait(0.5f),
        Face(120), Wait(0.4f), Picture("giver"), Press(Key.E), Wait(0.6f), Picture("offer"),
        Press(Key.Enter), Wait(1), Do(Leave), Wait(1), Picture("next"),
    ];

    /// <summary>
    /// The giver is looked up when the step runs, with the world loaded. From this offset he lies
    /// along (2, -1.5), which is roughly yaw 127, so 120 has him in view.
    /// </summary>
    static void MeetGiver(Stage stage) =>
        Put(World.Find<QuestManager>()!.questProviders[0].Position + new Vector3(-2, 0.1f, 1.5f), 120)(stage);

    static bool Shows(PanelType screen) => World.Find<ViewsManager>()!.CompareActiveViewType(screen);

    static void FinishAll()
    {
        // CurrentObjective is read again on each pass, so Finish has to move the quest on, or the
        // loop does not end. It stops once the objective is gone or inactive.
        while (World.Find<QuestManager>()!.CurrentQuest!.CurrentObjective.OrNull() is { IsActive: true } step)
        {
            Leave();
            step.Finish();
        }
    }

    static void Leave() => World.Find<ViewsManager>()!.ShowLastGameplayView();
}
