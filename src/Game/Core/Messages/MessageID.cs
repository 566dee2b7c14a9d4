/*
 * Names the game's messages as constant texts, grouped by area in nested classes. Messages.Send
 * looks such a text up in a dictionary and calls whoever subscribed to exactly that text; prefixes
 * are not matched, so a subscriber to one id hears nothing of the others in its group. The data
 * travels as a plain object, so the compiler does not check it, and sender and receiver must agree
 * on its type by the remark behind the id. The mini games' groups belong to this same partial
 * class.
 */
namespace App.Core;

/// <summary>
/// Everything that travels over the message bus, one group an area of the game. The remark behind an id says what its
/// data object is; ids without one carry none. Some words are misspelt for good: scenes and buttons hold these names.
/// </summary>
public static partial class MessageID
{
    public static class Agent
    {
        const string Root = "agent";

        /// <summary>
        /// "agent.died", "boss.died", "dog.died" and "player.died" are separate keys; sending one
        /// does not send another, so whoever cares for several deaths subscribes to several ids.
        /// </summary>
        public const string Died = Root + ".died"; // the dead object's agent
    }

    public static class Airplane
    {
        const string Root = "airplane";

        /// <summary>
        /// Reads "airplane.enter", a different key from "player.vehicle.enter" and "vehicle.enter";
        /// a subscriber to those is not called by this one.
        /// </summary>
        public const string Enter = Root + ".enter"; // the aeroplane's vehicle components
        public const string Leave = Root + ".leave"; // the aeroplane's vehicle components
        /// <summary>
        /// The middle part keeps it apart from "airplane.leave", whose data is the vehicle
        /// components and not a float.
        /// </summary>
        public const string BorderLeave = Root + ".border.leave"; // float: seconds left to return
        public const string BorderEnter = Root + ".border.enter";
    }

    public static class Boss
    {
        const string Root = "boss";

        public const string Died = Root + ".died"; // the boss
    }

    public static class Cloud
    {
        const string Root = "cloud";

        public const string SynchronizeData = Root + ".synchronize.data";
        /// <summary>
        /// The bool arrives boxed. Cast.To&lt;bool&gt; turns a missing value into false, while a
        /// direct cast of null to bool throws.
        /// </summary>
        public const string DataLoaded = Root + ".data.loaded"; // bool
        public const string Deactivated = Root + ".deactivated";
        public const string ActivationRequest = Root + ".activation.request";
    }

    public static class CurrencyExchange
    {
        /// <summary>
        /// Has no root before it, so the whole key is "exchangeMoney"; no other id may consist of
        /// just this text.
        /// </summary>
        public const string CurrencyExchangeChangeActiveState = "exchangeMoney"; // the exchange screen's data context
    }

    public static class DialogView
    {
        /// <summary>
        /// Roots differ in whether they end with a dot. This one does, so an id added here must not
        /// start with another.
        /// </summary>
        const string Root = "dialogView.";

        public const string ShowDialogView = Root + "showDialogView"; // the dialog context
    }

    public static class Dog
    {
        const string Root = "dog";

        public const string Died = Root + ".died"; // the dead dog
        public const string ReviveOffer = Root + ".revive.offer";
        public const string Revived = Root + ".revived";
        /// <summary>
        /// Written as one word and without data, whereas "player.level.up" carries the new level.
        /// </summary>
        public const string LevelUp = Root + ".levelup";
        public const string DogsEquipped = Root + ".dogs.equipped";
    }

    public static class EnemyPooler
    {
        const string Root = "enemyPooler";

        public const string OnAwake = Root + ".onAwake";
    }

    public static class Game
    {
        const string Root = "game";

        public const string SceneLoadingStarted = Root + ".scene.loading.started";
        /// <summary>
        /// Send calls its subscribers directly and returns after the last, so what they do
        /// synchronously is finished before the sender goes on.
        /// </summary>
        public const string Ending = Root + ".ending"; // the window closes; everything is still there
        public const string Message = Root + ".message"; // string: an error text
        public const string ShowPlayersGuide = Root + ".show.players.guide";
        public const string LowMemoryWarning = Root + ".low.memory.warning";
        /// <summary>
        /// The constant and its text are spelt differently: the key is
        /// "game.quality.settings.changed". Code should use the constant, and a search for one
        /// spelling misses the other.
        /// </summary>
        public const string QuealitySettingsChanged = Root + ".quality.settings.changed"; // int: the new graphic quality
    }

    public static class GameEvents
    {
        const string Root = "gameEvents.";

        public const string GeneratorCheck = Root + "generator.Check";
        public const string StopAllCamerasAnimations = Root + "cameras.Stop";
    }

    public static class Garage
    {
        const string Root = "garage";

        public const string ZoneEntered = Root + ".zone.entered"; // the garage manager
        public const string GarageOffer = Root + ".offer"; // the garage manager
        /// <summary>
        /// Added without a dot to a root that has none, so the key is "garagereloadStoredVehicles",
        /// unlike "garage.offer" above.
        /// </summary>
        public const string ReloadStoredVehicles = Root + "reloadStoredVehicles";
    }

    public static class Gifts
    {
        const string Root = "gifts.";

        public const string CheckGifts = Root + "checkGifts";
    }

    public static class GUI
    {
        const string Root = "gui";

        /// <summary>
        /// The string is ready for display; a receiver that looked it up as a localisation key
        /// would be translating a finished text.
        /// </summary>
        public const string ShowText = Root + ".show.text"; // string: the text, localised and possibly coloured
        public const string ShowStaticText = Root + ".show.static.text"; // string: as above
        public const string RespawnDialogClosed = Root + ".respawn.dialog.closed";
        public const string RadarItemRegistered = Root + ".radar.item.registered";
        public const string RadarItemUnregistered = Root + ".radar.item.unregistered";
        public const string ShowSkills = Root + ".show.skills";
        public const string ShowBoostersShop = Root + ".show.boostersShop";
    }

    public static class Health
    {
        const string Root = "health";

        /// <summary>
        /// Comes without data, so only the sender argument can tell a receiver whose health is
        /// meant.
        /// </summary>
        public const string Dead = Root + ".dead";
    }

    public static class InputSignal
    {
        /// <summary>
        /// Some endings below are written "Clicked" and others "clicked". Keys are compared with
        /// regard to case, so a name typed into a scene must copy the letters exactly:
        /// "inputSignal.pause.clicked", but "inputSignal.options.Clicked".
        /// </summary>
        const string Root = "inputSignal";

        public const string MenuSceneClicked = Root + ".menuScene.Clicked";
        public const string GameSceneClicked = Root + ".gameScene.Clicked";
        public const string OptionsClicked = Root + ".options.Clicked";
        public const string GunShopClicked = Root + ".gunShop.Clicked";
        public const string ClothesShopClicked = Root + ".clothesShop.Clicked";
        public const string SkateShopClicked = Root + ".skateShop.Clicked";
        public const string LootShopClicked = Root + ".lootShop.Clicked";
        public const string ShowMainViewClicked = Root + ".show.mainView.Clicked";
        public const string PauseClicked = Root + ".pause.clicked";
        public const string ShowMapClicked = Root + ".show.map.clicked";
        public const string ResumeClicked = Root + ".resume.clicked";
        public const string ShopLeftClicked = Root + ".shop.left.clicked";
        public const string ShopRightClicked = Root + ".shop.right.clicked";
        public const string ShopBuyClicked = Root + ".shop.buy.clicked";
        public const string ClothesKindClicked = Root + ".clothes.kind.clicked";
        public const string NextWeaponClicked = Root + ".next.weapon.clicked";
        public const string WeaponSelectionClicked = Root + ".weapon.selection.clicked";
        public const string SelectCharacterClicked = Root + ".select.character.clicked";
        public const string PlayerColorClicked = Root + ".player.color.clicked";
        public const string QualityLevelClicked = Root + ".quality.level.Clicked";
        public const string DogShopClicked = Root + ".dogShop.clicked";
        public const string CharacterSelectorClicked = Root + ".menu.characterSelector.clicked";
        /// <summary>
        /// Its key is "inputSignal.menu.CharacterChanged"; the part "menu" is missing from the
        /// constant's name, as it is from CharacterSelectorClicked.
        /// </summary>
        public const string CharacterChanged = Root + ".menu.CharacterChanged";
        public const string EnterVehicleShopClicked = Root + ".enter.vehicle.shop.clicked";
        public const string PurchaseScreenOpenClicked = Root + ".purchase.screen.open.clicked";
    }

    public static class InteractiveObject
    {
        /// <summary>
        /// All three keys of this group start with this spelling, so correcting it would change
        /// them together and cut off any scene that holds the old text.
        /// </summary>
        const string Root = "intercativeObject";

        public const string Interaction = Root + ".interaction";
        public const string Registered = Root + ".registered";
        public const string Unregistered = Root + ".unregistered";
    }

    public static class Job
    {
        const string Root = "job";

        /// <summary>
        /// The reward is a boxed int; unboxing it directly as float throws, while
        /// Cast.To&lt;float&gt; turns 50 into 50f.
        /// </summary>
        public const string Completed = Root + ".completed"; // int: the reward
    }

    public static class LootSystem
    {
        const string Root = "lootSystem.";

        public const string OpenBox = Root + "openBox"; // the loot box
        /// <summary>
        /// The text says "dropItemsDone" where the constant says SpawnLootItemsDone. It carries the
        /// items together, while LootItemSpawn carries a single one.
        /// </summary>
        public const string SpawnLootItemsDone = Root + "dropItemsDone"; // the spawned loot items
        public const string ConfirmClick = Root + "confirmClick";
        public const string BackToShop = Root + "backToShop";
        public const string LootItemSpawn = Root + "lootItemSpawn"; // the spawned loot item
        /// <summary>
        /// The enumeration value is boxed; Cast.To&lt;PanelType&gt; also accepts its number, which
        /// it converts by way of int.
        /// </summary>
        public const string ShowScreen = Root + "showScreen"; // PanelType
    }

    public static class Player
    {
        const string Root = "player";

        public const string Died = Root + ".died";
        /// <summary>
        /// A separate key, not a delayed copy of Died: the bus delays nothing, so the sender
        /// decides when this one goes out.
        /// </summary>
        public const string DiedLate = Root + ".died.late";
        public const string Busted = Root + ".busted";
        public const string Respawned = Root + ".respawned";
        public const string VehicleEnter = Root + ".vehicle.enter"; // the vehicle's components
        public const string VehicleLeave = Root + ".vehicle.leave"; // the vehicle's components
        public const string FlyingStarted = Root + ".flying.started";
        /// <summary>
        /// Start and stop are a pair of independent keys, and the second ends in "ended" where the
        /// constant says Stopped. A subscriber that keeps a state has to subscribe to both.
        /// </summary>
        public const string FlyingStopped = Root + ".flying.ended";
        public const string RestStarted = Root + ".rest.started"; // the rest position
        public const string RestEnded = Root + ".rest.ended";
        /// <summary>
        /// The constant says Meele, the key "player.melee.attack.done". The data belongs to the
        /// target, not to the attacking player.
        /// </summary>
        public const string MeeleAttackDone = Root + ".melee.attack.done"; // the health of the target hit
        public const string MedkitUsed = Root + ".medkit.used"; // float: the healing
        public const string AbilityChanged = Root + ".ability.changed"; // the new ability
        /// <summary>
        /// The data is the amount added, not the total; with 100 held and 25 gained it is 25.
        /// </summary>
        public const string ExperienceGained = Root + ".experience.gained"; // int: the experience added
        /// <summary>
        /// The data is the level itself, not a difference, and already in the form shown, so a
        /// display needs no adjustment.
        /// </summary>
        public const string LevelUp = Root + ".level.up"; // int: the new level as shown
        public const string SwimingStarted = Root + ".swiming.started";
        public const string SwimingStopped = Root + ".swiming.ended";
    }

    public static class Quest
    {
        const string Root = "quest";

        public const string Offer = Root + ".offer";
        public const string Notification = Root + ".notification";
        public const string Completed = Root + ".completed"; // the quest's settings entry
        public const string Failed = Root + ".failed";
    }

    public static class Reward
    {
        const string Root = "reward";

        public const string HackingFinished = Root + ".hacking.finished"; // the reward manager
        public const string HackingRewardGained = Root + ".hacking.reward.gained"; // int: the reward
        public const string OfferRewardedAd = Root + ".offer.rewarded.ad"; // the reward on offer
        /// <summary>
        /// Unlike HackingRewardGained it carries no amount, so a receiver must not unbox its data
        /// as an int.
        /// </summary>
        public const string DoubledRewardGained = Root + ".doubledReward.reward.gained";
    }

    public static class Shop
    {
        const string Root = "shop";

        public const string ItemBought = Root + ".item.bought"; // int: the price paid
        public const string ItemUpgraded = Root + ".item.upgraded"; // int: the price paid
        /// <summary>
        /// The data may be null, which means that no box is focused; a receiver must check before
        /// using it.
        /// </summary>
        public const string ItemFocused = Root + ".item.focused"; // the focused loot box, or none
        public const string ItemEquiped = Root + ".item.equiped";
        public const string ShopZoneEntered = Root + ".shopZone.entered"; // the zone
        public const string ClothesShopZoneEntered = Root + ".clothesShopZone.entered"; // the zone
        /// <summary>
        /// Null data is valid here too and means there is no reward to offer. The key has a capital
        /// I, "shop.Insufficient.funds", which a text typed by hand must repeat.
        /// </summary>
        public const string InsufficientFunds = Root + ".Insufficient.funds"; // the reward on offer, or none
    }

    public static class SpawnSystem
    {
        const string Root = "spawnSystem.";

        public const string RegisterZone = Root + "registerZone"; // the zone
    }

    public static class StockExchange
    {
        const string Root = "stockExchange";

        public const string ShowMarket = Root + ".showMarket";
        /// <summary>
        /// The item tells which row was meant; the direction of the trade lies only in the choice
        /// between this id and BuyTransaction.
        /// </summary>
        public const string SellTransaction = Root + ".sellTransaction"; // the row's item
        public const string BuyTransaction = Root + ".buyTransaction"; // the row's item
        public const string ShowOwnedTransactions = Root + ".showOwnedTransactions";
    }

    public static class Vehicle
    {
        const string Root = "vehicle";

        /// <summary>
        /// Carries no data; a receiver that needs the components of the vehicle subscribes to
        /// Player.VehicleEnter, which has a key of its own.
        /// </summary>
        public const string Enter = Root + ".enter";
        public const string Leave = Root + ".leave";
    }
}
