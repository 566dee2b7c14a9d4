using Content.Clips;
using Content.People;
using Content.TownSquare.People;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Who is here today: two colleagues at work and customers in all states of hair.</summary>
static class SalonPeople
{
    static readonly AnimatorController seated = Doing("Seated", Resting.Sit);

    public static SceneObject Build() => new("People")
    {
        Children =
        {
            HairCutting.Colleague().At(Stations.X(0), 0, Stations.ChairsAt - 0.85f),
            InCape(Guest("Patient customer", Physique.Man, 2, Palette.Red, WildHair.Cloud(Palette.Red.Darker(0.2f)), Tops.TShirt(Palette.Chalk)))
                .At(Stations.X(0), 0.16f, Stations.ChairsAt + 0.36f),
            Seat(Guest("Rocker", Physique.Heavy, 0, Palette.Green, WildHair.Mohawk(Palette.Green), Tops.TankTop(Palette.Ink)),
                WaitingCorner.Seats[1]),
            Seat(Guest("Countess", Physique.Woman, 1, Palette.Violet, WildHair.Tower(Palette.Lilac), Tops.Shirt(Palette.Violet)),
                WaitingCorner.Seats[3]),
            Seat(Guest("Neighbour", Physique.Woman, 3, Palette.Ink, WildHair.Curlers(Palette.DarkWood, Palette.Rose), Tops.Shirt(Palette.Teal)),
                DryerCorner.Seats[1], yaw: 90),
            HairCutting.Staff("Receptionist", Idling.Idle, Hair.Quiff(Palette.Teal), Physique.Man, Palette.Skins[3])
                .At(Reception.Behind.X, 0, Reception.Behind.Z, yaw: -90),
        },
    };

    /// <summary>Only ever plays one movement.</summary>
    public static AnimatorController Doing(string name, AnimationClip clip) => new(name)
    {
        bools = ["OnGround"], Layers = { new("Base Layer") { States = { new("Grounded", clip) } } },
    };

    /// <summary>Stays where it is whoever bumps into it, and looks up when the player comes by.</summary>
    public static SceneObject Settled(SceneObject person, AnimatorController controller)
    {
        person.Find<Animator>()!.controller = controller;
        person.Find<Body>()!.isKinematic = true;
        return person.With(new Glance());
    }

    static SceneObject Guest(string name, Physique body, int skin, Color brows, Piece hair, Piece top)
    {
        var color = Palette.Skins[skin];
        return Settled(new Figure(body, color, body == Physique.Woman ? 0.95f : 1,
            body == Physique.Woman ? Faces.Woman(color, brows) : Faces.Man(color, brows), hair, top,
            Bottoms.Jeans(Palette.Slate), Shoes.Sneakers(Palette.Chalk, Palette.Red)).Build(name)
            .Alive(Tags.Enemy, Layers.Enemy, "Animators/Human"), seated);
    }

    static SceneObject Seat(SceneObject guest, Vector3 seat, float yaw = 0)
    {
        var feet = seat + Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * Chairs.Knees;
        return guest.At(feet.X, 0, feet.Z, yaw);
    }

    /// <summary>Keeps the hair off the clothes.</summary>
    static SceneObject InCape(SceneObject guest)
    {
        guest.Children.Add(new SceneObject("Cape") { Components = { new MeshRenderer { mesh = cape } } });
        return guest;
    }

    static readonly Mesh cape = Shapes.Lathe(
            [new(0.08f, 1.13f), new(0.12f, 1.09f), new(0.27f, 1), new(0.32f, 0.8f), new(0.36f, 0.5f), new(0.4f, 0.3f)], 16)
        .Bent(corner => corner with { Z = corner.Z * (corner.Z > 0 ? 1 + (1.1f - corner.Y) * 0.9f : 0.8f) - 0.3f })
        .Tinted(Palette.Butter);
}
