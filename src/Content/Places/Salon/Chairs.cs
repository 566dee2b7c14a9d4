/*
 * Builds the salon's seats in two steps. Barber, Waiting and Drying give the furniture alone;
 * ForCutting and ForWaiting then add the component that makes it usable, along with the places it
 * refers to. Those places are children of the chair and so move and turn with it. Both go through
 * For, which adds to the chair at each call and so belongs once on a chair.
 */
using App.Minigames.HairDressing;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Seats, from which one looks towards z. Those at which customers are seen to know where these stand and sit.</summary>
static class Chairs
{
    /// <summary>From the middle of a seat to the feet of whoever sits there.</summary>
    public const float Knees = 0.36f;

    /// <summary>The height of a barber chair's foot rest.</summary>
    const float FootRest = 0.16f;

    /// <summary>From the middle of a seat to whoever stands before it.</summary>
    const float Standing = 0.85f;

    public static SceneObject Barber(string name) => Furniture(name, barber, new(0.75f, 1.2f, 0.8f));

    /// <summary>
    /// The armchair is built anew at each call because of its colour, while the barber chair and
    /// the drying seat share one mesh each.
    /// </summary>
    public static SceneObject Waiting(string name, Color color) => Furniture(name, Armchair(color), new(0.8f, 0.9f, 0.7f));

    /// <summary>A waiting place under a hood that dries hair.</summary>
    public static SceneObject Drying(string name) =>
        Furniture(name, drying, new(0.75f, 1, 0.75f)).With(Scenery("Hood", hood).Coated(SalonRoom.Polished));

    /// <summary>The player cuts hair here.</summary>
    public static BarberChair ForCutting(this SceneObject chair) => chair.For(new BarberChair
    {
        // Beside the head, so that both faces are seen.
        barberActionPosition = chair.Place("Barber", 0.5f, 0, -0.75f),
    }, FootRest, eyes: new(0, 1.52f, 0.95f));

    /// <summary>
    /// The feet rest on the floor, hence 0, and the camera stands further off than at a barber
    /// chair.
    /// </summary>
    public static WaitingChair ForWaiting(this SceneObject chair) => chair.For(new WaitingChair(), 0, eyes: new(0, 1.4f, 1.8f));

    /// <summary>
    /// Returns the seat and not the chair, in its own type, so that the caller can go on with a
    /// BarberChair or a WaitingChair.
    /// </summary>
    static T For<T>(this SceneObject chair, T seat, float feet, Vector3 eyes) where T : ChairBase
    {
        seat.stayTransform = chair.Place("Stay", 0, 0, Standing);
        // Marks the feet and not the seat: on the foot rest at 0.16 in a barber chair, on the
        // floor elsewhere.
        seat.sitTransform = chair.Place("Sit", 0, feet, Knees);
        seat.cameraPosition = chair.Place("Camera", eyes.X, eyes.Y, eyes.Z);
        chair.Components.Add(seat);
        return seat;
    }

    /// <summary>
    /// In the chair's own measures, with z to the front. No turn is given, so the place faces as
    /// the chair does.
    /// </summary>
    static Transform Place(this SceneObject chair, string name, float x, float y, float z)
    {
        var place = new SceneObject(name).At(x, y, z);
        chair.Children.Add(place);
        return place.Transform;
    }

    static SceneObject Furniture(string name, Mesh mesh, Vector3 size) => Solid(name, mesh, size).Coated(SalonRoom.Polished);

    /// <summary>
    /// Must stay above the meshes: static fields are filled from top to bottom, and barber and
    /// drying read this colour while they are built.
    /// </summary>
    static readonly Color chrome = Palette.Steel.Lighter(0.3f);

    /// <summary>
    /// The foot rest is 0.04 thick and set 0.02 below FootRest, so its upper face lies exactly
    /// where the customer's feet are placed.
    /// </summary>
    static readonly Mesh barber = Shapes.Combine(
        Shapes.Lathe([new(0, 0.46f), new(0.07f, 0.46f), new(0.07f, 0.1f), new(0.2f, 0.07f), new(0.36f, 0.03f), new(0.36f, 0)], 20)
            .Tinted(chrome),
        Shapes.Block(0.6f, 0.16f, 0.56f, 0.05f).Moved(0, 0.54f, 0).Tinted(Palette.Red),
        Shapes.Block(0.56f, 0.7f, 0.14f, 0.05f).Turned(pitch: -8).Moved(0, 0.96f, -0.32f).Tinted(Palette.Red),
        Shapes.Block(0.3f, 0.16f, 0.11f, 0.04f).Moved(0, 1.38f, -0.38f).Tinted(Palette.Red.Darker(0.15f)),
        Box(chrome, 0.62f, 0.03f, 0.58f, 0, 0.43f), Arm(-1), Arm(1),
        Box(chrome, 0.05f, 0.04f, 0.4f, -0.16f, 0.2f, 0.38f), Box(chrome, 0.05f, 0.04f, 0.4f, 0.16f, 0.2f, 0.38f),
        Shapes.Block(0.44f, 0.04f, 0.26f, 0.015f).Moved(0, FootRest - 0.02f, 0.52f).Tinted(chrome));

    /// <summary>
    /// The side is -1 or 1. Both struts end at 0.8, inside the pad, which begins at 0.79, so no gap
    /// shows.
    /// </summary>
    static Mesh Arm(float side) => Shapes.Combine(
        Shapes.Block(0.09f, 0.06f, 0.46f, 0.025f).Moved(side * 0.35f, 0.82f, -0.04f).Tinted(Palette.Chalk),
        Beam(chrome, new(side * 0.35f, 0.5f, 0.1f), new(side * 0.35f, 0.8f, 0.14f), 0.035f),
        Beam(chrome, new(side * 0.35f, 0.5f, -0.16f), new(side * 0.35f, 0.8f, -0.22f), 0.035f));

    /// <summary>
    /// The legs are 0.28 high and the seat begins at 0.26, so they end hidden inside it.
    /// </summary>
    static Mesh Armchair(Color color) => Shapes.Combine(
        Shapes.Block(0.64f, 0.2f, 0.62f, 0.06f).Moved(0, 0.36f, 0).Tinted(color),
        Shapes.Block(0.78f, 0.62f, 0.16f, 0.06f).Turned(pitch: -10).Moved(0, 0.68f, -0.33f).Tinted(color.Darker(0.08f)),
        Shapes.Block(0.12f, 0.34f, 0.62f, 0.05f).Moved(-0.38f, 0.47f, -0.02f).Tinted(color.Darker(0.08f)),
        Shapes.Block(0.12f, 0.34f, 0.62f, 0.05f).Moved(0.38f, 0.47f, -0.02f).Tinted(color.Darker(0.08f)),
        Legs(0.3f, 0.24f, 0.28f));

    static Mesh Legs(float x, float z, float height)
    {
        // Thinner at the floor than at the seat.
        var leg = Post(Palette.Wood, 0.018f, height, top: 0.03f);
        return Shapes.Combine(leg.Moved(-x, 0, -z), leg.Moved(x, 0, -z), leg.Moved(-x, 0, z), leg.Moved(x, 0, z));
    }

    /// <summary>
    /// An armchair with a stand behind it, whose beam reaches forward at 1.6 to carry the hood. The
    /// hood is a mesh of its own, so its place must be changed along with this beam.
    /// </summary>
    static readonly Mesh drying = Shapes.Combine(
        Armchair(Palette.Mint.Darker(0.1f)),
        Post(chrome, 0.3f, 0.04f, 0, 0, -0.55f, 14), Post(chrome, 0.03f, 1.62f, 0, 0, -0.55f, 8),
        Beam(chrome, new(0, 1.6f, -0.55f), new(0, 1.6f, -0.15f), 0.05f));

    /// <summary>Open at the front, so that one sees who sits below.</summary>
    static readonly Mesh hood = Shapes.Combine(
        Shapes.Lathe(
            [new(0, 1.86f), new(0.14f, 1.84f), new(0.26f, 1.73f), new(0.31f, 1.56f), new(0.31f, 1.42f), new(0.28f, 1.42f),
             new(0.27f, 1.56f), new(0.22f, 1.68f), new(0, 1.78f)], 18)
            .Tinted(Palette.Butter).Turned(pitch: -16).Moved(0, -0.14f, 0.42f),
        Shapes.Cylinder(0.05f, 0.07f, 10).Moved(0, 1.66f, -0.1f).Tinted(Palette.Red));
}
