/*
 * Builds the figure of the wrestler and gives him what he needs to be dressed in play. Figure
 * makes the template, with belt and boots as one mesh beside the skeleton. Baked takes such a
 * figure and adds a vest and the components that choose and bake his clothes, with the default
 * items loaded beforehand. SkeletonOf finds the skeleton by the child name that Figure gives it,
 * so the two must agree.
 */
using Content.People;
using Content.Sounds;
using Content.Wardrobe;

namespace Content.Wrestler;

/// <summary>Put together from his clothes on a bare skeleton. Only belt and boots, in the player's colour, are always his.</summary>
static class Wrestler
{
    public const string Catalogue = "Wrestler/Items";

    [Template("People/Wrestler")]
    static SceneObject Figure()
    {
        // The figure gets the joints of the normal body, whatever size he is dressed in later.
        var body = WrestlerBody.Of(CustomizationItem.BodyTypes.Normal);
        var hips = body.Skeleton();
        var bones = HumanSkeleton.BonesBelow(hips);
        var gear = WrestlerBody.Cut("Belt and boots", into =>
        {
            foreach (var piece in (ReadOnlySpan<Piece>)[ChampionsBelt(), HeroSuit.Boots(Dye.Any, Palette.Gold)])
                piece.Cut(into, body);
        });
        return new SceneObject("Wrestler")
        {
            Components = { Voices.Of("Man") },
            Children =
            {
                new SceneObject("Gear")
                {
                    Components = { new SkinnedMeshRenderer { mesh = gear, bones = bones, material = Dye.Materials[0] } },
                },
                new SceneObject("Skeleton") { Children = { new SceneObject(WrestlerBuilder.kJoints) { Children = { hips } } } },
            },
        }.Alive(Tags.Player, Layers.Player, "Animators/Hero");
    }

    public static SceneObject SkeletonOf(SceneObject hero) => hero.Children.First(static child => child.Name == "Skeleton");

    /// <summary>With what decides about his clothes.</summary>
    public static SceneObject Baked(this SceneObject hero)
    {
        var (vest, bones) = (HeroWardrobe.Vests()[0], HumanSkeleton.BonesBelow(hero));
        // The list of bones is indexed by HumanBone; hung on this one, the vest follows the chest.
        bones[(int)HumanBone.Chest].Children.Add(vest);
        var builder = new WrestlerCustomizationController { skeleton = SkeletonOf(hero), assetsPath = Catalogue };
        // One builder serves both as a component and as the controller of the baking. ConvertAll
        // loads the eight worn items right here, before anything is attached.
        hero.AddAll(
            new Armor { armorMesh = vest, damageCapacity = HeroWardrobe.VestCapacity }, builder,
            new PlayerColorManager { _renderer = hero.FindBelow<SkinnedMeshRenderer>()!, materials = [.. Dye.Materials] },
            new BakeClothesManager
            {
                customizationController = builder, defaultClothesItems = Array.ConvertAll(worn, AtHand),
                optionableClothesKinds = canBeBare,
            });
        return hero;
    }

    /// <summary>Its model or its picture is made already when he appears.</summary>
    static CommonBaseItem AtHand(string id)
    {
        // Of a piece only the normal size is loaded early; of ink the pixels are read, as that
        // gets the picture painted.
        var item = Resources.Load<CommonBaseItem>($"{Catalogue}/{id}")!;
        if (item is CustomizationItem thing)
            Resources.Load<SceneObject>(thing.Widget3D);
        else if (item is TextureItem ink)
            _ = Resources.Load<Texture>(ink.diftexture)!.Pixels;
        return item;
    }

    /// <summary>As he comes into the city.</summary>
    static readonly string[] worn = ["rockyFace", "blondMohawk", "horseshoe", "trunks", "tape", "ringsInk", "kiteInk", "sunInk"];

    static readonly ClothesKind[] canBeBare =
    [
        ClothesKind.Shirt, ClothesKind.Glasses, ClothesKind.Mask, ClothesKind.Hair, ClothesKind.Beard, ClothesKind.Wrist, ClothesKind.Elbow,
        ClothesKind.TattooFace, ClothesKind.TattooArm, ClothesKind.TattooChest, ClothesKind.TattooBack,
    ];

    /// <summary>
    /// The offsets 0.024, 0.032 and 0.036 grow from band to gold to red, so each lies in front of
    /// the last. Two gold panels meet at 0.985, where they are widest, and form one plate that
    /// stands out above and below the band.
    /// </summary>
    static Piece ChampionsBelt() => new("Belt", Skin.None, (into, body) => into
        .Tube(Chain.Trunk, Dye.Any, body.Trunk.Cut(0.945f, 1.03f, 0.024f))
        .Panel(body, Palette.Gold, 0.032f, (0.925f, -0.05f, 0.05f), (0.985f, -0.09f, 0.09f))
        .Panel(body, Palette.Gold, 0.032f, (0.985f, -0.09f, 0.09f), (1.045f, -0.05f, 0.05f))
        .Panel(body, Palette.Red, 0.036f, (0.96f, 0, 0), (0.985f, -0.024f, 0.024f))
        .Panel(body, Palette.Red, 0.036f, (0.985f, -0.024f, 0.024f), (1.01f, 0, 0)));
}
