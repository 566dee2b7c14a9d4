/*
 * Makes the salon's twelve customers as templates and loads them by name. Each template method
 * passes body, skin, hair colour, first haircut and clothes to Customer, which builds the figure
 * and hangs every line of the PriceList on its head, with only the first haircut visible. Served
 * then adds the sounds, the navigation, the sign overhead and the Customer component that the
 * minigame works with. Names tie it all together: those in the list must match the template paths,
 * and the first haircut must match a Haircut's name.
 */
using App.Minigames.HairDressing;
using Content.Bystanders;
using Content.People;
using Content.Wardrobe;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon.Customers;

/// <summary>Who comes to have his hair cut, and what he looks like before.</summary>
static class Clientele
{
    /// <summary>
    /// Each entry is the last part of a template path below: "Cook" loads "Salon/Cook". A new
    /// customer needs both an entry here and a method with that path.
    /// </summary>
    static readonly string[] names =
    [
        "Plumber", "Florist", "Butcher", "Dancer", "Teacher", "Captain", "Painter", "Grandmother", "Cook", "Singer", "Judge", "Gardener",
    ];

    /// <summary>Nothing else in the salon is so red.</summary>
    static readonly Material waiting = new() { Name = "Waiting", color = Palette.Red, glow = 0.8f };

    /// <summary>
    /// Lazy: nothing is loaded until somebody enumerates, and a second enumeration loads again.
    /// </summary>
    public static IEnumerable<SceneObject> All() => names.Select(static name => Resources.Load<SceneObject>($"Salon/{name}")!);

    /// <summary>
    /// "Curtain" is the name of a line on the price list. All twelve customers arrive with a
    /// haircut of level 1, and among them they wear all eight of that level.
    /// </summary>
    [Template("Salon/Plumber")]
    static SceneObject Plumber() => Customer("Plumber", Physique.Man, 0, Palette.DarkWood, before: "Curtain",
        Haircuts.Moustache(Palette.DarkWood), Tops.TShirt(Palette.Blue), Bottoms.Jeans(Palette.Slate), Shoes.Boots(Palette.DarkWood));

    [Template("Salon/Florist")]
    static SceneObject Florist() => Customer("Florist", Physique.Woman, 1, Hair.Red, before: "Cloud",
        Tops.Shirt(Palette.Mint), Bottoms.Skirt(Palette.Leaf), Shoes.Flats(Palette.Brick));

    [Template("Salon/Butcher")]
    static SceneObject Butcher() => Customer("Butcher", Physique.Heavy, 2, Palette.Ink, before: "Crop",
        Hair.Beard(Palette.Ink), Tops.Shirt(Palette.Chalk), Bottoms.Trousers(Palette.Ink), Shoes.Flats(Palette.Ink));

    [Template("Salon/Dancer")]
    static SceneObject Dancer() => Customer("Dancer", Physique.Woman, 4, Palette.Ink, before: "Lamb",
        Bottoms.Dress(Palette.Yellow), Shoes.Flats(Palette.Gold));

    [Template("Salon/Teacher")]
    static SceneObject Teacher() => Customer("Teacher", Physique.Woman, 0, Hair.Blond, before: "Bob",
        Tops.Jacket(Palette.Teal, Palette.Chalk), Bottoms.Trousers(Palette.Slate), Shoes.Flats(Palette.Ink));

    [Template("Salon/Captain")]
    static SceneObject Captain() => Customer("Captain", Physique.Heavy, 0, Palette.Chalk, before: "Cloud",
        Hair.Beard(Palette.Chalk), Tops.Jacket(Palette.Blue.Darker(0.4f), Palette.Chalk), Bottoms.Trousers(Palette.Chalk),
        Shoes.Flats(Palette.Ink));

    /// <summary>
    /// Hedgehog is the one haircut of level 1 with a dye, so he arrives with blue spikes, while Ink
    /// still colours his face's hair and the stubble.
    /// </summary>
    [Template("Salon/Painter")]
    static SceneObject Painter() => Customer("Painter", Physique.Man, 3, Palette.Ink, before: "Hedgehog",
        Extras.Glasses(Palette.Yellow), Tops.Hoodie(Palette.Orange), Bottoms.Jeans(Palette.Slate),
        Shoes.Sneakers(Palette.Chalk, Palette.Teal));

    [Template("Salon/Grandmother")]
    static SceneObject Grandmother() => Customer("Grandmother", Physique.Woman, 2, Palette.Steel.Lighter(0.35f), before: "Flip",
        Extras.Glasses(Palette.Gold), Tops.Shirt(Palette.Lilac), Bottoms.Skirt(Palette.Violet), Shoes.Flats(Palette.Brick));

    [Template("Salon/Cook")]
    static SceneObject Cook() => Customer("Cook", Physique.Heavy, 4, Palette.Ink, before: "Quiff",
        Haircuts.Moustache(Palette.Ink), Tops.Jacket(Palette.Chalk, Palette.Red), Bottoms.Trousers(Palette.Slate),
        Shoes.Flats(Palette.Ink));

    [Template("Salon/Singer")]
    static SceneObject Singer() => Customer("Singer", Physique.Woman, 3, Palette.DarkWood, before: "Curtain",
        Bottoms.Dress(Palette.Red), Shoes.Boots(Palette.Ink));

    [Template("Salon/Judge")]
    static SceneObject Judge() => Customer("Judge", Physique.Woman, 1, Palette.Steel, before: "Bob",
        Extras.Glasses(Palette.Ink), Tops.Jacket(Palette.Ink, Palette.Chalk), Bottoms.Trousers(Palette.Ink), Shoes.Flats(Palette.Red));

    [Template("Salon/Gardener")]
    static SceneObject Gardener() => Customer("Gardener", Physique.Man, 1, Hair.Red, before: "Flip",
        Hair.Beard(Hair.Red), Tops.Shirt(Palette.Leaf), Bottoms.Shorts(Palette.Sand), Shoes.Boots(Palette.DarkWood));

    /// <summary>
    /// Skin is an index into Palette.Skins; the customers use 0 to 4. If before matches no name on
    /// the price list, no error is raised here: every haircut is just inactive and only the stubble
    /// shows.
    /// </summary>
    static SceneObject Customer(string name, Physique body, int skin, Color hair, string before, params Piece[] clothes)
    {
        var (isWoman, color) = (body == Physique.Woman, Palette.Skins[skin]);
        // Also scales the walking speed in Served, so a woman walks at 0.95 of the clip's speed
        // and covers ground in keeping with her size.
        var height = isWoman ? 0.95f : 1;
        var head = isWoman ? Faces.Woman(color, hair) : Faces.Man(color, hair);
        var person = new Figure(body, color, height, [head, .. clothes]).Build(name);
        // The stubble borrows the body's bones and so follows its every move. They are fetched
        // before the stubble is added, while the figure's own renderer is the only skinned one
        // that was built here.
        var bones = person.FindBelow<SkinnedMeshRenderer>()!.bones;
        var stubble = new SkinnedMeshRenderer { mesh = Stubble.Value, bones = bones, material = hair };
        person.Children.Add(new SceneObject("Stubble") { Components = { stubble } });
        // All 24 haircuts go under the head bone at once, so that changing one is a matter of
        // switching objects on and off. The objects are made anew for each customer, but the
        // meshes are shared: the first customer causes all 24 to be built, the others reuse them.
        bones[(int)HumanBone.Head].Children.Add([.. PriceList.All.Select(cut => cut.For(hair, isWorn: cut.Name == before))]);
        return person.Alive(Tags.Enemy, Layers.Enemy, "Animators/Customer").Firm().Served(isWoman, stubble, height);
    }

    /// <summary>Under every haircut, in its colour, so that no skin shines through.</summary>
    static readonly Lazy<Mesh> Stubble = new(static () =>
    {
        // Built once, on first use, and shared by all customers, whatever their body. It is white
        // because the colour comes from the material that Customer sets.
        var skin = new SkinBuilder(Skin.None, coarse: false);
        Hair.Cropped(Color.White).Cut(skin, Physique.Man);
        return skin.Build("Stubble");
    });

    static SceneObject Served(this SceneObject person, bool isWoman, SkinnedMeshRenderer stubble, float height)
    {
        // A copy for each customer, because WaitingMark switches it on and off for this one alone.
        var mark = Resources.Load<SceneObject>("Effects/PersonMark")!.Copy().Sized(1.6f).At(0, 2, 0);
        mark.FindBelow<MeshRenderer>()!.material = waiting;
        // Hidden until WaitingMark finds the customer waiting in a BarberChair.
        mark.Active = false;
        person.Children.Add(mark);
        // The agent starts disabled, so adding it doesn't yet move anybody. The stubble is
        // registered as the clothes item for hair, which lets the manager reach it apart from the
        // haircuts under the head bone.
        person.AddAll(
            new AudioSource { spatialBlend = 1, minDistance = 3, maxDistance = 30, pitch = isWoman ? 1.3f : 0.95f },
            new NavigationAgent
            {
                speed = Clips.Walking.WalkSpeed * height, angularSpeed = 240, radius = 0.35f, stoppingDistance = 0.1f, Enabled = false,
            },
            new CustomerNavMeshWalker(), new Glance(), new WaitingMark { mark = mark },
            new HairDressingClothesManager { skinnedMeshRendererClothesItems = [new(ClothesKind.Hair, stubble)] },
            new Customer
            {
                icon = Ui.UiKit.Icon("Scissors"), captionID = 380000, interactionDistance = 3.4f, rotateSpeed = 2.4f, sitSpeed = 0.6f,
                sounds = Resources.Load<ResultSounds>("Sounds/Salon/Remarks"),
                waitingSounds = Resources.Load<AudioClipItems>("Sounds/Salon/Impatience"),
                startCuttingSounds = Resources.Load<AudioClipItems>("Sounds/Salon/Comfort"),
                hateExitSounds = Resources.Load<AudioClipItems>("Sounds/Salon/Anger"),
            });
        return person;
    }
}
