/*
 * Puts the wrestler from "Shown/Wrestler" into the clothes shop and drives his BakeClothesManager
 * as a customer would: step through a kind, try on, buy, wear, revert. The results are read back
 * from the manager, the player's save, and the torso renderers with their material. The
 * constructor places the save and the till before it calls Enter, which makes the hero and hands
 * out his manager. Because the save stays in place when a hero is destroyed, a second call of
 * Enter plays the part of a restart.
 */
using App.Clothing;
using Content.Shops;

namespace Game.Tests.Clothing;

using static ClothesKind;

/// <summary>The hero who is put together from his clothes, in the same shop as everybody.</summary>
public sealed class WrestlerTests : GameTest
{
    readonly PlayerSaveEntity save;
    readonly BakeClothesManager clothes;

    public WrestlerTests()
    {
        save = Place(new SaveEntities()).PlayerSave;
        World.Place(new SceneObject("Till") { Components = { new AudioSource(), Trade.Sounds() } });
        clothes = Enter();
    }

    [Theory]
    [InlineData(Face, 2), InlineData(Pants, 3), InlineData(Shirt, 4), InlineData(Hair, 4), InlineData(Beard, 4), InlineData(Glasses, 4)]
    [InlineData(ClothesKind.Mask, 4)]
    [InlineData(Wrist, 4), InlineData(Elbow, 4), InlineData(TattooFace, 4), InlineData(TattooArm, 4), InlineData(TattooChest, 4)]
    [InlineData(TattooBack, 4)]
    public void Each_kind_goes_round_and_what_is_only_tried_on_comes_off(ClothesKind kind, int count)
    {
        // The error count is taken before the first step, so that only what the stepping itself
        // logs can fail the last assertion.
        var (first, errors) = (clothes.GetActiveItem(kind)!.Id, Log.Errors.Count());
        var seen = new HashSet<string>();
        for (var i = 0; i < count; i++)
        {
            clothes.MoveRight(kind);
            seen.Add(clothes.GetActiveItem(kind)!.Id);
        }
        // The set drops repeated ids, so both halves are needed: with two faces, two steps must
        // show two different ids and end on the first again.
        Assert.Equal((count, first), (seen.Count, clothes.GetActiveItem(kind)!.Id));
        // After a full round he has his first item on; the step to the left puts on another, so
        // that RevertItem has something to take off.
        clothes.MoveLeft(kind);
        clothes.RevertItem(kind);
        Assert.Equal(first, clothes.GetActiveItem(kind)!.Id);
        Assert.Equal(errors, Log.Errors.Count());
    }

    [Fact]
    public void A_tattoo_is_paid_painted_on_his_skin_and_still_there_after_a_restart()
    {
        save.score = 1000;
        var before = Skin();
        clothes.MoveRight(TattooChest);
        var (ink, price) = (clothes.GetActiveItem(TattooChest)!.Id, clothes.GetActiveItem(TattooChest)!.Price);
        clothes.TryBuyCurrentItem(TattooChest);
        clothes.TryWearCurrentItem(TattooChest);
        var painted = Skin();
        // Arrays are compared pixel by pixel, so an equal copy of the old texture would not pass
        // as painted.
        Assert.NotEqual(before, painted);
        Assert.Equal(1000 - price, save.score);

        // The old hero must go first: Skin takes the first "ch_torso" in the world, which could
        // otherwise still be his.
        clothes.Object.DestroyNow();
        var again = Enter();
        Assert.Equal(ink, again.GetWearedItem(TattooChest)!.Id);
        Assert.Equal(painted, Skin());
    }

    [Fact]
    public void A_shirt_takes_the_place_of_the_breast_and_leaves_arms_with_their_tattoos()
    {
        // Only this id ends the loop, so the shirt has to stay among those he can step to.
        while (clothes.GetActiveItem(Shirt)!.Id != "redTankTop")
            clothes.MoveRight(Shirt);
        // Inactive renderers are included because one of the two torsos expected here is switched
        // off. The test on the grandparent leaves out torsos whose group is itself inactive.
        var torsos = clothes.FindAllBelow<SkinnedMeshRenderer>(includeInactive: true)
            .FindAll(static skin => skin.Object.Name == "ch_torso" && skin.Object.Parent!.Parent!.Active);
        // His own, and what the shirt leaves of it.
        Assert.Equal([false, true], torsos.Select(static torso => torso.Object.Active));
        // One shared material means that ink painted on the one torso shows on the other too.
        Assert.Same(torsos[0].material, torsos[1].material);
    }

    [Fact]
    public void His_masks_leave_those_of_other_heroes_alone()
    {
        clothes.TryWearCurrentItem(ClothesKind.Mask);
        Assert.Empty(save.removedDefaultWearedClothes);
    }

    static uint[] Skin() => World.FindAll<SkinnedMeshRenderer>().First(static skin => skin.Object.Name == "ch_torso")
        .material.texture!.Pixels;

    static BakeClothesManager Enter()
    {
        var hero = Resources.Load<SceneObject>("Shown/Wrestler")!.Instantiate();
        Run(0.1f);
        return hero.Find<BakeClothesManager>()!;
    }
}
