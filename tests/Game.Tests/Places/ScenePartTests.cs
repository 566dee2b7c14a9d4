/*
 * Places the two scene components in a bare world, steps time with Run and reads which objects are
 * active. One test moves a player into and out of a HideTriggers zone. The other builds a
 * Saving_tip again and again under one name, so that what it remembers of earlier rounds decides
 * whether the tip appears.
 */
using App.GUI.Buttons;
using App.Util;

namespace Game.Tests.Places;

/// <summary>What designers put into a scene to show and hide things.</summary>
public sealed class ScenePartTests : GameTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_group_is_switched_once_or_shown_only_while_the_player_is_inside(bool savesWork)
    {
        // "Shown" starts active only when savesWork is true, so in that case the first check
        // proves that the zone itself turned it off.
        var (shown, hidden) = (World.Place(new("Shown") { Active = savesWork }), World.Place(new("Hidden")));
        var player = World.Place(new("Player")
        {
            Tag = Tags.Player, Transform = { LocalPosition = new(9, 0, 0) },
            Components = { new SphereCollider(), new Body { useGravity = false } },
        });
        // The two arrays are paired by index. The null in the middle must be passed over without
        // shifting the pairs: "Hidden" still takes the false at index 2.
        var zone = Place(new HideTriggers { objekty = [shown, null, hidden], volba = [true, true, false], optimalization = savesWork });
        zone.Object.Components.Add(new BoxCollider { size = new(4), isTrigger = true });
        Run(0.1f);
        Assert.Equal((false, !savesWork), (shown.Active, hidden.Active));

        player.Transform.Position = Vector3.Zero;
        Run(0.1f);
        Assert.Equal((true, false, savesWork), (shown.Active, hidden.Active, zone.Object.Active));

        player.Transform.Position = new(9, 0, 0);
        Run(0.1f);
        // Without optimalization the single switch stays as it was made. With it, both objects are
        // off again once the player has left.
        Assert.Equal((!savesWork, false), (shown.Active, hidden.Active));
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(2, false, true)]
    [InlineData(3, false, false)]
    [InlineData(1, true, false)]
    public void A_tip_is_shown_three_times_or_until_its_button_is_pressed(int timesBefore, bool pressed, bool isShown)
    {
        for (var time = 0; time <= timesBefore; time++)
        {
            // Each round makes a new button, tip and lure, and only the name "save tip" is the
            // same. With timesBefore 2 the third showing is still seen, with 3 the fourth is not.
            var (button, tip, lure) = (new Button(), World.Place(new("Tip")), new RotateObject());
            var owner = World.Place(new("Button")
            {
                Components = { new UiRect(), new Image(), button, lure, new Saving_tip { Nazev = "save tip", obj = tip, trida = lure } },
            });
            Run(0.1f);
            if (time == timesBefore)
            {
                Assert.Equal((isShown, isShown), (tip.Active, lure.Enabled));
                Run(8);
                Assert.False(tip.Active);
            }
            else if (pressed)
                button.Clicked.Raise();
            owner.Destroy();
        }
    }
}
