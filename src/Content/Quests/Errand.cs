using App.Interaction;
using Content.City.Ground;
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>Words for writing a quest as a list of what is to be done.</summary>
static class Errand
{
    /// <summary>Metres from which people speak to each other.</summary>
    const float Talking = 2.8f;

    /// <param name="id">Of its entry in the catalogue.</param>
    public static SceneObject Quest(string id, params SceneObject[] steps) =>
        new(id) { Active = false, Components = { new Quest { questID = id } }, Children = { steps } };

    /// <param name="line">Text that tells on the screen what is to be done.</param>
    public static SceneObject Step(this GameplayObjective objective, int line, Vector3 at, float yaw = 0, params SceneObject[] parts)
    {
        objective.shortDescriptionID = line;
        return objective.Step(at, yaw, parts);
    }

    /// <summary>Nobody is told what it is about.</summary>
    public static SceneObject Step(this GameplayObjective objective, Vector3 at, float yaw = 0, params SceneObject[] parts) =>
        new SceneObject(objective.GetType().Name) { Components = { objective }, Children = { parts } }.At(at, yaw);

    /// <summary>These are there for as long as the quest runs.</summary>
    public static SceneObject Among(this SceneObject quest, params SceneObject[] things)
    {
        quest.Children.Add(things);
        return quest;
    }

    /// <summary>Walk up to somebody who stands there, and hear what he says.</summary>
    public static SceneObject[] Meet(int line, Vector3 at, int speaker, int words) =>
        [new ObjectiveGoTo { minDistance = Talking }.Step(line, at), Words(speaker, words)];

    /// <summary>One after the other: line, mark and map lead to each.</summary>
    public static SceneObject[] Collect(int line, params SceneObject[] things) =>
        [.. things.Select((thing, i) =>
        {
            var (place, height) = (Maths.Flat(thing.Transform.Position), thing.Transform.Position.Y);
            return new ObjectiveCollect { disableDefaultEffect = true, number = i + 1, total = things.Length }
                .Step(line, place, 0, thing.At(0, height, 0));
        })];

    /// <summary>Begins with words of this person.</summary>
    public static SceneObject Told(this SceneObject step, int by, int words)
    {
        var objective = step.Find<GameplayObjective>()!;
        (objective.dialogHeaderTextID, objective.longDescriptionID) = (by, words);
        return step;
    }

    public static SceneObject[] Told(this SceneObject[] steps, int by, int words)
    {
        steps[0].Told(by, words);
        return steps;
    }

    /// <summary>Begins with a call of somebody who is elsewhere.</summary>
    public static SceneObject Phoned(this SceneObject step, int by, int words) => step.Told(by + Speakers.OnThePhone, words);

    public static SceneObject[] Phoned(this SceneObject[] steps, int by, int words) => steps.Told(by + Speakers.OnThePhone, words);

    /// <summary>Enemies of the steps before who are left go home.</summary>
    public static SceneObject[] AfterFight(this SceneObject[] steps)
    {
        steps[0].Find<GameplayObjective>()!.dataManagement.CleanEnemies = true;
        return steps;
    }

    /// <summary>The vehicle of the steps before has parked: nothing points to it any more, but it stays there.</summary>
    public static SceneObject[] AfterParking(this SceneObject[] steps)
    {
        steps[0].Find<GameplayObjective>()!.dataManagement.ParkVehicle = true;
        return steps;
    }

    /// <summary>The vehicle of the steps before is left to the city.</summary>
    public static SceneObject[] AfterRide(this SceneObject[] steps)
    {
        steps[0].Find<GameplayObjective>()!.dataManagement.CleanVehicle = true;
        return steps;
    }

    /// <summary>Has to be done within so many seconds.</summary>
    public static SceneObject Within(this SceneObject step, float seconds)
    {
        step.Find<GameplayObjective>()!.timeLimit = seconds;
        return step;
    }

    /// <summary>Words only.</summary>
    /// <param name="about">Far away; the picture shows it instead of the speaker.</param>
    public static SceneObject Words(int by, int words, Vector3? about = null) =>
        new ObjectiveText { disableDefaultEffect = true, isVisbleOnMap = false, landmark = about }.Step(default).Told(by, words);

    /// <summary>The same from afar.</summary>
    public static SceneObject Call(int by, int words, Vector3? about = null) => Words(by + Speakers.OnThePhone, words, about);

    /// <summary>He sees what he has done before somebody rings him about it.</summary>
    public static SceneObject Moment(float seconds = 2) => new ObjectiveWaitForSeconds
    {
        disableDefaultEffect = true, isVisbleOnMap = false, hideTimeLimit = true
    }.Step(default).Within(seconds);

    /// <summary>Whoever gave the quest speaks to him before he is close enough to ask for other things to do.</summary>
    /// <param name="accepted">The line of an invitation for whoever has asked for the errand himself.</param>
    public static SceneObject BackTo(int line, Vector3 giver, int accepted = 0) => new ObjectiveGoTo
    {
        minDistance = InteractiveObjectSensor.SCAN_DISTANCE + 0.8f, isInvitation = accepted != 0, acceptedDescriptionID = accepted,
    }.Step(line, giver);

    /// <summary>So many metres right of and before somebody who stands at the place and looks out.</summary>
    public static Vector3 By(PlaceKind kind, int number, float right, float ahead)
    {
        var place = CityLayout.Place(kind, number);
        return place.Position with { Y = BlockSlab.Height } + Vector3.Transform(new(right, 0, ahead), Maths.Euler(0, place.Yaw));
    }

    public static Vector3 Crossing(int column, int row) =>
        Array.Find(CityLayout.Crossings, crossing => crossing.Column == column && crossing.Row == row)!.Position;

    /// <summary>Metres to the right, up and ahead of the step; a marked place and nothing more.</summary>
    public static SceneObject Spot(Component mark, float x, float z, float yaw = 0, float y = 0) =>
        new SceneObject(mark.GetType().Name) { Components = { mark } }.At(x, y, z, yaw);

    /// <summary>Look out for whoever comes, and attack him.</summary>
    public static SceneObject[] Thugs(params (float X, float Z)[] posts) => Posted(posts, turn: 0);

    /// <summary>Close in at once on whoever stands in their middle.</summary>
    public static SceneObject[] Besiegers(params (float X, float Z)[] posts) => Posted(posts, turn: 180);

    /// <summary>Makes the round of these places, and attacks whom he meets.</summary>
    public static SceneObject Patrol(params (float X, float Z)[] round)
    {
        var (x, z) = round[0];
        var man = Spot(new EnemySpawnPoint { isAgressive = true }, x, z);
        man.Children.Add([.. round.Select(stop => Spot(new PatrolPoint { waitForSeconds = new(1, 4) }, stop.X - x, stop.Z - z,
            MathF.Atan2(stop.X, stop.Z) * Maths.RadiansToDegrees))]);
        return man;
    }

    static SceneObject[] Posted((float X, float Z)[] posts, float turn) =>
        [.. posts.Select(post => Spot(new EnemySpawnPoint { isAgressive = true }, post.X, post.Z,
            MathF.Atan2(post.X, post.Z) * Maths.RadiansToDegrees + turn))];

    /// <summary>They come, and all of them have to be beaten.</summary>
    /// <param name="seconds">For the fight.</param>
    public static SceneObject[] Beat(int line, SceneObject[] men, Vector3 at, float seconds) =>
    [
        new ObjectiveSetActive { active = true, objectsOnScene = men }.Step(at),
        new ObjectiveNPCAttack { npc = men }.Step(line, at).Within(seconds),
        new ObjectiveAutoDestroyNPC { npc = men }.Step(at),
    ];

    /// <summary>Leaves when the hero does, once the quest has let it go.</summary>
    /// <param name="metres">From where it was put, wherever it has gone from there.</param>
    public static SceneObject Lingering(this SceneObject thing, float metres = 80) =>
        thing.With(new DestroyGameObject { clearDistance = metres, Enabled = false });

    /// <summary>Anew whenever the quest begins, and there until the hero has gone when it is over.</summary>
    public static SceneObject Scene(params SceneObject[] things) =>
        new("Scene") { Components = { new QuestCast { members = [.. things.Select(static thing => thing.Lingering())] } } };

    /// <summary>Anew whenever the quest begins.</summary>
    public static SceneObject Against(this SceneObject quest, SceneObject[] men)
    {
        quest.Components.Add(new QuestCast { members = men });
        return quest.Among(men);
    }
}
