using App.Minigames.HairDressing;
using Content.Bystanders;
using Content.People;

namespace Content.Places.Salon.Customers;

/// <summary>Who comes to have his hair cut, and what he looks like before.</summary>
static class Clientele
{
    static readonly string[] names = ["Plumber", "Florist", "Butcher", "Dancer"];

    public static IEnumerable<SceneObject> All() => names.Select(static name => Resources.Load<SceneObject>($"Salon/{name}")!);

    [Template("Salon/Plumber")]
    static SceneObject Plumber() => Customer("Plumber", Physique.Man, 0, Palette.DarkWood, "Curtain",
        Tops.TShirt(Palette.Blue), Bottoms.Jeans(Palette.Slate), Shoes.Boots(Palette.DarkWood));

    [Template("Salon/Florist")]
    static SceneObject Florist() => Customer("Florist", Physique.Woman, 1, Hair.Red, "Curls",
        Tops.Shirt(Palette.Mint), Bottoms.Skirt(Palette.Leaf), Shoes.Flats(Palette.Brick));

    [Template("Salon/Butcher")]
    static SceneObject Butcher() => Customer("Butcher", Physique.Heavy, 2, Palette.Ink, "Crop",
        Tops.Shirt(Palette.Chalk), Bottoms.Trousers(Palette.Ink), Shoes.Flats(Palette.Ink));

    [Template("Salon/Dancer")]
    static SceneObject Dancer() => Customer("Dancer", Physique.Woman, 4, Palette.Ink, "Bob",
        Bottoms.Dress(Palette.Yellow), Shoes.Flats(Palette.Gold));

    static SceneObject Customer(string name, Physique body, int skin, Color hair, string before, params Piece[] clothes)
    {
        var (isWoman, color) = (body == Physique.Woman, Palette.Skins[skin]);
        var height = isWoman ? 0.95f : 1;
        var head = isWoman ? Faces.Woman(color, hair) : Faces.Man(color, hair);
        var person = new Figure(body, color, height, [head, .. clothes]).Build(name);
        var bones = person.FindBelow<SkinnedMeshRenderer>()!.bones;
        // Under every haircut, so that no skin shines through.
        var stubble = new SkinnedMeshRenderer { mesh = Haircut.Sew(Hair.Cropped(Color.White)), bones = bones, material = hair };
        person.Children.Add(new SceneObject("Stubble") { Components = { stubble } });
        person.Children.Add([.. PriceList.All.Select(cut => cut.For(bones, hair, isWorn: cut.Name == before))]);
        person.Alive(Tags.Enemy, Layers.Enemy, "Animators/Customer").Firm().AddAll(
            new AudioSource { spatialBlend = 1, minDistance = 3, maxDistance = 30, pitch = isWoman ? 1.3f : 0.95f },
            new NavigationAgent
            {
                speed = Clips.Walking.WalkSpeed * height, angularSpeed = 240, radius = 0.35f, stoppingDistance = 0.1f, Enabled = false,
            },
            new CustomerNavMeshWalker(), new Glance(),
            new HairDressingClothesManager { skinnedMeshRendererClothesItems = [new(ClothesKind.Hair, stubble)] },
            new Customer
            {
                icon = Ui.UiKit.Icon("Scissors"), captionID = 380000, interactionDistance = 2.4f,
                rotateSpeed = 2.4f, sitSpeed = 0.6f,
                sounds = Resources.Load<ResultSounds>("Sounds/Salon/Remarks"),
                waitingSounds = Resources.Load<AudioClipItems>("Sounds/Salon/Impatience"),
                startCuttingSounds = Resources.Load<AudioClipItems>("Sounds/Salon/Comfort"),
                hateExitSounds = Resources.Load<AudioClipItems>("Sounds/Salon/Anger"),
            });
        return person;
    }
}
