namespace App.GUI.Console;

/// <summary>
/// The developers' console. It waits in the menu for many presses of the back key, the last one held; from then on that key opens and
/// closes it in every scene. Whoever cheats with it begins anew at the next start of the game.
/// </summary>
[CreationOrder(WakeOrder.Saves - 1)]
public sealed class DeveMob : Component
{
    const string CheatedKey = "Console";

    static readonly Kept<DeveMob?> instance = new(() => null);

    public int presses = 12;

    /// <summary>Seconds for which the last one is held, and after which it is too late.</summary>
    public float secondsToHold = 3, secondsToExpire = 6;

    /// <summary>Comes up to type something, and shows what it was.</summary>
    public SceneObject Canvas = null!;
    public InputField keyboard = null!;
    public Label txt = null!;

    readonly Standstill standstill = new();
    LogConsole console = null!;
    bool isArmed, isUnlocked;
    int counter;
    float unlocksAt, expiresAt;

    protected override void OnCreated()
    {
        console = Find<LogConsole>()!;
        if (instance.Value.Exists())
        {
            Object.Destroy();
            return;
        }
        instance.Value = this;
        Object.KeepAcrossScenes();
        // Before anybody has read what is saved.
        if (Preferences.GetInt(CheatedKey) == 1)
            Preferences.DeleteAll();
        console.Turned += OnTurned;
        keyboard.Finished.Add(OnTyped);
        foreach (var variable in Variables.All)
            variable.Changed += OnChanged;
        SceneLoader.SceneLoaded += OnSceneLoaded;
    }

    protected override void OnFrame()
    {
        if (console.IsOpen)
            HoldTheGame();
        else if (!isUnlocked)
            CountPresses();
        else if (Input.Pressed(Key.Escape))
            console.Turn(true);
    }

    protected override void OnDestroyed()
    {
        if (instance.Value != this)
            return;
        SceneLoader.SceneLoaded -= OnSceneLoaded;
        foreach (var variable in Variables.All)
            variable.Changed -= OnChanged;
    }

    void CountPresses()
    {
        if (isArmed && Input.Held(Key.Escape) && Time.Now > unlocksAt)
        {
            Unlock();
            return;
        }
        if (Input.Pressed(Key.Escape))
        {
            Log.Info($"Escape {counter++}");
            (unlocksAt, expiresAt) = (Time.Now + secondsToHold, Time.Now + secondsToExpire);
        }
        if (isArmed && Time.Now > expiresAt)
            isArmed = false;
        if (!isArmed && counter >= presses)
            (counter, isArmed) = (0, true);
    }

    /// <summary>The back key is the console's from now on: nothing else is pressed with it.</summary>
    void Unlock()
    {
        isUnlocked = true;
        foreach (var (button, keys) in InputMap.Buttons.ToArray())
            if (keys.Contains(Key.Escape))
                InputMap.Buttons[button] = [.. keys.Where(static key => key != Key.Escape)];
        Log.Info("Activaded");
        Find<AudioSource>().OrNull()?.Play();
    }

    void HoldTheGame()
    {
        standstill.Hold();
        if (standstill.IsClosePressed)
            console.Turn(false);
        else if (standstill.IsPressed(Key.Enter))
            Selection.Select(null);
    }

    void OnTurned(bool isOpen)
    {
        Log.Info($"isConsoleEnabled {isOpen}");
        Canvas.Active = false;
        if (isOpen)
            standstill.Begin(Key.Escape);
        else
            standstill.End();
    }

    void OnTyped(string text)
    {
        txt.text = text;
        Canvas.Active = false;
    }

    void OnChanged(ConsoleVariable variable)
    {
        if (variable == Variables.CasRange)
            standstill.ScaleAfter = MathF.Max(variable.Value, Standstill.Scale);
        else
            Preferences.SetInt(CheatedKey, 1);
    }

    void OnSceneLoaded(SceneInfo scene)
    {
        // Whoever leaves the menu before it is unlocked does without it. No scene has the second name at present.
        if (scene.Name is not (SceneNames.MenuScene or "LoadingStart") && !isUnlocked)
            Object.Destroy();
    }

    /// <summary>Money, skill points and levels, as much as the variables say.</summary>
    public void PridatStaty()
    {
        if (Saved is not { } save)
            return;
        save.Earn(Variables.PenizeInt.IntValue, autoSave: false);
        save.skillPoints += Variables.SkillyInt.IntValue;
        if (Hero.Agent.OrNull()?.ExperienceManager is { } experience)
            experience.AddExperienceToReachLevel(experience.Level + Variables.LevelInt.IntValue);
        save.Save();
    }

    public void Buh_Mod()
    {
        if (Hero.Health.OrNull() is not { } health)
            return;
        health.maxHealth = 1_000_000;
        HealFully(health);
    }

    /// <summary>Only where somebody brings him back.</summary>
    public void KillPlayer()
    {
        if (ServiceLocator.Get<PlayerRespawner>().Exists())
            Hero.Health.OrNull()?.Kill(0, null);
    }

    public void HP_Armor_Player()
    {
        if (Hero.Health.OrNull() is not { } health || Saved is not { } save)
            return;
        HealFully(health);
        save.armor = 1;
        save.Save();
    }

    public void AddAllWeaponsAndAmmo()
    {
        if (Saved is not { } save || ServiceLocator.Get<PrefabsContainer>().OrNull() is not { } templates)
            return;
        var launchers = templates.gunPrefabs.GetSortedWeaponLauncherPrefabs();
        foreach (var gun in save.guns)
        {
            gun.SaveEntity.buyed = true;
            if (launchers.GetValueOrDefault(gun.Type).OrNull() is { } launcher && launcher.TryFind(out IWeapon? weapon))
                AddRounds(gun.SaveEntity, weapon.GetAmmo(), weapon.GetAmmoCommonReserve());
            else if (gun.Type.IsGrenade())
                AddRounds(gun.SaveEntity, 1, 10);
        }
        save.Save();
        Preferences.SetInt(CheatedKey, 1);
    }

    public void EnergyConsume()
    {
        if (Hero.EnergyScript.OrNull() is { } energy)
            energy.SetIsActiveConsumeEnergy(!energy.IsActiveConsumeEnergy);
    }

    public void RagdolledPlayer()
    {
        // Whoever sits somewhere falls out of it.
        var vehicle = Hero.PlayerMonitor.OrNull()?.GetVehicle();
        if (vehicle.Exists()
            && vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false).Exists())
            return;
        if (Hero.RagdollHelper.OrNull() is { } ragdoll)
            ragdoll.Ragdolled = !ragdoll.Ragdolled;
    }

    public void Fake_Kriminalita()
    {
        if (Police.OrNull() is { } police)
            police.criminalityValue = police.maxCrime;
    }

    public void Odvolat_Kriminalitu() => Police.OrNull()?.SetCrime(0);

    public void Police_Zabasnuty() => Police.OrNull()?.SetBusted(true);

    public void DeleteFinishedQuest()
    {
        Saved?.finishedQuests.Clear();
        Saved?.Save();
    }

    public void DeleteHouses()
    {
        if (Saved is not { } save)
            return;
        foreach (var house in save.houses)
            house.Delete();
        save.houses.Clear();
        save.Save();
        var settings = Saves!.SettingsSave;
        settings.knownFurnitureTypes = [];
        settings.Save();
    }

    /// <summary>The running game still knows its progress and writes it again, so the next start wipes once more.</summary>
    public void ResetStorages()
    {
        Preferences.DeleteAll();
        Preferences.SetInt(CheatedKey, 1);
    }

    /// <summary>Leaves whatever is going on.</summary>
    public void Showpieces()
    {
        console.Turn(false);
        ServiceLocator.Get<SceneLoadManager>().OrNull()?.Load(SceneNames.Showpieces);
    }

    public void DumpSaved() => Saves.OrNull()?.Dump();

    public void Smazani()
    {
        Saved?.Delete();
        ResetStorages();
    }

    public void keyboardEvent()
    {
        Canvas.Active = true;
        keyboard.text = "";
        Selection.Select(keyboard.Object);
    }

    static SaveEntities? Saves => ServiceLocator.Get<SaveEntities>();

    static PlayerSaveEntity? Saved => Saves.OrNull()?.PlayerSave;

    static PlayerModel Hero => ServiceLocator.GetPlayerModel();

    static CrimeManager? Police => ServiceLocator.Get<CrimeManager>();

    static void HealFully(Health health) => health.Heal(health.MaxHealth);

    static void AddRounds(GunSaveEntity gun, int loaded, int reserve) =>
        (gun.ammo, gun.ammoReserve) = (gun.ammo + loaded, gun.ammoReserve + reserve);
}
