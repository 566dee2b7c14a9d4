/*
 * Pictures one rail of heroes for each kind of clothing, then a close row with four things for the
 * head. Rail asks Ids what there is, has Dressed make a hero for each, and removes them after its
 * picture so that the next rail starts empty.
 */
namespace Views.People;

/// <summary>Everything that a hero can wear, piece by piece, and how it sits while he moves.</summary>
public sealed class WardrobeView : View
{
    const int InRow = 9;

    public override string Scene => "Studio";

    /// <summary>
    /// Packs get yaw 0, which turns the heroes' backs to the camera.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Rail("outfits", ClothesKind.Outfit), Rail("shirts", ClothesKind.Shirt), Rail("trousers", ClothesKind.Pants),
        Rail("packs", ClothesKind.Backpack, yaw: 0),
        Rail("hair", ClothesKind.Hair, isHead: true), Rail("hats", ClothesKind.Hat, isHead: true),
        Rail("glasses", ClothesKind.Glasses, isHead: true),
        Rail("masks", ClothesKind.Mask, isHead: true), Rail("rest", ClothesKind.Beard, isHead: true), Close,
    ];

    /// <summary>One hero for each thing, each a little more turned than the last.</summary>
    static Step Rail(string name, ClothesKind kind, float yaw = 180, bool isHead = false) => stage =>
    {
        var heroes = new List<SceneObject>();
        var count = Ids(kind).Length;
        // The row is centred: four shirts stand from -1.275 to 1.275 m. With yaw 180 the turns are
        // 155, 180 and 205 degrees, then begin again.
        for (var i = 0; i < count; i++)
            heroes.Add(Dressed(kind, Ids(kind)[i], new((i - (count - 1) / 2f) * (isHead ? 0.5f : 0.85f), 0, 0), yaw + (i % 3 - 1) * 25));
        var camera = Camera.Main!;
        camera.Transform.LocalPosition = isHead ? new(0, 1.65f, -5.2f) : new(0, 1.5f, -9.2f);
        camera.Transform.LookAt(new(0, isHead ? 1.62f : 0.95f, 0));
        camera.fieldOfView = isHead ? 25 : 30;
        stage.Play(1);
        stage.TakePicture(name);
        foreach (var hero in heroes)
            hero.DestroyNow();
    };

    /// <summary>
    /// Comes last, since its heroes stay in the scene. The field of view is still the 25 degrees of
    /// the head rails.
    /// </summary>
    static void Close(Stage stage)
    {
        var things = new (ClothesKind, string)[]
        {
            (ClothesKind.Hat, "cap"), (ClothesKind.Mask, "foxMask"), (ClothesKind.Mask, "robotMask"), (ClothesKind.Glasses, "starGlasses")
        };
        for (var i = 0; i < things.Length; i++)
            Dressed(things[i].Item1, things[i].Item2, new((i - 1.5f) * 0.5f, 0, 0), 180 + (i - 1.5f) * 20);
        Camera.Main!.Transform.LocalPosition = new(0, 1.75f, -3f);
        Camera.Main.Transform.LookAt(new(0, 1.62f, 0));
        stage.Play(1);
        stage.TakePicture("close");
    }

    /// <summary>
    /// Hats, glasses and masks are separate resources; the rest already hang on the hero, most of
    /// it possibly inactive, hence includeInactive.
    /// </summary>
    static string[] Ids(ClothesKind kind) => kind is ClothesKind.Hat or ClothesKind.Glasses or ClothesKind.Mask
        ? [.. Resources.LoadAll<SceneObject>("Clothes").Select(thing => thing.Find<ClothesItem>()!).Where(item => item.kind == kind)
            .Select(item => item.tid)]
        : [.. Resources.Load<SceneObject>("People/Hero")!.FindAllBelow<ClothesItem>(includeInactive: true).Where(item => item.kind == kind)
            .Select(item => item.tid)];

    static SceneObject Dressed(ClothesKind kind, string id, Vector3 at, float yaw)
    {
        var hero = Resources.Load<SceneObject>("People/Hero")!.Instantiate(at, Maths.Euler(0, yaw), null);
        if (kind is ClothesKind.Hat or ClothesKind.Glasses or ClothesKind.Mask)
        {
            // The id doubles as the resource's name. The thing takes its place from the holder, as
            // its own local pose is kept.
            var thing = Resources.Load<SceneObject>("Clothes/" + id)!.Copy();
            thing.Active = true;
            thing.SetParent(hero.FindBelow<ClothingHolderParent>()!.Object, keepWorldPose: false);
            return hero;
        }
        // Within the wanted kind only the given id stays on. A shirt, trousers or a scarf also
        // switch every outfit off; other kinds keep the state they had.
        foreach (var item in hero.FindAllBelow<ClothesItem>(includeInactive: true))
            if (item.kind == kind)
                item.Object.Active = item.tid == id;
            else if (item.kind == ClothesKind.Outfit && kind is ClothesKind.Shirt or ClothesKind.Pants or ClothesKind.Scarf)
                item.Object.Active = false;
        // Nobody minds the shop here: what lies under an outfit has to be told.
        var isCovered = kind is not (ClothesKind.Shirt or ClothesKind.Pants) && id != "noOutfit";
        // An outfit such as any but "noOutfit" turns on "Covered", a shirt or trousers "Seen".
        // Variants with another name go off.
        foreach (var variant in hero.FindAllBelow<DependencyItem>(includeInactive: true))
            variant.Object.Active = variant.Object.Name == (isCovered ? "Covered" : "Seen");
        return hero;
    }
}
