/*
 * Jumps into five quests and takes one picture at a late objective of each. A Visit is a single
 * step that starts its quest, finishes what comes before, and abandons it after the picture, so
 * the next one begins without it. The calls that the first errand has pending are cancelled
 * beforehand, to keep them out of these pictures.
 */
using App.Core;
using App.GUI;
using App.Spawn;

namespace Views.Quests;

/// <summary>Who waits at the end of Gus's errands.</summary>
public sealed class GusErrandsView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.3f), Do(static () => World.Find<FirstErrand>()!.CancelInvokes()),
        Visit("lostProperty", 2, new(597, 0.2f, 287), 165), Visit("rosasRent", 3, new(413, 0.2f, 596.5f), 45),
        Visit("windfall", 1, new(733, 0.2f, 588), 150), Visit("againstTheClock", 2, new(927, 0.2f, 280), 180),
        Visit("hotSoup", 5, new(599, 0.2f, 491), 0),
    ];

    /// <summary>As if everything up to that step had been done.</summary>
    static Step Visit(string id, int step, Vector3 from, float yaw) => stage =>
    {
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest(id);
        // With step 2, the objectives whose SiblingIndex is 0 and 1 are finished and the one at 2
        // stays open.
        while (manager.CurrentQuest!.CurrentObjective!.Object.SiblingIndex < step)
            manager.CurrentQuest.CurrentObjective.Finish();
        Put(from, yaw)(stage);
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        Face(yaw)(stage);
        stage.Play(0.5f);
        stage.TakePicture(id);
        manager.AbandonActiveQuest();
    };
}
