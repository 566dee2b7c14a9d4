/*
 * Makes customers from random templates and times the gaps between them. Whoever sees
 * IsTimeToSpawn calls Spawn, which also starts the wait for the next customer. The waits come from
 * the level that the LoadLevel message brings.
 */
namespace App.Minigames.HairDressing;

/// <summary>Sends the next customer, at the pace of the running level.</summary>
public sealed class SpawnManager : SalonPart
{
    /// <summary>Each a <see cref="Customer"/>.</summary>
    public List<SceneObject> customerTemplates = [];
    public CustomerSpawnZone customerSpawnZone = null!;

    readonly DurationTimer spawnCustomerTimer = new();
    List<CustomerSpawnSettings> pauses = [];
    CustomerSpawnSettings currentCustomerSpawnSettings = new();

    public bool IsTimeToSpawn => spawnCustomerTimer.Done();

    public Customer Spawn()
    {
        var settings = CreateCustomerSpawnSetting();
        // Along the street, towards the door.
        var customer = Chance.Of(customerTemplates)
            .Instantiate(settings.SpawnPoint.Transform.Position, Maths.LookRotation(Vector3.UnitX)).Find<Customer>()!;
        customer.SpawnInitialize(settings);
        // Steps on before the delay is read: with pauses of 0, 8 and 6 seconds, the first customer
        // is followed by a wait of 8.
        currentCustomerSpawnSettings = pauses.MoveNextInLoop(currentCustomerSpawnSettings);
        spawnCustomerTimer.Run(currentCustomerSpawnSettings.SpawnDelay);
        return customer;
    }

    /// <summary>The first customer comes at once.</summary>
    protected override void OnStart()
    {
        spawnCustomerTimer.Run(0);
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.LoadLevel, this, OnLoadLevel);
    }

    CustomerInitializeSpawnSettings CreateCustomerSpawnSetting() => new(customerSpawnZone.RandomSpawnPoint, customerSpawnZone.LeavePoint);

    void OnLoadLevel(object? sender, object? data)
    {
        // The level needs at least one entry. A wait already running is left alone; the new pauses
        // count from the next Spawn.
        pauses = ((LevelSettings)data!).customersSpawnSettings;
        currentCustomerSpawnSettings = pauses[0];
    }
}
