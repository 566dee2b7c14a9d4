/*
 * Builds the furniture of the homes as templates, whose last name part is the id that the points
 * in HomePlan ask for. A piece is a mesh combined from boxes, blocks and posts, given a size by
 * Solid or Tall; Resting then adds what the hero needs to lie, sit or eat there, with its sound
 * and icon. Pieces that can hide him have yielding meshes. In the measures, the y of a Box or Post
 * is its underside, while a Block is moved by its centre.
 */
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Homes;

/// <summary>For homes. It stands with its back to a wall and looks along z.</summary>
static class Furniture
{
    /// <summary>
    /// Shared by the pieces so that they match; many parts are lighter or darker shades of these,
    /// so a change here carries through to them.
    /// </summary>
    static readonly Color wood = Palette.Wood, cloth = Palette.Teal, linen = Palette.Chalk;

    /// <summary>Its head is at the wall behind.</summary>
    [Template("Furniture/bed")]
    static SceneObject Bed() => Solid("Bed", Shapes.Combine(
            Box(wood, 1.6f, 0.28f, 2.1f), Box(wood.Darker(0.15f), 1.7f, 1, 0.1f, z: -1.05f),
            Shapes.Block(1.5f, 0.2f, 2, 0.06f).Moved(0, 0.36f, 0).Tinted(linen),
            Shapes.Block(1.56f, 0.08f, 1.2f, 0.03f).Moved(0, 0.44f, 0.38f).Tinted(Palette.Blue),
            Shapes.Block(0.6f, 0.12f, 0.36f, 0.05f).Moved(-0.38f, 0.5f, -0.75f).Tinted(linen.Darker(0.06f)),
            Shapes.Block(0.6f, 0.12f, 0.36f, 0.05f).Moved(0.38f, 0.5f, -0.75f).Tinted(linen.Darker(0.06f))), new(1.6f, 0.46f, 2.1f))
        .Resting(RestType.LieDown, 0, 0, 0, isHome: true);

    /// <summary>
    /// The size ends at 0.46, about the top of the cushions: they are centred at 0.38 and 0.18
    /// thick, so they reach 0.47. The hero sits at x = 0.1, clear of the yellow pillow on the left.
    /// The low table is an object of its own with its own size; at z = 1.45 its near edge is at
    /// 1.175, which leaves about 0.7 m for his legs before the couch's front at 0.45.
    /// </summary>
    [Template("Furniture/couch")]
    static SceneObject Couch() => Solid("Couch", Shapes.Combine(
            Box(cloth.Darker(0.25f), 2.2f, 0.25f, 0.9f, y: 0.05f),
            Shapes.Block(0.85f, 0.18f, 0.7f, 0.06f).Moved(-0.44f, 0.38f, 0.08f).Tinted(cloth),
            Shapes.Block(0.85f, 0.18f, 0.7f, 0.06f).Moved(0.44f, 0.38f, 0.08f).Tinted(cloth),
            Shapes.Block(2.2f, 0.65f, 0.22f, 0.08f).Moved(0, 0.62f, -0.36f).Tinted(cloth),
            Shapes.Block(0.24f, 0.62f, 0.9f, 0.08f).Moved(-1, 0.34f, 0).Tinted(cloth),
            Shapes.Block(0.24f, 0.62f, 0.9f, 0.08f).Moved(1, 0.34f, 0).Tinted(cloth),
            Shapes.Block(0.4f, 0.36f, 0.14f, 0.05f).Turned(pitch: -14).Moved(-0.66f, 0.64f, -0.18f).Tinted(Palette.Yellow)),
            new(2.2f, 0.46f, 0.9f))
        .Resting(RestType.SitDown, 0.1f, 0, 0.42f, isHome: true)
        .With(Solid("Table", Shapes.Combine(Box(wood, 1.1f, 0.06f, 0.55f, y: 0.34f), Box(wood.Darker(0.2f), 0.9f, 0.34f, 0.08f),
            Box(Palette.Red, 0.22f, 0.03f, 0.3f, 0.25f, 0.4f), Post(linen, 0.05f, 0.1f, -0.2f, 0.4f, sides: 10)), new(1.1f, 0.4f, 0.55f))
                .At(0, 0, 1.45f));

    /// <summary>
    /// The id names a chair, but the piece is the whole dining table with two chairs. The size
    /// covers the table alone, 0.4 m to either side along z, and the chairs stand outside it. The
    /// hero takes the chair at z = 0.85: turned by 180 degrees he faces the table, with his feet at
    /// 0.5, just past its edge. He cannot begin the game here, since isHome is left out.
    /// </summary>
    [Template("Furniture/kitchenChair")]
    static SceneObject Table() => Solid("Dining table", Shapes.Combine(
            Box(wood, 1.5f, 0.05f, 0.8f, y: 0.71f), Box(wood.Darker(0.2f), 0.07f, 0.71f, 0.07f, -0.68f, z: -0.33f),
            Box(wood.Darker(0.2f), 0.07f, 0.71f, 0.07f, 0.68f, z: -0.33f),
            Box(wood.Darker(0.2f), 0.07f, 0.71f, 0.07f, -0.68f, z: 0.33f), Box(wood.Darker(0.2f), 0.07f, 0.71f, 0.07f, 0.68f, z: 0.33f),
            Post(linen, 0.15f, 0.02f, 0, 0.76f, 0.2f, 16), Post(Palette.Orange, 0.08f, 0.06f, 0, 0.78f, 0.2f, 10),
            Post(Palette.Haze, 0.04f, 0.12f, 0.25f, 0.76f, 0.15f, 10), Chair().Moved(0, 0, 0.85f),
            Chair().Turned(yaw: 180).Moved(0, 0, -0.85f)), new(1.5f, 0.76f, 0.8f))
        .Resting(RestType.Eat, 0, 180, 0.5f);

    /// <summary>Fridge, stove and sink in a row.</summary>
    [Template("Furniture/kitchen")]
    static SceneObject Kitchen() => Solid("Kitchen", Shapes.Combine(
            Box(Palette.Mint.Darker(0.12f), 3.8f, 0.84f, 0.58f, 0.5f), Box(Palette.DarkWood, 3.84f, 0.05f, 0.62f, 0.5f, 0.84f),
            Box(linen, 0.55f, 0.6f, 0.02f, -1, 0.14f, 0.3f), Box(linen, 0.55f, 0.6f, 0.02f, 1, 0.14f, 0.3f),
            Box(linen, 0.55f, 0.6f, 0.02f, 2, 0.14f, 0.3f),
            Box(Palette.Ink, 0.6f, 0.62f, 0.03f, 0, 0.12f, 0.3f), Box(Palette.Ink, 0.6f, 0.02f, 0.5f, 0, 0.89f),
            Post(Palette.Red, 0.13f, 0.16f, -0.12f, 0.91f, 0, 12),
            Box(Palette.Steel, 0.6f, 0.02f, 0.42f, 1, 0.885f), Beam(Palette.Steel, new(1, 0.89f, -0.2f), new(1, 1.15f, -0.2f), 0.04f),
            Beam(Palette.Steel, new(1, 1.15f, -0.2f), new(1, 1.15f, 0), 0.04f),
            Fridge().Moved(-1.85f, 0, 0)), new(4.6f, 0.9f, 0.6f));

    /// <summary>Opens before the hero, as all does that is as tall as he.</summary>
    static Mesh Fridge() => Shapes.Combine(
        Shapes.Block(0.7f, 1.85f, 0.64f, 0.05f).Moved(0, 0.93f, 0).Tinted(linen),
        Box(Palette.Steel, 0.04f, 0.5f, 0.06f, 0.25f, 0.95f, 0.34f), Box(Palette.Steel, 0.7f, 0.015f, 0.01f, 0, 0.8f, 0.325f)).Yielding();

    /// <summary>
    /// The size is that of the low cabinet and not of the screen above it. The picture is a
    /// separate part because it shines. Its layers end a little in front of one another, at 0.04,
    /// 0.042 and 0.046, with the screen's own face at 0.03; at equal depth they would flicker.
    /// </summary>
    [Template("Furniture/television")]
    static SceneObject Television() => Tall("Television", Shapes.Combine(
            Box(Palette.DarkWood, 2, 0.42f, 0.42f), Box(wood, 0.9f, 0.3f, 0.02f, -0.48f, 0.06f, 0.21f),
            Box(wood, 0.9f, 0.3f, 0.02f, 0.48f, 0.06f, 0.21f),
            Box(Palette.Ink, 1.7f, 0.98f, 0.06f, y: 0.52f), Box(Palette.Ink, 0.5f, 0.12f, 0.2f, y: 0.42f)), new(2, 0.5f, 0.42f))
        .With(Glowing("Picture", Shapes.Combine(Box(Palette.Haze, 1.6f, 0.88f, 0.01f, y: 0.57f, z: 0.035f),
            Box(Palette.Green, 1.6f, 0.34f, 0.012f, y: 0.57f, z: 0.036f),
            Box(Palette.Yellow, 0.2f, 0.2f, 0.012f, 0.5f, 1.15f, 0.036f), Box(Palette.Red, 0.1f, 0.26f, 0.012f, -0.3f, 0.74f, 0.04f),
            Box(Palette.Chalk, 0.1f, 0.26f, 0.012f, 0.15f, 0.7f, 0.04f))));

    /// <summary>
    /// Put together in loops: a back and two sides first, then the boards, then the books.
    /// </summary>
    [Template("Furniture/bookcase")]
    static SceneObject Bookcase()
    {
        // The book loop picks from these with a remainder of 7, which has to stay the length of
        // this list.
        Color[] spines = [Palette.Red, Palette.Teal, Palette.Yellow, Palette.Blue, Palette.Chalk, Palette.Violet, Palette.Orange];
        var parts = new List<Mesh> { Box(wood.Darker(0.3f), 1.7f, 2.1f, 0.04f, z: -0.15f), Box(wood, 0.05f, 2.1f, 0.34f, -0.85f),
            Box(wood, 0.05f, 2.1f, 0.34f, 0.85f) };
        // Boards are 0.51 m apart. The fifth, at 2.04, is the lid and carries no books.
        for (var shelf = 0; shelf < 5; shelf++)
            parts.Add(Box(wood, 1.7f, 0.05f, 0.34f, y: shelf * 0.51f));
        // Four rows of 17 places, with every seventh place left empty. Multiplying before taking
        // the remainder mixes colours and heights without any randomness, so the shelf looks the
        // same each time. Book 20 has spine 100 % 7 = 2, yellow, and height 0.26, as 60 % 5 is 0;
        // it is the fourth place (20 % 17 = 3) at x = -0.475, in the second row (20 / 17 = 1) at y
        // = 0.56. The tallest book, 0.38, fits the 0.46 between two boards.
        for (var book = 0; book < 68; book++)
            if (book % 7 != 5)
                parts.Add(Box(spines[book * 5 % 7], 0.07f, 0.26f + book * 3 % 5 * 0.03f, 0.22f, book % 17 * 0.095f - 0.76f,
                    book / 17 * 0.51f + 0.05f));
        return Tall("Bookcase", Shapes.Combine([.. parts]), new(1.7f, 2.1f, 0.34f));
    }

    /// <summary>
    /// The doors stand 2 cm out of the body, whose front is at 0.275. Here the hero changes clothes
    /// and does not rest, so it gets its own interactive object instead of Resting.
    /// Furnishing.Point knows this id and sets the place for his feet 1.2 m before it; under
    /// another id that would be missing.
    /// </summary>
    [Template("Furniture/wardrobe")]
    static SceneObject Wardrobe() => Tall("Wardrobe", Shapes.Combine(
            Box(wood.Darker(0.1f), 1.8f, 2.2f, 0.55f), Box(wood.Lighter(0.15f), 0.84f, 2, 0.03f, -0.44f, 0.1f, 0.28f),
            Box(wood.Lighter(0.15f), 0.84f, 2, 0.03f, 0.44f, 0.1f, 0.28f),
            Box(Palette.Gold, 0.03f, 0.3f, 0.06f, -0.08f, 1, 0.31f), Box(Palette.Gold, 0.03f, 0.3f, 0.06f, 0.08f, 1, 0.31f)),
            new(1.8f, 2.2f, 0.55f))
        .With(new WardrobeInteractiveObject { captionID = 350005, icon = Ui.UiKit.Icon("Person"), interactionDistance = 2.5f });

    /// <summary>Opens before the hero when it hides him.</summary>
    public static SceneObject Tall(string name, Mesh mesh, Vector3 size) => Solid(name, mesh.Yielding(), size);

    /// <summary>A part of it that shines.</summary>
    public static SceneObject Glowing(string name, Mesh mesh) => Shining(name, mesh.Yielding());

    /// <summary>Looks along -z, to the table.</summary>
    static Mesh Chair() => Shapes.Combine(Box(Palette.Terracotta, 0.44f, 0.05f, 0.42f, y: Clips.Resting.Seat - 0.05f),
        Box(Palette.Terracotta, 0.44f, 0.5f, 0.04f, y: Clips.Resting.Seat, z: 0.2f),
        Box(wood, 0.05f, Clips.Resting.Seat, 0.05f, -0.18f, z: -0.17f), Box(wood, 0.05f, Clips.Resting.Seat, 0.05f, 0.18f, z: -0.17f),
        Box(wood, 0.05f, Clips.Resting.Seat, 0.05f, -0.18f, z: 0.17f), Box(wood, 0.05f, Clips.Resting.Seat, 0.05f, 0.18f, z: 0.17f));

    /// <param name="ahead">Metres along z to where his feet are.</param>
    /// <param name="isHome">He can begin the game here.</param>
    public static SceneObject Resting(this SceneObject furniture, RestType type, float x, float yaw, float ahead, bool isHome = false) =>
        furniture
        .With(new RestPlaceInteractiveObject { captionID = 350004, icon = Ui.UiKit.Icon(IconOf(type)), canSaveSpawnPosition = isHome,
            interactionDistance = 3, sounds = [new() { Type = type, Clip = Resources.Load<AudioClip>(SoundOf(type)), IsLoop = true }] })
        .With(new AudioSource { spatialBlend = 1, minDistance = 4, maxDistance = 25 })
        .With(new SceneObject("Rest") { Components = { new RestPosition { type = type } } }.At(x, 0, ahead, yaw));

    /// <summary>
    /// Resting loads this clip and sets it to loop. Types without a case of their own, sitting down
    /// among them, sound like the couch.
    /// </summary>
    static string SoundOf(RestType type) => type switch
    {
        RestType.LieDown => "Sounds/Homes/Sleep",
        RestType.Eat => "Sounds/Homes/Meal",
        _ => "Sounds/Homes/Couch",
    };

    /// <summary>
    /// Goes with SoundOf: a type that gets its own case in one probably wants one in the other, or
    /// it falls back to the couch here.
    /// </summary>
    static string IconOf(RestType type) => type switch
    {
        RestType.LieDown => "Bed",
        RestType.Eat => "Meal",
        _ => "Couch",
    };
}
