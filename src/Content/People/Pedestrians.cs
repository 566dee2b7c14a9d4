/*
 * Describes the passers-by and the police as templates, one method for each person. A method puts
 * together a Figure from a physique, a skin, a number and the pieces of face, hair and clothes,
 * and Person builds it and brings it to life. Unlike the heroes, who go through BuildDressed and a
 * wardrobe, these people are built with the one outfit listed here. The name in the template's
 * path and the one given to Person are the same throughout, so rename both together.
 */
namespace Content.People;

/// <summary>The people in the streets.</summary>
static class Pedestrians
{
    /// <summary>
    /// The palette's own array and not a copy, so nothing may be written into it. The people below
    /// use places 0 to 4, so it needs at least five skins.
    /// </summary>
    static readonly Color[] skins = Palette.Skins;
    /// <summary>
    /// Used for hair and clothes alike: another black would change shoes and shorts as well as
    /// hair. Grey is only for the hair of Man05.
    /// </summary>
    static readonly Color black = Palette.Ink, brown = Palette.DarkWood, grey = Palette.Steel;
    static readonly Color blond = Hair.Blond, red = Hair.Red;
    static readonly Color denim = Color.Hex(0x2F4E78), khaki = Color.Hex(0xB79F74);

    /// <summary>
    /// The skin is named twice, once for the body and once for the face, and both must be the same,
    /// or the head would not match the neck. The face also takes the colour of the hair.
    /// </summary>
    [Template("People/Man01")]
    static SceneObject Man01() => Person("Man01", new(Physique.Man, skins[0], 1,
        Faces.Man(skins[0], brown), Hair.Short(brown), Tops.TShirt(Palette.Red), Bottoms.Jeans(denim),
        Shoes.Sneakers(Palette.Chalk, black)));

    /// <summary>On the way to the office.</summary>
    [Template("People/Man02")]
    static SceneObject Man02() => Person("Man02", new(Physique.Man, skins[3], 1.03f,
        Faces.Man(skins[3], black), Hair.Beard(black), Hair.Cropped(black), Tops.Jacket(Palette.Slate, Palette.Chalk),
        Bottoms.Trousers(Palette.Slate.Darker(0.15f)), Shoes.Flats(black)));

    /// <summary>A traveller.</summary>
    [Template("People/Man03")]
    static SceneObject Man03() => Person("Man03", new(Physique.Man, skins[1], 0.98f,
        Faces.Man(skins[1], blond, Palette.Blue), Hair.Short(blond), Extras.Cap(Palette.Orange), Tops.TShirt(Palette.Mint),
        Bottoms.Shorts(khaki), Shoes.Sneakers(Palette.Orange, Palette.Chalk), Extras.Backpack(Palette.Teal)));

    /// <summary>
    /// Takes the heavy physique as it is. Man05 starts from the same one and changes waist and
    /// arms, so a change to it reaches both.
    /// </summary>
    [Template("People/Man04")]
    static SceneObject Man04() => Person("Man04", new(Physique.Heavy, skins[2], 0.99f,
        Faces.Man(skins[2], black), Hair.Quiff(black), Tops.Hoodie(Palette.Yellow.Darker(0.08f)), Bottoms.Jeans(Palette.Slate),
        Shoes.Sneakers(Palette.Red, Palette.Chalk)));

    /// <summary>Retired, with time for everybody.</summary>
    [Template("People/Man05")]
    static SceneObject Man05() => Person("Man05", new(Physique.Heavy with { Waist = 1.25f, Arms = 1 }, skins[0], 0.95f,
        Faces.Man(skins[0], grey, Palette.Blue), Hair.Beard(grey), Hair.Cropped(grey), Extras.Glasses(Palette.Iron),
        Tops.Shirt(Palette.Haze), Bottoms.Trousers(khaki), Shoes.Flats(brown)));

    /// <summary>
    /// "With" makes a changed copy, so the broader shoulders are his alone and the hero's physique
    /// stays as it was.
    /// </summary>
    [Template("People/Man06")]
    static SceneObject Man06() => Person("Man06", new(Physique.Hero with { Shoulders = 1.06f }, skins[4], 1.04f,
        Faces.Man(skins[4], black), Hair.Curls(black), Tops.TankTop(Palette.Blue), Bottoms.Shorts(black),
        Shoes.Sneakers(Palette.Yellow, Palette.Chalk)));

    [Template("People/Woman01")]
    static SceneObject Woman01() => Person("Woman01", new(Physique.Woman, skins[1], 0.94f,
        Faces.Woman(skins[1], brown), Hair.Long(brown), Tops.Shirt(Palette.Teal), Bottoms.Skirt(Palette.Butter),
        Shoes.Flats(Palette.Brick)));

    /// <summary>
    /// A dress takes the place of both top and bottom, so there is no piece from Tops here.
    /// </summary>
    [Template("People/Woman02")]
    static SceneObject Woman02() => Person("Woman02", new(Physique.Woman, skins[4], 0.96f,
        Faces.Woman(skins[4], black), Hair.Curls(black), Bottoms.Dress(Palette.Violet), Shoes.Flats(Palette.Gold)));

    /// <summary>Out for a run.</summary>
    [Template("People/Woman03")]
    static SceneObject Woman03() => Person("Woman03", new(Physique.Woman, skins[0], 0.95f,
        Faces.Woman(skins[0], red, Palette.Leaf), Hair.Ponytail(red), Tops.TankTop(Palette.Rose), Bottoms.Shorts(black),
        Shoes.Sneakers(Palette.Teal, Palette.Chalk)));

    /// <summary>
    /// The bun brings its own combed hair with it, so no second haircut is needed.
    /// </summary>
    [Template("People/Woman04")]
    static SceneObject Woman04() => Person("Woman04", new(Physique.Woman, skins[2], 0.93f,
        Faces.Woman(skins[2], black), Hair.Bun(black), Tops.Jacket(Palette.Terracotta, Palette.Chalk), Bottoms.Jeans(denim),
        Shoes.Boots(brown)));

    /// <summary>On holiday.</summary>
    [Template("People/Woman05")]
    static SceneObject Woman05() => Person("Woman05", new(
        Physique.Woman with { Waist = 1.05f, Hips = 1.12f, Arms = 0.95f }, skins[0], 0.92f,
        Faces.Woman(skins[0], blond, Palette.Blue), Hair.Bob(blond), Extras.SunHat(Palette.Sand, Palette.Red),
        Bottoms.Dress(Palette.Haze), Shoes.Flats(Palette.Chalk)));

    /// <summary>
    /// Where a hat covers the crown, the bob's front goes from 0.014 to 0.004, while the back keeps
    /// its full 0.024 and more below the wool.
    /// </summary>
    [Template("People/Woman06")]
    static SceneObject Woman06() => Person("Woman06", new(Physique.Woman, skins[3], 0.97f,
        Faces.Woman(skins[3], black), Hair.Bob(black), Extras.Beanie(Palette.Red), Tops.Hoodie(Palette.Lilac),
        Bottoms.Trousers(black), Shoes.Sneakers(Palette.Chalk, Palette.Red)));

    /// <summary>
    /// The uniform is a row of pieces, spread into the list after face and hair. Both officers wear
    /// the same row, so a change to it dresses both anew.
    /// </summary>
    [Template("People/Policeman")]
    static SceneObject Policeman() => Person("Policeman", new(Physique.Hero with { Arms = 1.05f }, skins[2], 1,
        [Faces.Man(skins[2], black), Hair.Cropped(black), .. Uniforms.Police]));

    [Template("People/Policewoman")]
    static SceneObject Policewoman() => Person("Policewoman", new(Physique.Woman, skins[1], 0.96f,
        [Faces.Woman(skins[1], brown), Hair.Ponytail(brown), .. Uniforms.Police]));

    /// <summary>
    /// All of them, the police too, get the tag and layer of enemies, where Heroes.Dressed gives
    /// those of the player. Whatever looks for people by tag or layer finds peaceful walkers among
    /// them.
    /// </summary>
    static SceneObject Person(string name, Figure figure) =>
        figure.Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human");
}
