using App.Minigames.HairDressing;

namespace Bots;

/// <summary>Gives everybody in the salon any haircut.</summary>
public sealed class Haircuts : Pastime
{
    /// <summary>Seconds in which two or three people are served.</summary>
    public const float Some = 90;

    public override float Longest => Some;

    public override void Play(Bot bot)
    {
        if (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.HairDressingShop))
        {
            bot.Press(Key.D, every: 0.7f);
            bot.Press(Key.Enter, every: 3);
        }
        else if (World.FindAll<Customer>().Find(static one => one.IsWaiting && one.Chair is BarberChair).OrNull() is { } customer)
        {
            bot.Travel(((BarberChair)customer.Chair).BarberPosition);
            bot.Press(Key.E, every: 1);
        }
    }
}
