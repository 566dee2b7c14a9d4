/*
 * Takes the hero through the clothes shop: trying on, buying, failing to pay and being knocked off
 * his stand. The constructor places him before the shopping zone and presses E, so each test
 * begins inside the shop. Choose picks the kind of clothes, D moves on to the next piece, Enter
 * buys or puts on, and Escape leaves. The results are read from Shown, which gives the ID of what
 * he wears, and from the score in Save, which is his money.
 */
using App.Clothing;

namespace Game.Tests.Shops;

/// <summary>The carpet before Thread and Needle, with the hero on it.</summary>
public sealed class ClothesShopTests : GameTest
{
    public ClothesShopTests()
    {
        LoadQuietCity();
        var zone = World.Find<ClothesShoppingZone>()!;
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        // With his eyes on the shop, and not on a car at the kerb.
        hero.SetPose(zone.Transform.TransformPoint(new(0, 0.2f, 2.6f)), Maths.LookRotation(-zone.Transform.Forward));
        World.Find<CameraRigController>()!.LookAhead(hero);
        Run(0.5f);
        Press(Key.E);
    }

    static ClothesManagerBase Clothes => ServiceLocator.GetPlayerModel().ClothesManager!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    [Fact]
    public void A_shirt_is_tried_on_without_the_suit_and_takes_its_place_only_when_it_is_bought()
    {
        Save.score = 100;
        Choose(ClothesKind.Shirt);
        Press(Key.D);
        Assert.True(World.Find<ClothesShopCamera>()!.Enabled);
        // Trying a shirt on takes the suit off for the time being, since it would cover the shirt.
        Assert.Equal(("noOutfit", "blackShirt"), (Shown(ClothesKind.Outfit), Shown(ClothesKind.Shirt)));
        // Going to another kind without buying undoes the trial: the suit and the plain shirt are
        // back.
        Choose(ClothesKind.Backpack);
        Assert.Equal(("kiteSuit", "plainShirt"), (Shown(ClothesKind.Outfit), Shown(ClothesKind.Shirt)));

        Choose(ClothesKind.Shirt);
        Press(Key.D);
        Press(Key.Enter);
        Press(Key.Escape);
        // The shirt costs 40, so 100 becomes 60. What was bought stays on after leaving, and the
        // suit stays off.
        Assert.Equal((60, "noOutfit", "blackShirt"), (Save.score, Shown(ClothesKind.Outfit), Shown(ClothesKind.Shirt)));
        // Leaving must give the hero back to the player and leave a single CameraManager in the
        // world.
        Assert.True(ServiceLocator.GetPlayerModel().PlayerController!.controlled);
        Assert.Single(World.FindAll<CameraManager>());
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_shirt_below_the_suit_takes_its_place_when_it_is_chosen()
    {
        // D is not pressed here, so Enter applies to the shirt he already wears beneath the suit.
        Choose(ClothesKind.Shirt);
        Run(0.1f);
        Press(Key.Enter);
        Press(Key.Escape);
        Assert.Equal(("noOutfit", "plainShirt"), (Shown(ClothesKind.Outfit), Shown(ClothesKind.Shirt)));
    }

    [Fact]
    public void Whoever_has_too_little_for_a_hat_keeps_his_money_and_is_back_at_the_hats_after_an_offer()
    {
        Save.score = 10;
        Choose(ClothesKind.Hat);
        Press(Key.D);
        // Kept so that the same key can be shown to bring the same hat after the offer.
        var hat = Shown(ClothesKind.Hat);
        Press(Key.Enter);
        // With 10 in hand, Enter brings an offer on top of the shop instead of a purchase; this
        // closes it.
        World.Find<ViewsManager>()!.BackNestedView();
        Run(0.2f);

        var hats = ClothesKindTranslator.Translate(ClothesKind.Hat);
        // The money is untouched, the view is still at the hats, and the hat he tried is off
        // again, hence null.
        Assert.Equal((10, hats, null), (Save.score, World.Find<ClothesShopView>()!.clothesKind.Value, Shown(ClothesKind.Hat)));
        Press(Key.D);
        Assert.Equal(hat, Shown(ClothesKind.Hat));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_has_too_little_may_go_and_open_his_boxes()
    {
        Save.score = 10;
        Choose(ClothesKind.Hat);
        Press(Key.D);
        Press(Key.Enter);
        // Raises the button's own event, so no pointer has to find it on the screen.
        World.Find<LootsRoomOfferControl>()!.button.Clicked.Raise();
        Assert.True(World.Find<SceneLoadManager>()!.IsLeaving);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_is_knocked_off_the_stand_gets_up_on_it()
    {
        var hero = ServiceLocator.GetPlayerModel();
        var stand = hero.Transform!.Position;
        hero.RagdollHelper!.Ragdolled = true;
        hero.RagdollHelper.SetRagdollVelocity(World.Find<ClothesShoppingZone>()!.Transform.Forward * 9 + Vector3.UnitY * 3);
        // He must first be carried more than 2 m away. Otherwise a hero who never left the stand
        // would pass the check below.
        RunUntil(() => Vector3.Distance(hero.RagdollHelper.Whereabouts, stand) > 2);
        RunUntil(() => !hero.RagdollHelper.Ragdolled);
        // He may have to turn over first.
        const float radius = 0.52f;
        Assert.True(Vector3.Distance(stand, hero.Transform.Position) < radius, $"He is at {hero.Transform.Position}, not at {stand}.");
    }

    /// <summary>
    /// Null when he wears nothing of that kind.
    /// </summary>
    static string? Shown(ClothesKind kind) => Clothes.GetActiveItem(kind).OrNull()?.Id;

    /// <summary>
    /// Sends the same kind of message as a click on a clothes button, with the kind as its content.
    /// </summary>
    static void Choose(ClothesKind kind) => ServiceLocator.SendMessage(MessageID.InputSignal.ClothesKindClicked, null, kind);
}
