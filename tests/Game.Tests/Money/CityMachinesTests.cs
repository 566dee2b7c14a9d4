/*
 * Walks the hero to each cash machine of the city and opens it with the key a player would use.
 * Escape closes the offer before he goes on, so that each machine has to open its own.
 */
namespace Game.Tests.Money;

public sealed class CityMachinesTests : GameTest
{
    [Fact]
    public void Every_cash_machine_of_the_city_is_on_the_map_and_opens_for_whoever_stands_before_it()
    {
        LoadQuietCity();
        var (machines, views) = (World.Find<ATMManager>()!.Terminals, World.Find<ViewsManager>()!);
        Assert.Equal(7, machines.Length);
        Assert.Equal(7, World.Find<MapPlane>()!.atmIcons.Count(icon => icon!.Active));
        foreach (var machine in machines)
        {
            var place = machine.Transform;
            // Half a metre before the machine and turned by 180 degrees, so that he faces it.
            ServiceLocator.GetPlayerModel().Transform!.SetPose(
                place.Position + place.Forward * 0.5f, Maths.Euler(0, place.EulerAngles.Y + 180));
            Run(0.7f);
            Hands.Tap(Key.E);
            Run(0.1f);
            Assert.Equal(PanelType.ATMOffer, views.GetActiveView()!.GetViewType());
            Hands.Tap(Key.Escape);
            Run(0.1f);
        }
    }
}
