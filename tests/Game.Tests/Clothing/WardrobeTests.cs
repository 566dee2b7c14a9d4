/*
 * Lets one hero shop for clothes and checks the round of pieces, the payment, the save, and what
 * is visible. A piece is looked at first, then bought, then worn; RevertItem goes back to what is
 * worn. The save outlives the hero, so destroying him and calling Enter again stands for a
 * restart. The list of shop messages shows which steps succeeded.
 */
using App.Clothing;

namespace Game.Tests.Clothing;

using static ClothesKind;

/// <summary>The hero before a mirror, with all that he could wear.</summary>
public sealed class WardrobeTests : GameTest
{
    readonly PlayerSaveEntity save;
    readonly ClothesManager clothes;
    /// <summary>
    /// The shop's messages in the order in which they came.
    /// </summary>
    readonly List<string> told = [];

    public WardrobeTests()
    {
        save = Place(new SaveEntities()).PlayerSave;
        World.Place(new SceneObject("Till") { Components = { new AudioSource(), new ShopSounds() } });
        clothes = Enter();
        foreach (var message in (string[])[MessageID.Shop.InsufficientFunds, MessageID.Shop.ItemBought, MessageID.Shop.ItemEquiped])
            ServiceLocator.SubscribeMessage(message, this, (_, _) => told.Add(message));
    }

    /// <summary>
    /// The number is that of the pieces in the round: after 8 steps through 8 shirts the first one
    /// is back, and a step to the left leads to the seventh seen.
    /// </summary>
    [Theory]
    [InlineData(Shirt, 8), InlineData(Pants, 8), InlineData(Hair, 9), InlineData(Outfit, 9)]
    public void What_one_always_wears_goes_round_in_both_directions(ClothesKind kind, int count)
    {
        clothes.StartShopping(kind);
        var first = clothes.GetActiveItem(kind)!.Id;
        var seen = Enumerable.Range(0, count).Select(_ => Next(kind, right: true)).ToList();
        Assert.Equal(count, seen.Distinct().Count());
        Assert.Equal(first, seen[^1]);
        Assert.Equal(seen[^2], Next(kind, right: false));
    }

    /// <summary>Most of them are brought from the catalogue only when they are next.</summary>
    [Theory]
    [InlineData(Hat), InlineData(Glasses), InlineData(ClothesKind.Mask), InlineData(Backpack)]
    public void What_comes_off_leaves_an_empty_place_between_the_last_and_the_first(ClothesKind kind)
    {
        clothes.StartShopping(kind);
        // Starts from the empty place, so that the nine steps below are eight pieces and the empty
        // place again.
        while (Next(kind, right: true) != "") { }
        var ahead = Enumerable.Range(0, 9).Select(_ => Next(kind, right: true)).ToList();
        var back = Enumerable.Range(0, 9).Select(_ => Next(kind, right: false)).ToList();
        Assert.Equal((9, ""), (ahead.Distinct().Count(), ahead[^1]));
        // The way back meets the same eight in reverse: after a to h come h to a, then the empty
        // place.
        Assert.Equal([.. ahead[..8].AsEnumerable().Reverse(), ""], back);
        clothes.EndShopping();
        // Browsing has loaded pieces from the catalogue; after shopping at most one of them may be
        // left on the hero.
        Assert.True(clothes.FindAllBelow<ClothesItem>(includeInactive: true).Count(item => item.IsFromResources) <= 1);
    }

    [Fact]
    public void Who_can_pay_owns_it_wears_it_and_still_does_after_a_restart()
    {
        save.score = 100;
        clothes.StartShopping(Hat);
        clothes.MoveRight(Hat);
        var (cap, price) = (clothes.GetActiveItem(Hat)!.Id, clothes.GetActiveItem(Hat)!.Price);
        // Trying to wear what isn't paid for does nothing and sends no message.
        clothes.TryWearCurrentItem(Hat);
        Assert.Empty(told);
        BuyAndWear(Hat);
        Assert.Equal((100 - price, true, true), (save.score, save.buyedClothes.Contains(cap), save.wearedClothes.Contains(cap)));
        Assert.Equal([MessageID.Shop.ItemBought, MessageID.Shop.ItemEquiped], told);

        // The new hero knows the cap only from the save.
        clothes.Object.DestroyNow();
        var worn = Enter().GetActiveItem(Hat)!;
        Assert.Equal((cap, true), (worn.Id, worn.IsWeared));
    }

    /// <summary>Another hero has put on the second, which this one has, too.</summary>
    [Fact]
    public void Who_was_left_with_two_haircuts_shows_one_and_has_only_the_next_one()
    {
        clothes.Object.DestroyNow();
        // Written while no hero is there, so the next one finds both haircuts when he enters.
        save.wearedClothes.UnionWith(["windswept", "short"]);
        var hero = Enter();
        var own = hero.GetActiveItem(Hair);
        hero.RevertItem(Hair);
        // Whichever of the two he chose, it is the only active one, even after reverting.
        Assert.Equal([own], hero.FindAllBelow<ClothesItem>(includeInactive: true)
            .Where(static item => item.ClothesKind == Hair && item.IsActiveItem));

        save.score = 1000;
        hero.StartShopping(Hair);
        hero.Show(Hair, "quiff");
        hero.TryBuyCurrentItem(Hair);
        hero.TryWearCurrentItem(Hair);
        // The new haircut replaces both of the old entries, not just the one that was shown.
        Assert.Equal(["quiff"], save.wearedClothes);
    }

    [Fact]
    public void Who_cannot_pay_keeps_his_money_and_his_old_shirt()
    {
        save.score = 39;
        clothes.StartShopping(Shirt);
        clothes.MoveRight(Shirt);
        BuyAndWear(Shirt);
        // A single message: the attempt to wear the unpaid shirt adds none.
        Assert.Equal([MessageID.Shop.InsufficientFunds], told);
        Assert.Equal(39, save.score);
        clothes.RevertItem(Shirt);
        Assert.Equal("plainShirt", clothes.GetActiveItem(Shirt)!.Id);
        // The plain shirt is what he comes with, and it is worn without an entry in the save.
        Assert.Empty(save.wearedClothes);
    }

    [Fact]
    public void The_mask_that_the_hero_comes_with_stays_off_once_it_was_taken_off()
    {
        Assert.Equal("nightMask", clothes.GetWearedItem(ClothesKind.Mask)!.Id);
        clothes.StartShopping(ClothesKind.Mask);
        // One step to the left of his own mask is the empty place.
        clothes.MoveLeft(ClothesKind.Mask);
        clothes.TryWearCurrentItem(ClothesKind.Mask);
        clothes.Object.DestroyNow();
        Assert.Null(Enter().GetActiveItem(ClothesKind.Mask));
    }

    [Fact]
    public void An_outfit_covers_the_shirt_until_it_is_put_back()
    {
        clothes.StartShopping(Outfit);
        // The outfit he wears hides the shirt, the next place in the round uncovers it, and
        // reverting brings back the first state.
        Assert.False(ShirtIsSeen());
        clothes.MoveRight(Outfit);
        Assert.True(ShirtIsSeen());
        clothes.RevertItem(Outfit);
        Assert.False(ShirtIsSeen());
    }

    [Fact]
    public void Who_looks_at_outfits_after_shirts_begins_with_the_one_that_he_wears()
    {
        var room = clothes.Find<FittingRoom>()!;
        var worn = clothes.GetActiveItem(Outfit);
        // Looking at shirts has to uncover them, and going back to outfits must not leave him
        // without his own.
        room.LookAt(Shirt);
        Assert.True(ShirtIsSeen());
        room.LookAt(Outfit);
        Assert.Equal(worn, clothes.GetActiveItem(Outfit));
    }

    /// <summary>
    /// The shirt stays the active item even when covered; only its garment is missing then.
    /// </summary>
    bool ShirtIsSeen() => ((ClothesItem)clothes.GetActiveItem(Shirt)!).FindBelow<Garment>().Exists();

    string Next(ClothesKind kind, bool right)
    {
        if (right)
            clothes.MoveRight(kind);
        else
            clothes.MoveLeft(kind);
        // The empty place becomes an empty text, so that it can be counted and compared like an
        // id.
        return clothes.GetActiveItem(kind).OrNull()?.Id ?? "";
    }

    void BuyAndWear(ClothesKind kind)
    {
        clothes.TryBuyCurrentItem(kind);
        clothes.TryWearCurrentItem(kind);
    }

    static ClothesManager Enter()
    {
        var hero = Resources.Load<SceneObject>("Player/Hero")!.Instantiate();
        // Gives the hero a moment to get dressed before anybody asks what he wears.
        Run(0.1f);
        return hero.Find<ClothesManager>()!;
    }
}
