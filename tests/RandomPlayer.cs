using App.Player;
using App.Util;

/// <summary>Plays the city at random, as a child would who tries every key: walks, drives, fights, shoots, flies, swims and dies.</summary>
sealed class RandomPlayer(ScriptedInput hands, int seed)
{
    /// <summary>What is held together for a while. Moving on has to win, or nobody gets anywhere.</summary>
    static readonly Key[][] moods =
    [
        [Key.W], [Key.W, Key.LeftShift], [Key.W, Key.LeftShift], [Key.W, Key.LeftShift], [Key.W, Key.A], [Key.W, Key.D], [Key.S],
        [Key.W, Key.Space], [Key.W, Key.C], [Key.MouseLeft], [Key.W, Key.MouseLeft], [Key.MouseRight],
    ];

    /// <summary>Pressed once in passing.</summary>
    static readonly Key[] whims = [Key.Q, Key.F, Key.G, Key.H, Key.Tab, Key.Tab, Key.Z, Key.V, Key.R, Key.Space];

    readonly Random random = new(seed);
    Key[] mood = [];
    Key? whim;
    Vector2 mouse;
    float until, turn;

    /// <summary>Before every frame.</summary>
    public void Act()
    {
        if (whim is { } pressed)
            hands.Release(pressed);
        whim = null;
        if (Time.Now >= until)
            ChangeMood();
        else if (random.Next(80) == 0)
            Press(whims[random.Next(whims.Length)]);
        hands.MoveMouse(mouse += new Vector2(turn * Time.PhysicsStep, 0));
    }

    void ChangeMood()
    {
        foreach (var key in mood)
            hands.Release(key);
        var player = ServiceLocator.GetPlayerModel();
        // Who doesn't touch anything is led to the next vehicle and gets in. A door would lead out of the city.
        var takesVehicle = random.Next(player.PlayerMonitor!.IsSittingInAnyVehicle() ? 12 : 1) == 0
            && player.HeroObject!.FindBelow<VehicleSensor>()!.Components.Exists()
            && !player.PlayerMonitor.InteractiveObjectSensor.InteractiveObject.Exists();
        mood = takesVehicle ? [] : moods[random.Next(moods.Length)];
        foreach (var key in mood)
            hands.Hold(key);
        if (takesVehicle)
            Press(Key.E);
        (until, turn) = (Time.Now + (takesVehicle ? 6 : 0.3f + random.NextSingle() * 3), takesVehicle ? 0 : random.Next(4) == 0 ? random.Next(-900, 900) : 0);
    }

    void Press(Key key)
    {
        if (mood.Contains(key))
            return;
        whim = key;
        hands.Hold(key);
    }
}
