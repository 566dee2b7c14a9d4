/*
 * Builds the loot stall in the park, with one box for each item that the catalogue has for sale.
 * Build first makes the marks for camera and hero and the manager that refers to them, then fills
 * the manager's boxes in the order of the catalogue, and last sets the whole on its place.
 * Customers stand on the -z side, so it is turned by 180 degrees against the yaw of the place.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Loot;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>A stall in the park with a loot box of each kind. Whoever buys one opens it in the vault.</summary>
static class LuckyCorner
{
    const float Column = 1.35f, TableHeight = 0.85f, Back = 1.4f;

    public static SceneObject Build()
    {
        var place = CityLayout.Place(PlaceKind.LootShop);
        var items = Catalogues.Loot.ForSale;
        // The hero waits at z -2, 0.6 before the camera's start at -2.6, both on the customers'
        // side.
        var (eye, hero) =
            (new SceneObject("Camera comes from").At(0, 2, Back - 4), new SceneObject("Hero waits").At(0, 0.05f, Back - 3.4f));
        var counter = Solid("Stall", stall, new(6, TableHeight, 1.1f))
            .Showing(Boards.Panel("LOOT BOXES", 0.5f).Moved(0, 2.9f, -0.85f), lit: true).At(0, 0, Back);
        // The array has its length here but empty slots; the loop below has to fill them all
        // before the manager uses it.
        var manager = new GameLootShopManager
        {
            lootBoxes = new LootBox[items.Length], cameraStartScenePoint = eye.Transform, playerPosition = hero.Transform,
            // Until the screen is there the hero would still obey, and walk into the picture.
            cameraWaitDelayOnReady = 0,
        };
        var corner = new SceneObject(place.Name)
        {
            Components = { new LootSystemGameObjectActivatorManager(), manager },
            Children =
            {
                eye, hero, counter,
                Premises.Counter("Before the boxes", new(6, 2.2f, 2.6f), new LootShoppingZone { boxes = counter.Transform })
                    .At(0, 0, Back - 2.2f),
            },
        };
        for (var i = 0; i < items.Length; i++)
        {
            // Centres the row around x 0: four items stand at -2.025, -0.675, 0.675 and 2.025.
            // Dividing by 2f keeps the half column for even numbers. Five reach ±2.7 on a table
            // that ends at ±3; a sixth would stand at 3.375.
            var x = (i - (items.Length - 1) / 2f) * Column;
            var camera = new SceneObject("Camera").At(x, TableHeight + 0.15f, Back - 2.7f);
            // The camera is placed first because the chest is built with its transform.
            var box = LootChest.Build(items[i], camera.Transform).At(x, TableHeight + 0.08f, Back);
            manager.lootBoxes[i] = box.Find<LootBox>()!;
            corner.Children.Add([camera, box]);
        }
        // Whoever stands before it looks against the place's own way.
        corner.Transform.SetLocalPose(place.Position with { Y = BlockSlab.Height }, Maths.Euler(0, place.Yaw + 180));
        return corner;
    }

    /// <summary>
    /// The top ends at TableHeight, from which Build measures the boxes. The posts towards the
    /// customers are 0.2 shorter, since the awning slopes down to them.
    /// </summary>
    static readonly Mesh stall = Shapes.Combine(
        Box(Palette.Violet.Darker(0.2f), 5.8f, TableHeight - 0.08f, 0.95f), Box(Palette.Gold, 6, 0.08f, 1.1f, 0, TableHeight - 0.08f),
        Shapes.Combine(
            Post(Palette.DarkWood, 0.07f, 2.8f, -2.9f, 0, 0.45f), Post(Palette.DarkWood, 0.07f, 2.8f, 2.9f, 0, 0.45f),
            Post(Palette.DarkWood, 0.07f, 2.6f, -2.9f, 0, -0.45f), Post(Palette.DarkWood, 0.07f, 2.6f, 2.9f, 0, -0.45f)).Vanishing(),
        Awning());

    static Mesh Awning()
    {
        // Twelve stripes of 0.53 make 6.4 m, 0.2 more than the table on each side. Taking off 5.5
        // centres them, from -2.93 to 2.93.
        const int Stripes = 12;
        const float Width = 6.4f / Stripes;
        return Shapes.Combine([.. Enumerable.Range(0, Stripes).Select(stripe =>
            Shapes.Box(Width, 0.06f, 1.9f).Turned(pitch: -8).Moved((stripe - (Stripes - 1) / 2f) * Width, 2.72f, 0)
                .Tinted(stripe % 2 == 0 ? Palette.Violet : Palette.Chalk))]);
    }
}
