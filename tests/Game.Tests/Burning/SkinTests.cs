/*
 * Sets a hero and a civilian on fire and checks whose mesh changes: the civilian's is switched,
 * the hero's stays.
 */
using App.Player.SkeletonEffect;
using Game.Tests.Combat;

namespace Game.Tests.Burning;

public sealed class SkinTests : CombatTest
{
    [Theory]
    [InlineData("Player/Hero", false)]
    [InlineData("Citizens/Civilian", true)]
    public void Fire_takes_the_skin_of_everybody_but_the_hero(string person, bool losesIt)
    {
        var victim = Resources.Load<SceneObject>(person)!.Instantiate();
        // Plenty of health, so that burning and not death is judged after four seconds.
        Of<Health>(victim).MaxHealth = 10000;
        Of<Health>(victim).ResetHealth(1);
        Run(0.3f);
        Of<HumanFireManager>(victim).StartFire(null, acidType: false);
        Run(4);
        Assert.Equal(losesIt, Of<MeshManager>(victim).IsSwitchedToOtherMesh());
    }
}
