/*
 * Puts together the playable part of the salon as one scene object. Build makes the chairs and the
 * door, creates the managers, links them through their fields and adds those same instances as
 * components; Rated then adds the rewards. A manager that is linked but not added, or added as a
 * second instance, would not be the one that the others talk to. The two waiting chairs fill the
 * places that WaitingCorner leaves out.
 */
using App.Minigames.HairDressing;
using Content.Places.Salon.Customers;
using Content.Shops;
using static Content.Things.Placing;

namespace Content.Places.Salon.Work;

/// <summary>The player's part of the salon: his chairs, his customers, and what he earns.</summary>
static class Business
{
    /// <summary>Along the pavement, beyond what one sees through the shop window.</summary>
    const float OutOfSight = 17;

    public static SceneObject Build()
    {
        // The chairs are kept as scene objects, because they are needed twice: here as children,
        // and below for the chair components that the managers hold.
        SceneObject[] barberChairs = [BarberChair(1), BarberChair(2), BarberChair(3)];
        SceneObject[] waitingChairs = [WaitingCorner.Chair(0), WaitingCorner.Chair(2)];
        var barbers = new BarberChairManager { chairs = [.. barberChairs.Select(Chairs.ForCutting)] };
        var waiting = new WaitingChairManager { chairs = [.. waitingChairs.Select(Chairs.ForWaiting)] };
        var (wishes, levels) = (new CustomerRequirementProvider(), new LevelProvider { levels = Levels.All() });
        var play = new LevelManager
        {
            levelProvider = levels, customerRequirementProvider = wishes, levelUpClip = Resources.Load<AudioClip>("Sounds/Salon/LevelUp"),
        };
        // Built once and before the spawning, which looks up its zone in it. The same door must go
        // into the children, or customers would be sent to points outside the scene.
        var door = Door();
        var spawning = new SpawnManager { customerTemplates = [.. Clientele.All()], customerSpawnZone = door.Find<CustomerSpawnZone>()! };
        // A child of its own, so the voice has an audio source apart from the one on the business.
        var voice = new SceneObject("Barber's voice") { Components = { new AudioSource(), Voices.OfBarber() } };
        return new SceneObject("Business")
        {
            Components =
            {
                new SaloonManager
                {
                    barberChairManager = barbers, waitingChairManager = waiting, spawnManager = spawning, levelManager = play,
                },
                barbers, waiting, wishes, levels, play, spawning, new HairDresserGamePlayerDecorator(), new AudioSource(), Sounds(),
            },
            Children = { barberChairs, waitingChairs, door, voice },
        }.Rated();
    }

    /// <summary>From one haircut to the next it takes but a snip.</summary>
    static ShopSounds Sounds()
    {
        var sounds = Trade.Sounds();
        sounds.slideSound = Resources.Load<AudioClip>("Sounds/Salon/Snip");
        return sounds;
    }

    /// <summary>
    /// Stations gives the x for the number, which also goes into the name.
    /// </summary>
    static SceneObject BarberChair(int station) =>
        Chairs.Barber($"Barber chair {station}").At(Stations.X(station), 0, Stations.ChairsAt);

    static SceneObject Door()
    {
        // Made first, since each point is used twice: in the zone's fields and as a component of
        // the object that gives it a place. The first two are for coming and the third for
        // leaving, at the opposite end of the pavement.
        CustomerSpawnPoint[] points = [new(), new(), new()];
        return new("Arrivals")
        {
            Components = { new CustomerSpawnZone { spawnPoints = [points[0], points[1]], leavePoint = points[2] } },
            Children =
            {
                new SceneObject("Spawn point 1") { Components = { points[0] } }.At(-OutOfSight, 0, SalonStreet.Pavement - 0.7f),
                new SceneObject("Spawn point 2") { Components = { points[1] } }.At(-OutOfSight, 0, SalonStreet.Pavement + 0.7f),
                new SceneObject("Leave point") { Components = { points[2] } }.At(OutOfSight, 0, SalonStreet.Pavement),
            },
        };
    }
}
