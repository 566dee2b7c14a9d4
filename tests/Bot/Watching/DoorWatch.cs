namespace Bots;

/// <summary>Finds people who get into a vehicle that stands again and again, and doors kept for somebody who never comes.</summary>
sealed class DoorWatch(Findings findings)
{
    /// <summary>Times that somebody may get in before the vehicle gets anywhere, and metres that count as that.</summary>
    const int Tries = 3;
    const float Somewhere = 5;

    /// <summary>Seconds: the hero himself takes twenty at most.</summary>
    const float LongestWay = 30;

    readonly Dictionary<SceneObject, (SceneObject? User, Vector3 Place, int Times)> seats = [];
    readonly Lasting lasting = new();

    public void Forget()
    {
        seats.Clear();
        lasting.Forget();
    }

    public void Look(List<SceneObject> vehicles)
    {
        foreach (var vehicle in vehicles)
        {
            if (!vehicle.TryFind(out VehicleComponents? hub))
                continue;
            var holder = (hub.doorReservator.OrNull()?.Reservator).OrNull()?.Object;
            // Whoever falls out at once has had the door, but never the wheel.
            var user = holder.OrNull() ?? hub.Driver.OrNull()?.Object;
            if (IsTakenInVain(vehicle, user))
                findings.Add("gets in again and again", $"{user!.Name} into {Account.Of(vehicle)}");
            // A wreck is locked from within, for good.
            if (lasting.IsTooLong(vehicle, "door", holder.Exists() && !holder.IsBelow(vehicle), LongestWay))
                findings.Add("keeps a door for himself", $"{holder!.Name} that of {Account.Of(vehicle)}, {Account.Doing(holder)}");
        }
    }

    bool IsTakenInVain(SceneObject vehicle, SceneObject? user)
    {
        var place = vehicle.Transform.Position;
        if (!seats.TryGetValue(vehicle, out var seat) || Vector3.Distance(seat.Place, place) > Somewhere)
            seat = (user, place, 0);
        // The player may change his mind as often as he likes.
        var hasGotIn = user.Exists() && user.Tag != Tags.Player && seat.User != user;
        seats[vehicle] = (user, seat.Place, seat.Times + (hasGotIn ? 1 : 0));
        return hasGotIn && seat.Times + 1 > Tries;
    }
}
