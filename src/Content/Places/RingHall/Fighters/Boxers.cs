/*
 * Builds two sparring partners and supplies the trunks and gloves that Contenders uses too. Each
 * partner is a Figure dressed in pieces, which the private Alive builds and turns into a character
 * with the enemy tag and layer.
 */
using Content.Bystanders;
using Content.People;

namespace Content.Places.RingHall.Fighters;

/// <summary>Those who train for the ring, in trunks and gloves.</summary>
static class Boxers
{
    static readonly Color[] skins = Palette.Skins;
    static readonly Color black = Palette.Ink, red = Hair.Red;

    public static SceneObject Southpaw() => Alive("Sparring partner", new(Physique.Man, skins[1], 0.98f,
        Faces.Man(skins[1], red), Hair.Short(red), Tops.TankTop(Palette.Chalk), Trunks(Palette.Blue, Palette.Chalk),
        Gloves(Palette.Blue), Shoes.Sneakers(Palette.Chalk, black)));

    public static SceneObject Rookie() => Alive("Sparring partner", new(Physique.Hero, skins[4], 1.02f,
        Faces.Man(skins[4], black), Hair.Cropped(black), Trunks(Palette.Orange, black), Gloves(Palette.Yellow),
        Shoes.Sneakers(black, Palette.Chalk)));

    /// <summary>
    /// The Alive called in here takes a tag, a layer and an animator path. It is another method, so
    /// this does not call itself.
    /// </summary>
    static SceneObject Alive(string name, Figure figure) =>
        figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human").Vulnerable().Firm();

    /// <summary>Wide ones with a broad belt.</summary>
    public static Piece Trunks(Color color, Color trim) => new("Trunks", Skin.Hips, (into, body) =>
    {
        // The shorts go into the same mesh builder as the belt, so together they make one piece.
        Bottoms.Shorts(color).Cut(into, body);
        into.Tube(Chain.Trunk, trim, body.Trunk.Cut(0.98f, 1.05f, 0.014f));
    });

    public static Piece Gloves(Color color) => new("Gloves", Skin.Hands, (into, body) =>
    {
        Bodies.Hands(into, color, 0.05f);
        // The cuff takes a darker shade of the glove's own colour, so a caller chooses only one.
        into.Tubes(Chain.LeftArm, color.Darker(0.25f), body.Arm.Cut(-0.46f, -0.54f, 0.022f));
    });
}
