/*
 * Places the staff and the customers, who are all dressed by Person and differ in body, skin, hair
 * and clothes. Guest adds a sitting pose, so its result has to be put on a seat, either through On
 * or with the same offset by Chairs.Knees. Positions come from Stations, Reception and the two
 * corners with seats, so people follow when that furniture moves. The customer in the barber's
 * chair also wears a cape, a rigid mesh on the figure's root.
 */
using Content.Bystanders;
using Content.Clips;
using Content.People;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Who is here today: two colleagues at work and customers in all states of hair.</summary>
static class SalonPeople
{
    public static SceneObject Build() => new("People")
    {
        Children =
        {
            Colleague.Build().At(Stations.X(0), 0, Stations.ChairsAt - 0.85f),
            Staff("Receptionist", Physique.Man, 3, Hair.Quiff(Palette.Teal)).Busy(Solo.Of(Idling.Idle))
                .At(Reception.Behind, yaw: -90),
            Guest("Patient customer", Physique.Man, 2, WildHair.Cloud(Palette.Red.Darker(0.2f)), Tops.TShirt(Palette.Chalk))
                .With(new MeshRenderer { mesh = cape }).At(Stations.X(0), 0.16f, Stations.ChairsAt + Chairs.Knees),
            Guest("Rocker", Physique.Heavy, 0, WildHair.Mohawk(Palette.Green), Tops.TankTop(Palette.Ink))
                .On(WaitingCorner.Seats[1]),
            Guest("Countess", Physique.Woman, 1, WildHair.Tower(Palette.Lilac), Tops.Shirt(Palette.Violet))
                .On(WaitingCorner.Seats[3]),
            Guest("Neighbour", Physique.Woman, 3, WildHair.Curlers(Palette.DarkWood, Palette.Rose), Tops.Shirt(Palette.Teal))
                .On(DryerCorner.Seats[1], yaw: 90),
        },
    };

    /// <summary>In the shop's own colours.</summary>
    public static SceneObject Staff(string name, Physique body, int skin, Piece hair) => Person(
        name, body, skin, hair, Tops.Shirt(Palette.Rose), Bottoms.Trousers(Palette.Ink),
        Shoes.Sneakers(Palette.Chalk, Palette.Teal));

    /// <summary>
    /// Sitting is set here for everyone, whereas Staff leaves the choice of a clip to its caller.
    /// </summary>
    static SceneObject Guest(string name, Physique body, int skin, Piece hair, Piece top) => Person(
        name, body, skin, hair, top, Bottoms.Jeans(Palette.Slate), Shoes.Sneakers(Palette.Chalk, Palette.Red))
        .Busy(Solo.Sitting);

    /// <summary>Looks up when the player comes by.</summary>
    static SceneObject Person(string name, Physique body, int skin, params Piece[] clothes)
    {
        // The index is not wrapped, so skin must lie within Palette.Skins.
        var color = Palette.Skins[skin];
        // Only Physique.Woman gets the woman's face; Man and Heavy share the other one.
        var head = body == Physique.Woman ? Faces.Woman(color, Palette.DarkWood) : Faces.Man(color, Palette.DarkWood);
        // Staff and customers alike carry the Enemy tag and layer, so whatever searches for these
        // will find them too.
        return new Figure(body, color, body == Physique.Woman ? 0.95f : 1, [head, .. clothes]).Build(name)
            .Alive(Tags.Enemy, Layers.Enemy, "Animators/Human").Firm().With(new Glance());
    }

    static SceneObject On(this SceneObject guest, Vector3 seat, float yaw = 0)
    {
        // A figure is placed by its feet, which are in front of the seat by the length of
        // Chairs.Knees. The offset turns with the guest: at yaw 0 it goes towards +z, at yaw 90
        // towards +x, as for the neighbour under the dryer.
        var feet = seat + Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * Chairs.Knees;
        return guest.At(feet, yaw);
    }

    /// <summary>Keeps the hair off the clothes of somebody who sits.</summary>
    static readonly Mesh cape = Shapes.Lathe(
            [new(0.08f, 1.13f), new(0.12f, 1.09f), new(0.27f, 1), new(0.32f, 0.8f), new(0.36f, 0.5f), new(0.4f, 0.3f)], 16)
        .Bent(corner => corner with { Z = corner.Z * (corner.Z > 0 ? 1 + (1.1f - corner.Y) * 0.9f : 0.8f) - 0.3f })
        .Tinted(Palette.Butter);
}
