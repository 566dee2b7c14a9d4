/*
 * Builds one skateboard stand for each place of kind SkateboardShop in the city layout. Stand
 * makes the wall first, because the zone before the rail takes its slider control from it. Wall
 * hangs one hook for each id in boards, and Board dresses the model of that id as something to
 * buy. In a stand's own frame the wall is at z 0 and customers are on the side of negative z.
 */
using App.Shop.SkateSlider;
using App.Shop.Slider;
using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Money;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>Before Deck Nine and among the ramps: three kinds of boards on a wall. Those that are bought stand beside it.</summary>
static class SkateStand
{
    /// <summary>Metres from the wall. The eye of whoever chooses stands between the two.</summary>
    const float RailAway = 2;

    /// <summary>
    /// Metres from hook to hook, which puts three boards within the 3.2 metres of the lit panel.
    /// </summary>
    const float Column = 0.95f;

    /// <summary>
    /// From left to right by x. Each id is used as it stands for the model, the vehicle settings,
    /// the price and the item's tid, so a new one must be known to all of them.
    /// </summary>
    static readonly string[] boards = ["skateboard", "longboard", "trickboard"];

    public static SceneObject Build() =>
        new("Skateboards") { Children = { CityLayout.Places.Where(place => place.Kind == PlaceKind.SkateboardShop).Select(Stand) } };

    static SceneObject Stand(Place place)
    {
        // Kept apart from the children, since the zone needs its SkateSliderControl.
        var wall = Wall();
        var stand = new SceneObject(place.Name)
        {
            Children =
            {
                wall, Premises.Threshold(9, 4), Solid("Rail", rail, new(3.4f, 0.9f, 0.1f)).At(0, 0, -RailAway),
                Premises.Counter("Before the boards", new(4, 2.2f, 3),
                    new SkateShoppingZone { sliderControl = wall.Find<SkateSliderControl>() })
                    .Holding(Spot(-2.6f, 0.9f), Spot(2.6f, 0.9f), Spot(-3.7f, 0.9f), Spot(3.7f, 0.9f),
                        Spot(-2.6f, -1.2f), Spot(2.6f, -1.2f))
                    .At(0, 0, -RailAway - 1.6f),
            },
        };
        // Whoever stands before it looks against the place's own way. Before a shop it stands free of the awnings.
        var (turn, back) = (Maths.Euler(0, place.Yaw + 180), place.Number == 0 ? place.Free.Y / 2 - 1.6f : 0);
        // The shift is turned with the stand, so it goes away from the customers whatever the
        // street's direction. With a Yaw of 0 and a Free.Y of 10, back is 3.4 and the stand moves
        // to z -3.4 from its place.
        stand.Transform.SetLocalPose(place.Position with { Y = BlockSlab.Height } + Vector3.Transform(Vector3.UnitZ * back, turn), turn);
        return stand;
    }

    static SceneObject Wall()
    {
        var wall = Solid("Wall", stall, new(3.6f, 2.4f, 0.3f))
            .Showing(Shapes.Combine(Boards.Panel("DECKS", 0.5f).Moved(0, 2.55f, -0.12f),
                Boards.Panel("DECKS", 0.5f).Turned(yaw: 180).Moved(0, 2.55f, 0.12f)), lit: true)
            .With(new MeshRenderer { mesh = panel, material = Premises.Lit, isStatic = true })
            // Boards hang upright. From farther away the eye would be behind the hero's back.
            .With(new SkateSliderControl { cameraOffset = new(0, 0, 1.9f), leastAspect = 0.4f });
        // Gives x -0.95, 0 and 0.95. The 1 is the middle index of three, so a fourth board would
        // hang off centre.
        for (var board = 0; board < boards.Length; board++)
            wall.Children.Add(new SceneObject("Hook") { Children = { Board(boards[board]) } }
                .At((board - 1) * Column, 1.3f, -0.32f));
        return wall;
    }

    /// <summary>On its tail, to show its colour and its wheels.</summary>
    static SceneObject Board(string id)
    {
        var template = Resources.Load<SceneObject>($"Vehicles/{id}")!;
        var shown = Showpieces.Of(template);
        shown.Transform.LocalRotation = Maths.Euler(90, 0);
        shown.FindBelow<MeshRenderer>(includeInactive: true)!.material = template.Find<VehiclePaint>()!.paints[0];
        return new(id)
        {
            Transform = { LocalPosition = new(0, 0.12f, 0) },
            Components =
            {
                new SkateShopItem { tid = id, itemLabel = SettingsManager.VehicleSettings[id]!.name, price = Economy.PriceOf(id) },
                new FocusedGunShopItem { focusOffset = new(0, -0.14f, 0.3f) },
            },
            Children = { shown.Centred() },
        };
    }

    /// <summary>
    /// Spots are given in the zone's frame and move with it: z 0.9 ends up at -3.6 + 0.9 = -2.7 in
    /// the stand.
    /// </summary>
    static SceneObject Holding(this SceneObject zone, params SceneObject[] spots)
    {
        zone.Children.Add(spots);
        return zone;
    }

    static SceneObject Spot(float x, float z) => new SceneObject("Place for a board").At(x, 0.1f, z, 180);

    static readonly Mesh rail = Shapes.Combine(
        Box(Palette.Steel, 3.4f, 0.07f, 0.07f, 0, 0.83f), Post(Palette.Steel, 0.05f, 0.85f, -1.6f), Post(Palette.Steel, 0.05f, 0.85f, 1.6f),
        Box(Palette.Orange, 3.2f, 0.3f, 0.03f, 0, 0.4f));

    /// <summary>
    /// A mesh of its own, because it takes the lit material and the stall does not.
    /// </summary>
    static readonly Mesh panel = Box(Palette.Butter.Lighter(0.45f), 3.2f, 1.7f, 0.16f, 0, 0.45f);

    static readonly Mesh stall = Shapes.Combine(
        Box(Palette.Teal.Darker(0.2f), 3.4f, 2, 0.12f, 0, 0.3f),
        Post(Palette.Slate, 0.07f, 2.9f, -1.7f), Post(Palette.Slate, 0.07f, 2.9f, 1.7f), Box(Palette.Slate, 3.6f, 0.12f, 0.3f));
}
