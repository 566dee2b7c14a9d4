/*
 * Checks that petrifaction covers the clothes a character wears now, not those he wore the first
 * time. He is turned to stone once, recovers, gets other hair, and is turned again.
 */
using App.Clothing;
using App.Effects;
using App.Powers;
using Game.Tests.Combat;

namespace Game.Tests.Powers;

public sealed class StoneClothesTests : CombatTest
{
    [Fact]
    public void Who_has_changed_his_clothes_turns_to_stone_from_head_to_foot_and_back()
    {
        var stones = Place(new TurnToStoneManager { turnToStonePreffabEffect = Resources.Load<SceneObject>("Powers/Petrifaction") });
        var hero = Meet(who: "Wrestler");
        Run(0.5f);
        // This first round gives anything that remembers his skins a chance to do so before the
        // hair changes.
        stones.TurnToStone(hero, 1);
        RunUntil(() => !Statue.Is(hero), 5);
        var clothes = Of<BakeClothesManager>(hero);
        clothes.StartShopping(ClothesKind.Hair);
        clothes.MoveRight(ClothesKind.Hair);
        clothes.EndShopping();
        Run(0.2f);

        stones.TurnToStone(hero, 1);
        var stone = hero.FindBelow<TurnableToStone>()!.stoneMaterial;
        Assert.All(Skins(), skin => Assert.Same(stone, skin.material));

        RunUntil(() => !Statue.Is(hero), 5);
        Assert.All(Skins(), skin => Assert.NotSame(stone, skin.material));

        // Searched anew at each call, because changing clothes may replace renderers; hidden ones
        // don't count.
        SkinnedMeshRenderer[] Skins() => [.. hero.FindAllBelow<SkinnedMeshRenderer>().Where(static skin => skin.Object.ActiveInHierarchy)];
    }
}
