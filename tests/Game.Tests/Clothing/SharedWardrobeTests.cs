/*
 * Puts two heroes on one stand with a single save and switches between them, to check that
 * purchases and worn clothes belong to the save and not to one hero. Buy and Browse act as the
 * player would, always on the hero who is shown.
 */
using App.Clothing;

namespace Game.Tests.Clothing;

using static ClothesKind;

/// <summary>One hero after the other, in the menu.</summary>
public sealed class SharedWardrobeTests : GameTest
{
    readonly PlayerSaveEntity save;
    readonly PlayerSwitch heroes;

    public SharedWardrobeTests()
    {
        save = Place(new SaveEntities()).PlayerSave;
        World.Place(new SceneObject("Till") { Components = { new AudioSource(), new ShopSounds() } });
        heroes = new() { players = [Shown("Hero"), Shown("Heroine")] };
        World.Place(new SceneObject("Stand") { Components = { heroes } });
        Run(0.1f);
    }

    /// <summary>
    /// Asked anew each time, because Browse changes which hero this is.
    /// </summary>
    static ClothesManagerBase Clothes => ServiceLocator.GetPlayerModel().ClothesManager!;

    [Fact]
    public void What_one_hero_has_bought_the_others_own_and_wear_too()
    {
        save.score = 10000;
        Buy(Shirt, "blackShirt");
        var left = save.score;
        Browse();
        // The second hero owns the shirt already, so the score must stay what it was after the
        // first purchase.
        Buy(Shirt, "blackShirt");
        Assert.Equal((left, "blackShirt"), (save.score, Clothes.GetWearedItem(Shirt)!.Id));
        Buy(Shirt, "sailorShirt");
        Browse();

        Assert.Equal("sailorShirt", Clothes.GetActiveItem(Shirt)!.Id);
        Buy(Shirt, "blackShirt");
        // The black shirt has taken the place of the sailor shirt in the save: one shirt at a
        // time.
        Assert.Equal(["blackShirt"], save.wearedClothes);
    }

    [Fact]
    public void What_one_hero_has_taken_off_the_others_do_not_put_on_again()
    {
        save.score = 10000;
        Clothes.StartShopping(Backpack);
        Clothes.MoveRight(Backpack);
        Clothes.TryBuyCurrentItem(Backpack);
        Clothes.TryWearCurrentItem(Backpack);
        Browse();
        Clothes.StartShopping(Backpack);
        // Goes on to the empty place in the round; wearing that takes the backpack off.
        while (Clothes.GetActiveItem(Backpack).Exists())
            Clothes.MoveRight(Backpack);
        Clothes.TryWearCurrentItem(Backpack);
        Browse();

        Assert.Null(Clothes.GetActiveItem(Backpack));
    }

    static SceneObject Shown(string name) => World.Place(Resources.Load<SceneObject>($"Shown/{name}")!.Copy());

    void Browse()
    {
        heroes.MoveRight();
        Run(0.1f);
    }

    static void Buy(ClothesKind kind, string id)
    {
        Clothes.StartShopping(kind);
        // The id has to be among the clothes of this kind, or the loop never ends.
        while (Clothes.GetActiveItem(kind).OrNull()?.Id != id)
            Clothes.MoveRight(kind);
        Clothes.TryBuyCurrentItem(kind);
        Clothes.TryWearCurrentItem(kind);
    }
}
