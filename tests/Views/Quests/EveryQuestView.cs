using App.Core;
using App.GUI;
using App.Spawn;
using Bots;

namespace Views.Quests;

/// <summary>Where each quest leads, as somebody sees it who has thirty metres to go.</summary>
public sealed class EveryQuestView : View
{
    const float Away = 30;

    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps => [Wait(0.3f), PlayAll];

    static QuestManager Manager => World.Find<QuestManager>()!;

    static void PlayAll(Stage stage)
    {
        World.Find<FirstErrand>()!.CancelInvokes();
        var seen = new List<Vector3>();
        foreach (var quest in Manager.QuestList.ToArray())
        {
            Manager.StartQuest(quest.QuestID);
            // Each step counts as done when it has been seen.
            while (quest.CurrentObjective.OrNull() is { IsActive: true } step)
            {
                World.Find<ViewsManager>()!.ShowLastGameplayView();
                Want(stars: 0);
                // Some places come up again and again.
                if (step.shortDescription != "" && !seen.Exists(static place => Vector3.Distance(place, QuestPlayer.Goal) < Away / 2))
                    LookAt(stage, $"{quest.QuestID}-{step.Object.SiblingIndex}");
                seen.Add(QuestPlayer.Goal);
                // The eye of the boss's entrance looks on to its end.
                if (step is ObjectiveKillBoss)
                    stage.Play(9);
                if (step.IsActive)
                    step.Finish();
            }
            Manager.AbandonActiveQuest();
        }
    }

    static void LookAt(Stage stage, string name)
    {
        stage.Play(0.1f);
        var goal = QuestPlayer.Goal;
        var from = Viewpoint(goal);
        var yaw = MathF.Atan2(goal.X - from.X, goal.Z - from.Z) * Maths.RadiansToDegrees;
        Put(from + Vector3.UnitY * 0.1f, yaw)(stage);
        Face(yaw)(stage);
        stage.TakePicture(name);
    }

    /// <summary>On walkable ground with nothing in between, if there is such a place.</summary>
    static Vector3 Viewpoint(Vector3 goal)
    {
        var fallback = goal + new Vector3(-Away, 0, 0);
        for (var angle = 0; angle < 360; angle += 15)
        {
            // A roof is seen from the street.
            var at = Maths.Flat(goal) + Vector3.Transform(Vector3.UnitZ * Away, Maths.Euler(0, angle));
            if (!NavigationMesh.SamplePosition(at, 4, out var ground))
                continue;
            fallback = ground.Position;
            if (!PhysicsQuery.Line(ground.Position + Vector3.UnitY * 2, goal + Vector3.UnitY * 2, out _, triggers: Triggers.Ignore))
                return ground.Position;
        }
        return fallback;
    }
}
