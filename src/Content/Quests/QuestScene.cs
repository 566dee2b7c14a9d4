using Content.City.Landmarks;
using Content.City.Plan;
using Content.Quests.Tales;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>All quests of the city and those who offer them.</summary>
static class QuestScene
{
    /// <summary>Seconds that a new hero has to look about, before somebody calls him.</summary>
    const float FirstLook = 4;

    public static SceneObject Build()
    {
        var quests = new SceneObject("Quests") { Children = { NorasStory.All(), Endgame.All(), GusErrands.All() } };
        var givers = Givers.Build();
        return new("Quest book")
        {
            Components =
            {
                new QuestManager
                {
                    questsContainer = quests, questProviders = [.. givers.Select(static giver => giver.Find<QuestProvider>()!)]
                },
                new FirstErrand { questID = "runawayPages", delay = FirstLook },
                new StoryGuide { textID = 320022 },
            },
            Children =
            {
                givers, Cast.Build(), quests, Keeper(quests),
                Occasions.Sergeant().At(Errand.By(PlaceKind.PoliceStation, 0, 1.5f, 3.5f), 180),
                // Whoever stands on it doesn't fall when the errand is done.
                QuestThings.Skylight().At(NorasStory.Skylight),
            },
        };
    }

    /// <summary>The lighthouse shines again when the story ends, through the night that falls then.</summary>
    static SceneObject Keeper(SceneObject quests)
    {
        var light = Lighthouse.Light();
        light.Active = false;
        var end = quests.FindAllBelow<Quest>(includeInactive: true).Find(static quest => quest.questID == "theBayRemembers")!;
        var last = end.FindAllBelow<ObjectiveWaitForSeconds>(includeInactive: true)[^1];
        return new("Lighthouse keeper")
        {
            Components = { new Aftermath { quest = end, since = last, change = light }, new Nightfall { since = last } },
            Children = { light },
        };
    }
}
