namespace Bots;

/// <summary>Gets to something that lies in the sea: through the air as far as it goes, and then down to it.</summary>
public sealed class Diver
{
    readonly Traveller feet = new();

    public void DiveTo(Bot bot, Vector3 place)
    {
        if (bot.Mode != CharacterMode.Swim)
        {
            feet.GoTo(bot, place);
            return;
        }
        var way = place - bot.Position;
        var distance = Maths.Flat(way).Length();
        bot.Look(bot.YawTo(place), MathF.Atan2(-way.Y, distance) * Maths.RadiansToDegrees);
        // Straight down nobody can look.
        bot.Hold(distance < -way.Y / 3 ? Key.C : Key.W);
    }
}
