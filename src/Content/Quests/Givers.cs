using Content.Bystanders;
using Content.City.Ground;
using Content.City.Plan;
using Content.Clips.Streets;
using Content.People;
using Content.Ui;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>
/// Two people who always know what needs doing, and the telephones that reach one of them. Each has a place, and a sign above it.
/// </summary>
static class Givers
{
    /// <summary>Writes for the Bay Courier, and stands where the hero comes down.</summary>
    public static Vector3 Nora { get; } = Errand.By(PlaceKind.HeroStart, 0, 1.2f, 7);

    /// <summary>Mends everything, at the corner of the avenue.</summary>
    public static Vector3 Gus { get; } = Errand.By(PlaceKind.CashMachine, 0, -7, 1);

    /// <summary>Where two of Nora's errands end from which the next doesn't lead back to her: she can be called there.</summary>
    static readonly (Vector3 Place, float Yaw)[] telephones =
    [
        (new(640.8f, BlockSlab.Height, 358), 90),
        (Errand.By(PlaceKind.PoliceStation, 0, 8, 2.4f), CityLayout.Place(PlaceKind.PoliceStation).Yaw),
    ];

    public static int Count => 2 + telephones.Length;

    public static SceneObject[] Build() =>
    [
        Giver("Nora", Standing("Reporter").Busy(Solo.Of(Meeting.Listen, gesture: Meeting.Hail)).Speaking(Speakers.Nora),
            Speakers.Nora, QuestType.Unrepeatable, offers: 1).At(Nora, 250),
        Giver("Gus", Mechanic(Labour.Serve), Speakers.Gus, QuestType.Repeatable, offers: 4).At(Gus, 90),
        .. telephones.Select(static at => Giver("Telephone", Telephone.Build(), Speakers.Nora + Speakers.OnThePhone,
            QuestType.Unrepeatable, offers: 1, Telephone.Height + 0.5f).At(at.Place, at.Yaw)),
    ];

    static SceneObject Giver(string name, SceneObject person, int nameID, QuestType type, int offers, float height = 2.25f)
    {
        var sign = Resources.Load<SceneObject>("Effects/PersonMark")!.Copy().At(new(0, height, 0))
            .With(new MakingWay { gone = 2.5f, whole = 5 });
        return new(name)
        {
            Tag = Tags.Interaction,
            Components =
            {
                new QuestProvider
                {
                    nameID = nameID, captionID = nameID, questType = type, maxOffersCount = offers, icon = UiKit.Icon("Quest"),
                    headHeight = 2.1f,
                    sign = sign,
                },
            },
            Children = { person, sign },
        };
    }

    [Template("Characters/Reporter")]
    static SceneObject ReporterFigure() => new Figure(Physique.Woman, Palette.Skins[1], 0.98f,
        Faces.Woman(Palette.Skins[1], Hair.Red, Palette.Leaf), Hair.Bob(Hair.Red), Extras.Glasses(Palette.Ink),
        Tops.Jacket(Palette.Yellow, Palette.Chalk),
        Bottoms.Trousers(Palette.Slate), Shoes.Boots(Palette.DarkWood)).Build("Nora").Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");

    [Template("Characters/Mechanic")]
    static SceneObject MechanicFigure() => new Figure(Physique.Heavy, Palette.Skins[3], 1.02f,
        Faces.Man(Palette.Skins[3], Palette.Steel), Hair.Beard(Palette.Steel), Hair.Cropped(Palette.Steel), Extras.Cap(Palette.Red),
        Tops.Shirt(Palette.Blue),
        Bottoms.Trousers(Palette.Blue.Darker(0.2f)),
        Shoes.Boots(Palette.Ink)).Build("Gus").Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");

    /// <summary>Away from their places, for once.</summary>
    public static SceneObject[] Friends(AnimationClip pastime) => [Reporter(pastime), Mechanic(pastime)];

    static SceneObject Reporter(AnimationClip pastime) => Standing("Reporter").Busy(Solo.Of(pastime)).Speaking(Speakers.Nora);

    static SceneObject Mechanic(AnimationClip pastime) => Standing("Mechanic").Busy(Solo.Of(pastime)).Speaking(Speakers.Gus);

    static SceneObject Standing(string name) =>
        Resources.Load<SceneObject>($"Characters/{name}")!.Copy().Staying().With(new ComesRound());
}
