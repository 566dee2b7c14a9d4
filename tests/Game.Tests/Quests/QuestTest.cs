/*
 * Lets a test run a small quest of its own making on the street of StreetLifeTest. The constructor
 * places the components a quest needs around it and fills the pool of people. A test builds steps
 * with Step and hands them to Begin, or to Offer if it wants to start the quest itself, and then
 * reads Told, Manager and Save to see what came of it. The quest catalogue is global: Offer
 * replaces it, and Dispose has to put it back.
 */
using App.Spawn;
using Content.Effects;
using Game.Tests.Ai;

namespace Game.Tests.Quests;

/// <summary>A wide pavement with people to hire, and the real screens' messages written down.</summary>
public abstract class QuestTest : StreetLifeTest
{
    protected const string Id = "test";

    /// <summary>
    /// Keeping the reference is enough, because Offer assigns a new array and leaves this one as it
    /// was.
    /// </summary>
    readonly QuestSettingsItem?[] catalogue;

    protected QuestTest()
    {
        catalogue = SettingsManager.QuestSettings.Quests;
        World.Place(new("Marks") { Components =
            { QuestMarks.Manager(), new RewardManager(), new VehiclePool(), new VehicleSpawner { Enabled = false } } });
        foreach (var kind in (string[])["Civilian", "Civilian", "Gangster", "Gangster"])
        {
            // They wait at (90, 0, 90), well away from steps that stand near the origin.
            var person = Resources.Load<SceneObject>($"Citizens/{kind}")!.Instantiate(new Vector3(90, 0, 90), Quaternion.Identity);
            World.Find<EnemyPooler>()!.Push(person.Find<Resetor>());
        }
        // Told grows in the order in which the messages arrive, and a message sent twice is in it
        // twice.
        foreach (var message in (string[])[MessageID.Quest.Notification, MessageID.Quest.Completed, MessageID.Quest.Failed])
            ServiceLocator.SubscribeMessage(message, this, (_, _) => Told.Add(message));
    }

    /// <summary>The catalogue outlives a test.</summary>
    public override void Dispose()
    {
        SettingsManager.QuestSettings.Quests = catalogue;
        base.Dispose();
    }

    protected List<string> Told { get; } = [];

    protected static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    protected static QuestManager Manager => World.Find<QuestManager>()!;

    protected static GameplayObjective.State StateOf(GameplayObjective objective) => objective.currentState;

    protected static Quest Begin(QuestType type, params SceneObject[] steps)
    {
        // StartQuest finds the id only once Offer has placed the manager and its quests.
        Offer(type, steps);
        Manager.StartQuest(Id);
        return Manager.CurrentQuest!;
    }

    /// <summary>Two of a type for each id given, with these steps in the first.</summary>
    protected static void Offer(QuestType type, params SceneObject[] steps)
    {
        var settings = SettingsManager.QuestSettings;
        // Each id here has to be the questID of a Quest in the container below.
        settings.Quests = [Entry(Id, type), Entry("other", type)];
        var quests = new SceneObject("Quests")
        {
            Children =
            {
                new SceneObject("Quest") { Active = false, Components = { new Quest { questID = Id } }, Children = { steps } },
                new SceneObject("Other")
                {
                    Active = false, Components = { new Quest { questID = "other" } },
                    Children =
                    {
                        new SceneObject("Far") { Transform = { LocalPosition = new(0, 0, 100) }, Components = { new ObjectiveGoTo() } }
                    },
                },
            },
        };
        World.Place(new("Manager") { Components = { new QuestManager { questsContainer = quests } }, Children = { quests } });
    }

    /// <summary>
    /// The position is relative to the quest, which stands at the origin, so z: 20 means (0, 0, 20)
    /// in the world.
    /// </summary>
    protected static SceneObject Step(GameplayObjective objective, float x = 0, float z = 0, params SceneObject[] parts) =>
        new(objective.GetType().Name)
    {
        Transform = { LocalPosition = new(x, 0, z) }, Components = { objective }, Children = { parts },
    };

    static QuestSettingsItem Entry(string id, QuestType type) => new() { id = id, Type = type, FinishReward = { Amount = 1000 } };
}
