using Content.Bystanders;
using Content.People;
using Content.Things;

namespace Content.Quests;

/// <summary>Those of whom the story tells, each known by his clothes. They live in the city like everybody else.</summary>
static class Cast
{
    static readonly Color[] skins = Palette.Skins;
    static readonly Color grey = Palette.Steel, brown = Palette.DarkWood, black = Palette.Ink;

    /// <summary>Retired, with time for every crossword.</summary>
    public static SceneObject Reader => Citizens.Neighbour(Resources.Load<SceneObject>("People/Man05")!.Copy());

    public static SceneObject Printer => Person("Printer", Physique.Heavy, skins[2], Faces.Man(skins[2], black), Hair.Cropped(black),
        Extras.Cap(Palette.Chalk), Tops.TShirt(Palette.Slate), Bottoms.Trousers(Palette.Ink), Shoes.Boots(black));

    public static SceneObject Foreman => Person("Foreman", Physique.Heavy, skins[1], Faces.Man(skins[1], Hair.Red), Hair.Beard(Hair.Red),
        Hair.Cropped(Hair.Red), Extras.Cap(Palette.Yellow), Tops.Jacket(Palette.Orange, Palette.Chalk), Bottoms.Jeans(Palette.Slate),
        Shoes.Boots(brown));

    public static SceneObject Tailor => Person("Tailor", Physique.Man with { Waist = 0.94f, Arms = 0.94f }, skins[3],
        Faces.Man(skins[3], black), Hair.Quiff(black), Extras.Glasses(Palette.Gold), Tops.Shirt(Palette.Rose),
        Bottoms.Trousers(Palette.Violet.Darker(0.3f)), Shoes.Flats(brown));

    public static SceneObject Doorman => Person("Doorman", Physique.Hero, skins[4], Faces.Man(skins[4], black), Hair.Cropped(black),
        Extras.PeakedCap(Palette.Violet, Palette.Gold), Tops.Jacket(Palette.Violet, Palette.Gold), Bottoms.Trousers(Palette.Ink),
        Shoes.Flats(black));

    public static SceneObject Professor => Person("Professor", Physique.Man, skins[0], Faces.Man(skins[0], grey), Hair.Curls(grey),
        Extras.Glasses(black), Tops.Jacket(Palette.Chalk, Palette.Teal), Bottoms.Trousers(Palette.Sand), Shoes.Flats(brown));

    public static SceneObject Bookkeeper => Person("Ada", Physique.Woman, skins[3], Faces.Woman(skins[3], black), Hair.Bun(black),
        Extras.Glasses(Palette.Red), Tops.Jacket(Palette.Slate, Palette.Chalk), Bottoms.Skirt(Palette.Slate), Shoes.Flats(black));

    static SceneObject Person(string name, Physique body, Color skin, params Piece[] looks) =>
        Citizens.Neighbour(new Figure(body, skin, 1, looks).Build(name).Alive(Tags.Enemy, Layers.Enemy, "Animators/Human"));
}
