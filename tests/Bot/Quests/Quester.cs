using App.Interaction;
using App.Shop;
using App.Shop.Slider;
using App.Weapons;
using Content.City.Plan;

namespace Bots;

/// <summary>
/// Asks somebody for something to do and does it with mouse and keys, as the screen tells him: he reads, walks, flies, drives and
/// fights until he is paid, or has failed.
/// </summary>
public sealed class Quester(string questID) : Pastime
{
    /// <summary>Seconds that he reads a page, and until he has a look at what a screen wants.</summary>
    const float Reading = 2.5f;

    /// <summary>Metres from which he fights back.</summary>
    const float Danger = 14;

    /// <summary>Metres from which he looks at what is to break, and from which he would look over it.</summary>
    const float Glance = 6, TooClose = 2.5f;

    /// <summary>Metres behind a car that he follows, and from the middle of a lane to somebody at the kerb.</summary>
    const float Behind = 12, ToKerb = 9;

    /// <summary>Metres that he needs before what he wants to hit.</summary>
    const float RunUp = 13;

    /// <summary>Metres around the place of a boss in which he fights it.</summary>
    const float Arena = 55;

    /// <summary>Seconds between two tries of a key.</summary>
    const float Often = 1;

    readonly Traveller feet = new();
    readonly Diver fins = new();
    readonly Chauffeur wheels = new();
    readonly Pedals pedals = new();
    readonly Duel duel = new();
    readonly BossHunt hunt = new();
    readonly Worker worker = new();
    bool hasBegun, hasChased;

    /// <summary>Takes a car that stands about, to a chase and for it.</summary>
    public bool IsMotorist { get; init; }

    public override float Longest => 1800;

    public override bool IsErrand => true;

    public override bool IsOnWheels => true;

    static QuestManager Manager => World.Find<QuestManager>()!;

    static ObjectiveData Shared => Manager.CurrentQuest!.ObjectiveData;

    static Vector3 Goal => QuestPlayer.Goal;

    /// <summary>What he does at the moment, for whoever watches.</summary>
    public string Step => (World.Find<QuestManager>().OrNull()?.CurrentQuest.OrNull()?.CurrentObjective).OrNull() is { } step
        ? $"{step.Object.SiblingIndex} {step.GetType().Name}" : SceneLoader.ActiveScene.Name;

    /// <summary>He may be called to another one at once.</summary>
    public override bool IsOver(Bot bot) =>
        hasBegun && !bot.IsAway && Manager.CurrentQuest.OrNull()?.QuestID != questID && !InputUtils.GetIsGamePaused();

    public override void Play(Bot bot)
    {
        if (bot.IsAway)
            return;
        if (InputUtils.GetIsGamePaused())
            Read(bot);
        else if (bot.IsDead)
            return;
        else if (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.GunShop)
            && Manager.CurrentQuest.OrNull()?.CurrentObjective is not ObjectiveBuy)
            bot.Press(Key.Escape, every: Often);
        else if (Manager.CurrentQuest.OrNull()?.QuestID != questID)
            Ask(bot);
        else
        {
            hasBegun = true;
            if (Manager.CurrentQuest!.CurrentObjective.OrNull() is { IsActive: true } step)
                Do(bot, step);
        }
    }

    /// <summary>Goes through what stands on the screen.</summary>
    void Read(Bot bot)
    {
        if (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.QuestOffer)
            && World.Find<QuestOfferView>()!.description.Value != DescriptionOf(questID))
            bot.Press(Key.Down, every: Often);
        else if (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.YesNoView))
            // Somebody wants him to go elsewhere.
            bot.Press(Key.Escape, every: Often);
        else
            bot.Press(Key.Enter, every: Reading);
    }

    static string DescriptionOf(string id) => LocalizationManager.GetLocalizedText(SettingsManager.QuestSettings[id]!.DescriptionID);

    void Ask(Bot bot)
    {
        var giver = Array.Find(Manager.questProviders, giver => giver.questType == SettingsManager.QuestSettings[questID]!.Type)!;
        Use(bot, giver);
    }

    /// <summary>Walks up to it until the screen shows the key.</summary>
    void Use(Bot bot, InteractiveObject thing)
    {
        if (!GetOut(bot))
            return;
        if (bot.Hero.PlayerMonitor!.InteractiveObjectSensor.InteractiveObject == thing)
            bot.Press(Key.E, every: Often);
        else if (feet.GoTo(bot, thing.Transform.Position + thing.Transform.Forward * 1.2f, 0.8f))
            bot.Look(bot.YawTo(thing.Transform.Position));
    }

    void Do(Bot bot, GameplayObjective step)
    {
        switch (step)
        {
            case ObjectiveTalkTo:
                if ((Shared.NPC.OrNull()?.Find<InteractiveObject>()).OrNull() is { } person)
                    Use(bot, person);
                break;
            case ObjectiveCollect:
                var nearest = step.FindAllBelow<CollectableItem>().MinBy(item => bot.Away(item.Object));
                Fetch(bot, nearest.OrNull()?.Transform.Position ?? Goal);
                break;
            case ObjectiveDestroyBreakableItems breaking:
                // In a car he is safe.
                if (bot.IsRiding || !Defend(bot))
                    Smash(bot, breaking.targetsContainer!.FindAllBelow<BreakableItem>().Where(static thing => !thing.Find<Body>().Exists())
                        .MinBy(thing => bot.Away(thing.Object)));
                break;
            case ObjectiveBuy purchase: Buy(bot, purchase); break;
            case ObjectiveDestroyVehicle when bot.Mode == CharacterMode.Tank: Shell(bot); break;
            case ObjectiveDestroyVehicle:
                if (!Defend(bot))
                    Burn(bot, Goal);
                break;
            case ObjectiveDeliverVehicle delivery: Deliver(bot, delivery); break;
            case ObjectiveGarage: Store(bot); break;
            case ObjectiveEarnMoney: worker.Play(bot); break;
            case ObjectiveNPCAttack or ObjectiveKillTarget:
                if (!Defend(bot))
                    Stand(bot, Goal, 3);
                break;
            case ObjectiveKillBoss when bot.Away(step.Object) > Arena:
                // He woke up elsewhere.
                Stand(bot, step.Transform.Position, Arena / 2);
                break;
            case ObjectiveKillBoss:
                if (HasInHand(bot, GunType.Qk47))
                    hunt.Play(bot);
                break;
            case ObjectiveUseVehicle: GetIn(bot); break;
            case ObjectiveFollowVehicle when IsMotorist: Chase(bot); break;
            case ObjectiveFollowVehicle: Stand(bot, Goal, Behind); break;
            case ObjectivePickupPassenger or ObjectiveDropOffPassenger or ObjectiveDriveTo: Drive(bot, Goal, 6); break;
            case ObjectiveWait wait when Shared.Enemies.Count > 0 && bot.Away(wait.Object) < wait.maxDistance && Defend(bot): break;
            case ObjectiveWait when !bot.IsRiding && bot.Mode is not (CharacterMode.Fly or CharacterMode.Glide)
                && ServiceLocator.Get<CrimeManager>()!.StarCount > 0 && bot.Away(step.Object) < 9:
                // Nobody arrests a man who keeps running.
                bot.Look(bot.Elapsed * 80 % 360);
                bot.Hold(Key.W);
                break;
            case ObjectiveGoTo when IsMotorist && !hasChased && bot.Away(step.Object) > ToKerb: DriveAlong(bot, ToKerb); break;
            default: Stand(bot, Goal, 1.5f); break;
        }
    }

    void Stand(Bot bot, Vector3 place, float near)
    {
        if (GetOut(bot))
            feet.GoTo(bot, place, near);
    }

    void Fetch(Bot bot, Vector3 thing)
    {
        if (thing.Y < CityPlan.SeaLevel)
            fins.DiveTo(bot, thing);
        else
            Stand(bot, thing, 0.3f);
    }

    /// <summary>Answers whether he is on his feet.</summary>
    static bool GetOut(Bot bot)
    {
        if (!bot.IsRiding)
            return true;
        bot.Hold(Key.Space);
        bot.Press(Key.E, every: 2);
        return false;
    }

    void GetIn(Bot bot) => GetInto(bot, Shared.Vehicle.OrNull()?.Object);

    void GetInto(Bot bot, SceneObject? vehicle)
    {
        if (!vehicle.Exists() || !feet.GoTo(bot, vehicle.Transform.Position, 8))
            return;
        // To a car's door the hero finds the way by himself; a tank can be climbed from any side, but he has to stand there.
        if (vehicle.Find<VehicleComponents>()!.type != VehicleType.Tank)
            Ride.GetInto(bot, vehicle);
        else if (bot.Hero.HeroObject!.Find<VehicleHandleSensor>()!.Triggered() || feet.GoTo(bot, vehicle.Transform.Position))
            bot.Press(Key.E, every: Often);
    }

    void Drive(Bot bot, Vector3 place, float near)
    {
        if (!bot.IsRiding)
            GetIn(bot);
        else if (bot.Hero.PlayerMonitor!.GetVehicle().Exists())
            wheels.DriveTo(bot, place, near);
    }

    /// <summary>Stops for as long as the other is behind him.</summary>
    void Chase(Bot bot)
    {
        hasChased = true;
        if ((bot.Hero.PlayerMonitor!.GetVehicle()).OrNull() is not { } car || car.Transform.InverseTransformPoint(Goal).Z > Behind)
            DriveAlong(bot, Behind);
        else if (Vector3.Dot(car.Find<Body>()!.Velocity, car.Transform.Forward) > 0.5f)
            bot.Hold(Key.S);
    }

    void DriveAlong(Bot bot, float near)
    {
        if (bot.IsRiding)
            wheels.DriveTo(bot, Goal, near);
        else
            Ride.GetInto(bot, bot.Nearest(Tags.Vehicle, Ride.IsWaiting));
    }

    /// <summary>Fights whoever of this quest is near; answers whether there was anybody.</summary>
    bool Defend(Bot bot)
    {
        duel.Opponent = World.FindAll<AITransitions>()
            .Where(static mind => mind.Blackboard.AssignedObjective.Exists() || mind.AggressionTracker.AttackedRecently(5))
            .Select(static mind => mind.ComponentsRoot.Find<Health>())
            .Where(enemy => enemy.Exists() && !enemy.Dead() && bot.Away(enemy.Object) < Danger)
            .MinBy(enemy => bot.Away(enemy!.Object));
        // With his fists he has to land first.
        if (duel.Opponent.OrNull() is not { } enemy || !GetOut(bot)
            || !IsArmed && bot.Mode is (CharacterMode.Fly or CharacterMode.Glide))
            return false;
        if (!IsArmed)
            duel.Play(bot);
        else if (HasInHand(bot, GunType.Qk47))
            Fire(bot, (enemy.Find<RagdollHelper>().OrNull()?.Whereabouts ?? enemy.Transform.Position) + Vector3.UnitY);
        return true;
    }

    /// <summary>With his bumper, or with burning eyes.</summary>
    void Smash(Bot bot, BreakableItem? thing)
    {
        if (!thing.Exists())
            Stand(bot, Goal, 2);
        else if (bot.IsRiding)
            Ram(bot, thing.Transform.Position);
        else
            Burn(bot, thing.Transform.Position);
    }

    void Burn(Bot bot, Vector3 thing)
    {
        if (!feet.GoTo(bot, thing, Glance))
            return;
        // What the middle of the picture shows burns.
        var way = thing + Vector3.UnitY / 2 - World.FindByTag(Tags.MainCamera)!.Transform.Position;
        bot.Look(bot.YawTo(thing), MathF.Atan2(-way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees);
        bot.Hold(Key.MouseRight);
        if (Vector3.Distance(thing, bot.Position) < TooClose)
            bot.Hold(Key.S);
    }

    void Ram(Bot bot, Vector3 place)
    {
        var car = bot.Hero.PlayerMonitor!.GetVehicle()!.Transform;
        var way = car.InverseTransformPoint(place);
        var turn = MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;
        // Whoever only turns drives round it for ever.
        if (way.Length() < RunUp && MathF.Abs(turn) > 40)
            turn = 0;
        pedals.Press(bot, car, car.Object.Find<Body>()!, turn, pace: 6);
    }

    static Transform Counter =>
        World.FindAll<ShoppingZone>().Find(static zone => zone.GetPanelType() == PanelType.GunShop)!.Transform;

    /// <summary>Goes along the shelf until he stands before it.</summary>
    void Buy(Bot bot, ObjectiveBuy step)
    {
        if (World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.GunShop))
            bot.Press(World.Find<ControlZoneProvider>()!.GetGunSlider()!.FocusedItem == step.itemToBuy ? Key.Enter : Key.D, every: Often);
        else if (Vector3.Distance(bot.Position, Goal) > Danger || bot.Position.Y > Goal.Y + 3)
            Stand(bot, Goal + step.Transform.Forward * 3, 2);
        else if (feet.GoTo(bot, Counter.Position))
            bot.Press(Key.E, every: Often);
    }

    /// <summary>From another tank: both guns, and no nearer than need be.</summary>
    static void Shell(Bot bot)
    {
        bot.Look(bot.YawTo(Goal), pitch: 4);
        bot.Hold(Key.MouseLeft);
        bot.Press(Key.MouseRight, every: 0.5f);
        if (Vector3.Distance(Goal, bot.Position) > 45)
            bot.Hold(Key.W);
    }

    /// <summary>Going to and fro.</summary>
    static void Fire(Bot bot, Vector3 at)
    {
        var way = at - bot.Position;
        bot.Look(bot.YawTo(at), MathF.Atan2(1.9f - way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees);
        bot.Hold(bot.Elapsed % 4 < 2 ? Key.A : Key.D);
        bot.Hold(Key.MouseLeft);
    }

    static bool IsArmed => World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.Qk47) is { buyed: true };

    /// <summary>Else he reaches for the next weapon.</summary>
    static bool HasInHand(Bot bot, GunType gun)
    {
        if (bot.Hero.ShotController!.GetWeapon().OrNull()?.GetGunType() == gun)
            return true;
        bot.Press(Key.Tab, every: Often);
        return false;
    }

    /// <summary>Takes what stands about, and leaves it in the yard.</summary>
    void Deliver(Bot bot, ObjectiveDeliverVehicle delivery)
    {
        var yard = delivery.Transform.Position;
        if ((bot.Hero.PlayerMonitor!.GetVehicle()).OrNull() is not { } driven)
            GetInto(bot, bot.Nearest(Tags.Vehicle, thing => thing.TryFind(out VehicleComponents? hub) && !hub.Driver.Exists()
                && hub.type == (delivery.ShortDecription.Contains("Car") ? VehicleType.Car : VehicleType.Bike)
                && Vector3.Distance(thing.Transform.Position, yard) > 12));
        else if (wheels.DriveTo(bot, yard, 3) || Vector3.Distance(driven.Transform.Position, yard) < 3)
            GetOut(bot);
    }

    /// <summary>In through the door, which opens for whoever sits at the wheel, and away on foot.</summary>
    void Store(Bot bot)
    {
        var garage = ((ObjectiveGarage)Manager.CurrentQuest!.CurrentObjective!).garage!.Transform;
        var car = Shared.Vehicle!;
        var way = garage.InverseTransformPoint(car.Transform.Position);
        var inside = Maths.Flat(way).Length() < 20 ? way.Z : float.MinValue;
        if (!bot.IsRiding && inside > 2)
            feet.GoTo(bot, garage.TransformPoint(new(0, 0, -40)));
        else if (!bot.IsRiding)
            GetIn(bot);
        else if (inside > 3.5f)
            GetOut(bot);
        else
            wheels.DriveTo(bot, garage.TransformPoint(new(0, 0, inside > -9 ? 5 : -7)), inside > -9 ? 1 : 3);
    }
}
