/*
 * Goes through the last quest from the meadow to the pier and takes pictures at its stations.
 * Begin starts the quest, Skip finishes objectives without playing them, and Close shuts the
 * panels that would cover the picture. The waits between let the scenes of the quest run on, so
 * the order and lengths of the steps belong together.
 */
using App.Core;
using App.GUI;
using Bots;

namespace Views.Quests;

/// <summary>How the story ends: on the meadow, with the lady who has come to watch, and on the pier when night falls.</summary>
public sealed class EndgameView : View
{
    /// <summary>
    /// The places on the pier are fixed offsets from here, while those on the meadow follow the
    /// quest's goal.
    /// </summary>
    static readonly Vector3 pier = new(650.5f, 0.5f, 235);

    public override string Scene => SceneNames.GameScene;

    /// <summary>
    /// The two Puts at the goal are wrapped in lambdas, because Goal must be read when the step
    /// runs, after Begin has started the quest, and not while this list is built.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(Begin),
        static stage => Put(QuestPlayer.Goal + new Vector3(-6, 0.2f, -12), 20)(stage), Wait(4), Close, Picture("meadow"),
        static stage => Put(QuestPlayer.Goal + new Vector3(-8, 0.2f, 10), 0)(stage), Face(0), Wait(1), Picture("crane"),
        Do(Skip), Do(Skip), Do(Skip), Wait(3), Close, Wait(5), Close, Wait(9),
        Put(pier + new Vector3(3.5f, 0.2f, 14), 190), Face(190), Wait(1), Close, Wait(0.5f), Picture("friends"),
        Put(pier + new Vector3(0.6f, 0.2f, 0), 270), Face(265), Wait(1), Close, Wait(4), Picture("dusk"), Wait(5), Picture("night"),
        Face(350), Wait(0.6f), Picture("beside him"), Wait(4), Picture("words"), Close, Wait(3), Close,
        Put(new(643, 0.2f, 366), 200), Face(200),
        Wait(2), Picture("telephone at night"), Put(new(594, 0.2f, 482), 0), Face(0), Wait(2), Picture("station telephone"),
    ];

    static Step Close => Do(static () => World.Find<ViewsManager>()!.ShowLastGameplayView());

    static void Begin()
    {
        World.Find<FirstErrand>()!.CancelInvokes();
        World.Find<QuestManager>()!.StartQuest("theBayRemembers");
        World.Find<ViewsManager>()!.ShowLastGameplayView();
    }

    static void Skip()
    {
        // This closes what the step before left open; a panel that Finish opens stays until the
        // next Skip or Close.
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        World.Find<QuestManager>()!.CurrentQuest!.CurrentObjective!.Finish();
    }
}
