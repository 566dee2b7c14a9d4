/*
 * Cools a burning wreck in small steps and checks when its fire goes out. Water adds up over a
 * pause as long as the flames stay active, but once they have gone out by themselves the count
 * begins anew.
 */
namespace Game.Tests.Burning;

public sealed class ExtinguishingTests : GameTest
{
    [Fact]
    public void Three_seconds_of_water_put_a_fire_out_also_with_a_pause_while_it_burns()
    {
        var flames = new SceneObject("Flames");
        var wreck = new FireManager { wreckFire = flames };
        World.Place(new SceneObject("Wreck") { Components = { wreck }, Children = { flames } });
        Assert.True(wreck.IsWreck && wreck.IsInFire);

        Assert.False(Spray(2));
        Run(1);
        // 2 and 1.1 make more than three seconds, so the pause of 1 in between has cost nothing.
        Assert.True(Spray(1.1f));
        Assert.False(wreck.IsInFire);

        // What went out by itself meanwhile has to be cooled anew.
        flames.Active = true;
        Assert.False(Spray(2));
        flames.Active = false;
        Run(0.1f);
        flames.Active = true;
        // Four seconds of water in all, yet it burns on, because the first two were forgotten when
        // the flames went out.
        Assert.False(Spray(2));

        // Cools once per picture, stops as soon as the fire is out, and tells whether it is.
        bool Spray(float seconds)
        {
            var isOut = false;
            for (var step = 0; step < seconds / Picture && !isOut; step++)
            {
                isOut = wreck.CoolDown(Picture);
                Run(Picture);
            }
            return isOut;
        }
    }
}
