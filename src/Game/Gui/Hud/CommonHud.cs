/*
 * Listens to messages, to the player's save and to the hero's collector, weapons and health, and
 * passes what they tell to the text rows, the static text, the level banner and the hit indicator.
 * OnCreated looks up these displays before it subscribes, as the handlers write to them. Bind and
 * Unbind move the hero's handlers when the hero is switched, and a mech's health is followed
 * between entering and leaving. A missing display is skipped, so its news is dropped.
 */
namespace App.GUI;

using App.GUI.Buttons;
using App.GUI.HUD;

/// <summary>Turns what happens in the game into short words and signs on the HUD.</summary>
[CreationOrder(WakeOrder.Screens)]
public sealed class CommonHud : Component
{
    const int HealID = 4003, ArmorID = 4004, LevelUpID = 4109, AmmunitionID = 4122;
    const float StaticTextSeconds = 5;

    /// <summary>The hero has a new level of which the player hasn't been told, perhaps because he is still at his treasures.</summary>
    static readonly Kept<bool> hasRisen = new(() => false);

    HUDText? hudText;
    HUDStaticText? hudStaticText;
    HUDLevelUp? hudLevelUp;
    HUDHitIndicator? hudHitIndicator;
    PlayerSaveEntity? playerSave;
    PlayerModel? player;
    Health? mech;
    int lastMoney;

    public static string GetCollectAmmoText(int ammo, string weaponName) => $"+{ammo:N0} {Lower(AmmunitionID)} {weaponName}";

    public static string GetCollectGrenadeTypeText(int ammo, string weaponName) => $"+{ammo:N0} {weaponName}";

    public static string GetCollectWeaponText(string weaponName) => weaponName;

    /// <summary>The screens know their scene also where it has another name.</summary>
    static bool IsRequiredPlayerModel() =>
        (ServiceLocator.Get<MvcApp>().OrNull()?.sceneType ?? SceneHelper.GetActiveSceneType()).IsRequiredPlayerModel();

    protected override void OnCreated()
    {
        hudLevelUp = ServiceLocator.Get<HUDLevelUp>(showError: true);
        hudLevelUp.SetActiveSafe(false);
        hudText = ServiceLocator.Get<HUDText>(showError: true);
        hudHitIndicator = ServiceLocator.Get<HUDHitIndicator>();
        hudStaticText = ServiceLocator.Get<HUDStaticText>(showError: true);
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.PlayerSave;
        if (IsRequiredPlayerModel())
            FollowHero(ServiceLocator.GetPlayerModel());
        if (playerSave is not null)
        {
            playerSave.OnSave += OnPlayerSaved;
            // Taking the present score as the start keeps the first save from announcing the whole
            // balance as a gain.
            lastMoney = playerSave.score;
        }
        SubscribeMessages();
    }

    protected override void OnFrame()
    {
        // It names a key that does nothing in a shop, and would lie across the shop's list.
        if (!hasRisen.Value || !World.Find<SkillsButton>().Exists())
            return;
        // One flag stands for however many levels were gained meanwhile, so they make a single
        // row.
        hasRisen.Value = false;
        AddRow(LocalizationManager.GetLocalizedText(LevelUpID));
    }

    protected override void OnDestroyed()
    {
        if (playerSave is not null)
            playerSave.OnSave -= OnPlayerSaved;
        // Without a player model FollowHero never ran, and there is no hero to let go of.
        if (player is null)
            return;
        player.OnSwitch -= OnHeroSwitched;
        Unbind(player);
    }

    void FollowHero(PlayerModel model)
    {
        player = model;
        player.OnSwitch += OnHeroSwitched;
        // The indicator needs the hero's transform to work out directions and to ignore hits he
        // deals himself.
        if (player.Transform.Exists())
            hudHitIndicator.OrNull()?.Initialize(player.Transform);
        Bind(player);
    }

    void SubscribeMessages()
    {
        if (GameConfigProvider.Instance.GameConfig.HasDog)
            On(MessageID.Dog.LevelUp, (dog, _) => hudLevelUp.OrNull()?.Show((dog as Dog).OrNull()?.DisplayName));
        On(MessageID.Vehicle.Enter, OnVehicleEntered);
        On(MessageID.Vehicle.Leave, (_, _) => LeaveMech());
        On(MessageID.GUI.ShowText, (_, text) => AddRow(text as string ?? "", Color.White));
        On(MessageID.GUI.ShowStaticText, (_, text) => hudStaticText.OrNull()?.Show(text as string ?? "", StaticTextSeconds));
        // Data of another type gives a null name, for which the banner queues nothing.
        On(MessageID.PlayerSkillLevelUp.HairDresser, (_, name) => hudLevelUp.OrNull()?.Show((name as HUDLevelUpDataContext)?.Name));
        // The sender must pass a boxed int; null or another number type would throw here.
        On(MessageID.Player.ExperienceGained, (_, experience) => ShowExperience((int)experience!));
        // Only sets the flag; OnFrame writes the row once a SkillsButton exists.
        On(MessageID.Player.LevelUp, (_, _) => hasRisen.Value = true);
    }

    void On(string message, Action<object?, object?> answer) => ServiceLocator.SubscribeMessage(message, this, answer);

    void OnHeroSwitched(PlayerModel? previous)
    {
        // The former hero's parts are reached through the argument, while the player field keeps
        // its reference and is bound again with the parts it has now.
        if (previous is not null)
            Unbind(previous);
        Bind(player!);
        if (player!.Transform.Exists())
            hudHitIndicator.OrNull()?.Initialize(player.Transform);
    }

    /// <summary>
    /// A hero may lack any of these parts, and what is missing is skipped. A handler added here
    /// must also be removed in Unbind.
    /// </summary>
    void Bind(PlayerModel hero)
    {
        if (hero.ItemsCollector.OrNull() is { } collector)
        {
            collector.OnCollectHealBox += OnHealBoxCollected;
            collector.OnCollectArmor += OnArmorCollected;
            collector.OnItemCollected += OnItemCollected;
        }
        if (hero.WeaponInventory.OrNull() is { } inventory)
        {
            inventory.OnCollectWeapon += OnWeaponCollected;
            inventory.OnCollectAmmo += OnAmmoCollected;
        }
        if (hero.Health.OrNull() is { } health)
            health.OnDamage += OnDamaged;
    }

    /// <summary>
    /// Mirrors Bind; a handler left behind would go on writing rows for a hero who is no longer
    /// played.
    /// </summary>
    void Unbind(PlayerModel hero)
    {
        if (hero.ItemsCollector.OrNull() is { } collector)
        {
            collector.OnCollectHealBox -= OnHealBoxCollected;
            collector.OnCollectArmor -= OnArmorCollected;
            collector.OnItemCollected -= OnItemCollected;
        }
        if (hero.WeaponInventory.OrNull() is { } inventory)
        {
            inventory.OnCollectWeapon -= OnWeaponCollected;
            inventory.OnCollectAmmo -= OnAmmoCollected;
        }
        if (hero.Health.OrNull() is { } health)
            health.OnDamage -= OnDamaged;
    }

    /// <summary>Whatever changed the cash, the saved amount tells it.</summary>
    void OnPlayerSaved(AbstractSaveEntity saved)
    {
        // From 500 to 350 the change is -150, and the minus format gets 150. A save with the same
        // score writes no row.
        var change = playerSave!.score - lastMoney;
        lastMoney = playerSave.score;
        if (change > 0)
            AddRow(CurrencyType.GameMoney.GetPlusFormat(change));
        else if (change < 0)
            AddRow(CurrencyType.GameMoney.GetMinusFormat(-change));
    }

    /// <summary>What costs nothing teaches nothing.</summary>
    void ShowExperience(int gained)
    {
        if (gained != 0)
            AddRow($"+{gained} XP", Color.Green);
    }

    void OnHealBoxCollected(float amount) => AddRow($"+{amount:N0} {Lower(HealID)}", Color.Green);

    void OnArmorCollected() => AddRow("+ " + Lower(ArmorID), Color.Green);

    void OnWeaponCollected(GunLoad load, IWeapon weapon) => AddRow(GetCollectWeaponText(weapon.GetGunName()), Color.Green);

    /// <summary>
    /// Counts the loaded rounds and the reserve together: 30 and 90 are told as 120.
    /// </summary>
    void OnAmmoCollected(GunLoad load, IWeapon weapon) =>
        AddRow(GetCollectAmmoText(load.ammo + load.reserveAmmo, weapon.GetGunName()), Color.Green);

    void OnItemCollected(CollectableItem item)
    {
        // An item with name 0 stays silent. A message of its own, if not empty, replaces the plus
        // sign and name.
        if (item.NameID != 0)
            AddRow(item.CollectResultMessage is { Length: > 0 } told
                ? told : "+ " + LocalizationManager.GetLocalizedText(item.NameID), Color.Green);
    }

    void OnDamaged(float damage, int damageType, SceneObject? aggressor) => hudHitIndicator.OrNull()?.Show(aggressor);

    /// <summary>In a mech the hero feels what hits it. Its driver tells of the entering, or the vehicle itself.</summary>
    void OnVehicleEntered(object? sender, object? data)
    {
        // Letting go first keeps one handler when driver and vehicle both report the entering;
        // with two, each hit would be shown twice. It also drops the former mech when the new
        // vehicle is none.
        LeaveMech();
        var vehicle = sender is AbstractVehicleDriver driver ? driver.Vehicle : sender as VehicleComponents;
        if (!vehicle.Exists() || vehicle.type != VehicleType.Mech || !vehicle.health.Exists())
            return;
        mech = vehicle.health;
        mech.OnDamage += OnDamaged;
    }

    /// <summary>By now the driver holds no vehicle any more.</summary>
    void LeaveMech()
    {
        if (mech.OrNull() is { } left)
            left.OnDamage -= OnDamaged;
        // Forgetting the health makes a second leaving harmless.
        mech = null;
    }

    /// <summary>
    /// Without a colour the row takes that of the HUDText's own label.
    /// </summary>
    void AddRow(string text) => hudText.OrNull()?.AddRow(text);

    void AddRow(string text, Color color) => hudText.OrNull()?.AddRow(text, color);

    static string Lower(int textID) => LocalizationManager.GetLocalizedText(textID).ToLowerInvariant();
}
