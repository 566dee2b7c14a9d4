using App.Core;
using App.GUI;
using App.Spawn;
using Bots;

namespace Views.Quests;

/// <summary>The van with the deeds comes down the avenue, past whoever waits at Meadow Street, and is followed to the casino.</summary>
public sealed class VanChaseView : View
{
    const float Behind = 22;

    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(Begin), Put(new(643, 0.2f, 602), 0), Face(10), Wait(1), Picture("start"),
        .. Enumerable.Range(1, 4).SelectMany(static i => (Step[])[Wait(5), Follow, Face(180), Picture($"chase-{i}")]),
        Wait(20), Put(new(645, 0.2f, 366), 220), Face(220), Wait(1), Picture("parked"),
    ];

    static void Begin()
    {
        World.Find<FirstErrand>()!.CancelInvokes();
        var manager = World.Find<QuestManager>()!;
        manager.StartQuest("vanWithoutNumber");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        manager.CurrentQuest!.CurrentObjective!.Finish();
    }

    static void Follow(Stage stage) => Put(QuestPlayer.Goal + new Vector3(-4, 0.2f, Behind), 180)(stage);
}
