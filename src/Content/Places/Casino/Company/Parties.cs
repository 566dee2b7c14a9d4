using Content.Bystanders;
using Content.Places.Casino.Gaming;
using static Content.Things.Placing;

namespace Content.Places.Casino.Company;

/// <summary>Those around a gaming table, in the table's own space. At the first ones a place is free for the player.</summary>
static class Parties
{
    /// <summary>Beside a roulette table: where one stands, and the way one looks. The middle of the long side is the player's.</summary>
    static readonly (float X, float Z, float Yaw)[] places =
        [(-1.15f, -1, 8), (1.2f, -1, -6), (1.85f, -0.2f, -90), (1.85f, 0.45f, -100), (-1.86f, 0, 90)];

    public static SceneObject AtRoulette(int row)
    {
        var party = new SceneObject("Players")
        {
            Children = { Croupier(row) },
        };
        var count = 5 - row;
        for (var i = 0; i < count; i++)
        {
            var (x, z, yaw) = places[i + row];
            party.Children.Add(
                Characters.Guest(row * 5 + i).Busy(i % 3 == 1 ? Pastimes.Cheer : Pastimes.Bet).At(x, 0, z, yaw));
        }
        return party;
    }

    public static SceneObject AtBlackJack(int row)
    {
        var party = new SceneObject("Players")
        {
            Children = { Dealer(row + 1) },
        };
        var (soft, metal) = (new MeshBuilder(), new MeshBuilder());
        for (var place = -2; place <= 2; place++)
        {
            var stool = Matrix4x4.CreateTranslation(Seat(place));
            soft.Add(Stool.Soft(Decor.Wine.Lighter(0.08f)), stool);
            metal.Add(Stool.Metal, stool);
            // The middle stool is the player's. Beside him one stays empty at the first table.
            if (place != 0 && (row > 0 || place != 1))
                party.Children.Add(CardPlayer(place, row * 4 + place + 2));
        }
        return party.With(Decor.Polished(soft.Build("Stools"))).With(Decor.Gilded(metal.Build("Stools")));
    }

    public static SceneObject Croupier(int look) =>
        Characters.Staff(look).Busy(Duties.Croupier).At(0.1f, 0, 0.98f, yaw: 180);

    public static SceneObject Dealer(int look) =>
        Characters.Staff(look).Busy(Duties.Deal).At(0, 0, BlackJackCloth.DealerSide + 0.36f, yaw: 180);

    /// <param name="place">Counted as on the cloth.</param>
    public static SceneObject CardPlayer(int place, int look)
    {
        var seat = Seat(place);
        return Characters.SittingGuest(look).Busy(Pastimes.PlayCards)
            .At(seat, -place * BlackJackCloth.BoxStep);
    }

    static Vector3 Seat(int place)
    {
        var at = BlackJackCloth.Place(place, BlackJackCloth.Radius + 0.5f);
        return new(at.X, 0, at.Y + BlackJackCloth.DealerSide);
    }
}
