/*
 * Builds the people and props for the scenes that errands lead to, and hands each back as a scene
 * object for the caller to place. Invented people pass through Person, most by way of Guest, while
 * others start from a ready bystander; both then get a pastime and, where they talk, a speaker.
 * Props wrap the meshes at the bottom. Those are made once and shared, whereas every call
 * assembles new objects around them.
 */
using Content.Bystanders;
using Content.City.Props.Grounds;
using Content.Clips;
using Content.Clips.Streets;
using Content.People;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>What is going on where an errand leads, with everybody who belongs there. It all looks along z.</summary>
static class Occasions
{
    /// <summary>Two say yes, two clap, and one plays.</summary>
    public static SceneObject Wedding() => new("Wedding")
    {
        Children =
        {
            YardThings.Pergola(),
            Guest(new(Physique.Woman, Palette.Skins[1], 0.95f, Faces.Woman(Palette.Skins[1], Hair.Red), Hair.Bun(Hair.Red),
                Bottoms.Dress(Palette.Chalk), Shoes.Flats(Palette.Chalk)), Meeting.Laugh).At(-0.4f, 0, 0.3f, 75),
            Guest(new(Physique.Man, Palette.Skins[4], 1, Faces.Man(Palette.Skins[4], Palette.Ink), Hair.Cropped(Palette.Ink),
                Tops.Jacket(Palette.Ink, Palette.Chalk), Bottoms.Trousers(Palette.Ink), Shoes.Flats(Palette.Ink)), Meeting.Listen)
                .At(0.4f, 0, 0.3f, -75),
            Bystander.Person("Woman02").With(new ComesRound()).Busy(Solo.Of(Leisure.Applaud)).At(-1.9f, 0, 3.6f, 170),
            Bystander.Person("Man05").With(new ComesRound()).Busy(Solo.Of(Leisure.Applaud)).At(-1, 0, 4, 180),
            Bystander.Person("Man03").With(new ComesRound()).Busy(Solo.Of(Labour.Strum))
                .Holding(Resources.Load<SceneObject>("Belongings/PlayedGuitar")!.Copy(), HumanBone.Chest).At(2.6f, 0, 2.2f, 215),
        },
    };

    /// <summary>Her leg is in plaster, and her armchair on the pavement.</summary>
    public static SceneObject Rosa() => Person(new(Physique.Woman, Palette.Skins[3], 0.96f, Faces.Woman(Palette.Skins[3], Palette.Ink),
        Hair.Curls(Palette.Ink), Tops.Shirt(Palette.Red), Bottoms.Shorts(Palette.Blue), Shoes.Flats(Palette.Ink)))
        .Seated().With(new ComesRound()).Busy(Solo.Sitting).Speaking(Speakers.Rosa)
        .Holding(new("Plaster") { Components = { new MeshRenderer { mesh = plaster } } }, HumanBone.RightLowerLeg);

    /// <summary>
    /// Rosa herself isn't among the children, so whoever places her has to match this origin, where
    /// the armchair stands. The lamp goes 0.95 to one side and the boxes 1.1 to the other, and only
    /// these two are made to fall or burst.
    /// </summary>
    public static SceneObject Belongings() => new("Rosa's things")
    {
        Children =
        {
            Solid("Armchair", armchair, new(0.95f, 0.45f, 0.9f)),
            Solid("Floor lamp", lamp, new(0.3f, 1.7f, 0.3f)).Falling(6, 400).At(-0.95f, 0, -0.1f),
            Solid("Boxes", boxes, new(0.7f, 0.9f, 0.6f)).Bursting(12, 600).At(1.1f, 0, 0, 12),
        },
    };

    /// <summary>What he says, Rosa repeats. But he has to be on his feet for it.</summary>
    public static SceneObject Landlord() => Bystander.Person("Man02").With(new ComesRound()).With(new Speaker())
        .Busy(Solo.Of(Meeting.Argue));

    /// <summary>Always at the door, also for those who bring no soup.</summary>
    public static SceneObject Sergeant() => Bystander.Person("Policewoman").With(new ComesRound()).Busy(Solo.Of(Meeting.Listen))
        .Speaking(Speakers.Sergeant);

    /// <summary>
    /// Guest makes him stand and hail, and Speaking comes last to add the speaker that carries his
    /// name.
    /// </summary>
    public static SceneObject Postman() => Guest(new(Physique.Man, Palette.Skins[0], 0.97f, Faces.Man(Palette.Skins[0], Palette.Steel),
        Hair.Cropped(Palette.Steel), Extras.PeakedCap(Palette.Blue, Palette.Yellow), Tops.Jacket(Palette.Blue, Palette.Yellow),
        Bottoms.Shorts(Palette.Blue.Darker(0.2f)), Shoes.Boots(Palette.Ink)), Meeting.Hail).Speaking(Speakers.Postman);

    /// <summary>
    /// The size is written by hand and doesn't follow from the mesh: 1.1 is the height of the
    /// handle, so change both together.
    /// </summary>
    public static SceneObject PostCart() => Solid("Post cart", cart, new(1, 1.1f, 1.5f)).Falling(30, 1500);

    /// <summary>
    /// For those on their feet. Rosa goes straight to Person instead, because she needs Seated
    /// where this adds Staying.
    /// </summary>
    static SceneObject Guest(Figure figure, AnimationClip pastime) =>
        Person(figure).Staying().With(new ComesRound()).Busy(Solo.Of(pastime));

    /// <summary>
    /// Gives a body, tag, layer and animator, but no posture or pastime; the caller has to add
    /// those.
    /// </summary>
    static SceneObject Person(Figure figure) => figure.Build("Guest").Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");

    /// <summary>
    /// Hangs on the bone of the lower leg, hence the shift of 0.2 down from the joint to the shin.
    /// </summary>
    static readonly Mesh plaster = Shapes.Cylinder(0.085f, 0.36f, 10).Moved(0, -0.2f, 0).Tinted(Palette.Chalk);

    /// <summary>
    /// The back is at negative z, so the chair looks along z. The arms reach 0.42 + 0.09 = 0.51 to
    /// each side, just past the seat's 0.475, which keeps their outer faces from coinciding.
    /// </summary>
    static readonly Mesh armchair = Shapes.Combine(
        Box(Palette.Terracotta, 0.95f, 0.42f, 0.85f), Box(Palette.Terracotta.Darker(0.1f), 0.95f, 1, 0.22f, 0, 0, -0.4f),
        Box(Palette.Terracotta.Darker(0.1f), 0.18f, 0.62f, 0.85f, -0.42f),
        Box(Palette.Terracotta.Darker(0.1f), 0.18f, 0.62f, 0.85f, 0.42f));

    /// <summary>
    /// The pole ends at 1.5, inside the shade that spans 1.4 to 1.68, so no gap shows between them.
    /// </summary>
    static readonly Mesh lamp = Shapes.Combine(
        Post(Palette.DarkWood, 0.16f, 0.04f), Post(Palette.DarkWood, 0.02f, 1.5f),
        Post(Palette.Butter, 0.22f, 0.28f, 0, 1.4f, 0, 10, 0.14f));

    /// <summary>
    /// Each rests on the one below: 0.45, then 0.45 + 0.35 = 0.8. Whoever changes a height has to
    /// move everything above it.
    /// </summary>
    static readonly Mesh boxes = Shapes.Combine(
        Box(Palette.Sand, 0.7f, 0.45f, 0.6f), Box(Palette.Sand.Darker(0.15f), 0.5f, 0.35f, 0.45f, 0.05f, 0.45f),
        Box(Palette.Leaf, 0.16f, 0.3f, 0.16f, 0.1f, 0.8f));

    /// <summary>With what the wind has left in it.</summary>
    static readonly Mesh cart = Shapes.Combine(
        Box(Palette.Yellow, 0.9f, 0.6f, 1.3f, 0, 0.35f), Box(Palette.Ink, 0.8f, 0.02f, 1.2f, 0, 0.95f),
        Shapes.Cylinder(0.22f, 0.06f, 12).Turned(roll: 90).Moved(-0.48f, 0.22f, 0).Tinted(Palette.Ink),
        Shapes.Cylinder(0.22f, 0.06f, 12).Turned(roll: 90).Moved(0.48f, 0.22f, 0).Tinted(Palette.Ink),
        Beam(Palette.Slate, new(-0.4f, 0.8f, -0.65f), new(-0.4f, 1.1f, -0.95f), 0.05f),
        Beam(Palette.Slate, new(0.4f, 0.8f, -0.65f), new(0.4f, 1.1f, -0.95f), 0.05f),
        Beam(Palette.Slate, new(-0.4f, 1.1f, -0.95f), new(0.4f, 1.1f, -0.95f), 0.05f),
        Box(Palette.Terracotta.Lighter(0.2f), 0.35f, 0.25f, 0.3f, 0.1f, 0.95f, 0.2f));
}
